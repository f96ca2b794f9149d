/*
 * Puts the app's form rows and inputs on one scrolling page, grouped into cards. Each group is a
 * small component that holds the values of its own fields, so typing in one doesn't render the
 * others again. The inputs are controlled: text goes down and onChangeText brings the new value
 * back. Only the order form checks and submits anything.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { firstFailure } from '@/core/input/firstFailure';
import {
  isPhone,
  moneyInput,
  nameInput,
  phoneInput,
  plainNameInput,
} from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { AutoGrowInput, type AutoGrowInputHandle } from '@/widgets/kit/forms/AutoGrowInput';
import { ClearableInputRow } from '@/widgets/kit/forms/ClearableInputRow';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { RequiredSectionTitle } from '@/widgets/kit/forms/RequiredSectionTitle';
import { TitledInputRow } from '@/widgets/kit/forms/TitledInputRow';
import { TitledPickerRow } from '@/widgets/kit/forms/TitledPickerRow';
import { VerifyCodeInput } from '@/widgets/kit/forms/VerifyCodeInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ImageUploadBox } from '@/widgets/kit/pictures/ImageUploadBox';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

/**
 * Taps are handled with the keyboard open: the first tap on a button inside the page reaches it
 * instead of only closing the keyboard. The house form stands outside the cards because it brings
 * its own background and runs to the screen's edges.
 */
export default function Forms() {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card title="FormRow">
        <OrderForm />
      </Card>
      <Card title="TitledInputRow">
        <StaffForm />
      </Card>
      <HouseForm />
      <Card title="VerifyCodeInput">
        <Password />
      </Card>
      <Card title="AutoGrowInput">
        <Comment />
      </Card>
      <Card title="RequiredSectionTitle、ImageUploadBox">
        <Pictures />
      </Card>
    </ScrollView>
  );
}

/**
 * The heading lies outside the rounded box, whose hidden overflow clips rows at the corners.
 */
function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text style={styles.heading}>{title}</Text>
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/**
 * Covers the variants of one row: text input, right-hand choice, checkbox and radio. The last
 * three hold no value here; their callbacks write to one shared line of text, so the latest press
 * replaces what stood there.
 */
function OrderForm() {
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const [price, setPrice] = useState('');
  const [reported, setReported] = useState('');
  // The wrapper returns the guarded function and a busy flag, and the button is lit only while
  // nothing is being sent.
  const [send, busy] = useSubmit(async () => {
    // Each pair is a condition that is true when the field is wrong, with its message. They stand
    // in the order of the rows on screen. The price is not among them, so it may stay empty.
    const failure = firstFailure([
      [!name, '请输入收件人姓名'],
      [!isPhone(phone), '请输入有效的手机号码'],
    ]);
    // Returning here ends the submit before the wait, so a wrong field neither delays the user nor
    // shows the success toast.
    if (failure) return ToastComponent.show(failure);
    // Takes the place of a request and keeps the submit pending for a second, during which the
    // button is unlit.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    ToastComponent.show('提交成功');
  });
  return (
    <>
      <FormRow
        textInputTitle="收件人"
        placeholder="请输入收件人姓名"
        text={name}
        rule={nameInput}
        maxLength={8}
        onChangeText={setName}
      />
      <FormRow
        textInputTitle="手机号码"
        placeholder="请输入收件人手机号码"
        keyboardType="numeric"
        text={phone}
        rule={phoneInput}
        maxLength={11}
        onChangeText={setPhone}
      />
      <FormRow
        textInputTitle="保价费"
        icon="i"
        placeholder="请输入货品的保价费"
        keyboardType="numeric"
        text={price}
        rule={moneyInput}
        maxLength={10}
        onChangeText={setPrice}
      />
      <FormRow
        textInputTitle="快递公司"
        rightText="请选择"
        onClickRight={() => setReported('快递公司')}
      />
      <FormRow
        textInputTitle="搬运"
        valueTips="20元起"
        isSelect
        onClickSelect={(selected) => setReported(`搬运 ${selected}`)}
      />
      <FormRow
        textInputTitle="保价服务"
        isRadio
        selectedOption="不保价"
        onClickRadioSelect={(option) => setReported(option)}
      />
      <Text style={styles.note}>{reported}</Text>
      <GradientButton click={send} Islighten={!busy}>
        提交
      </GradientButton>
    </>
  );
}

/**
 * The first and the last row share the name, so an edit in either shows in both.
 */
function StaffForm() {
  const [name, setName] = useState('李想');
  // Starts empty, and its row is marked as optional, unlike the name above it.
  const [idNumber, setIdNumber] = useState('');
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <TitledInputRow
        textInputTitle="姓名"
        placeholder="请输入姓名"
        text={name}
        rule={nameInput}
        maxLength={10}
        onChangeText={setName}
      />
      <TitledInputRow
        textInputTitle="身份证号"
        placeholder="请输入身份证号"
        optional
        isMustfill={false}
        phone={18}
        text={idNumber}
        onChangeText={setIdNumber}
      />
      <TitledInputRow textInputTitle="营业中" isSwitch isUse={isOpen} onSwitchChange={setOpen} />
      <TitledInputRow textInputTitle="所属站点" isRight text={name} onChangeText={setName} />
    </>
  );
}

/**
 * Only the village name is held. The picker rows show fixed texts and ignore presses, as they are
 * here for their looks: a prompt, a chosen value, and a set width with another icon.
 */
function HouseForm() {
  const [village, setVillage] = useState('');
  return (
    <View style={styles.house}>
      <ClearableInputRow
        textInputTitle="小区名称"
        placeholder="请输入小区名称"
        text={village}
        rule={plainNameInput}
        onChangeText={setVillage}
      />
      <TitledPickerRow textTitle="所在地区" rightText="请选择所在地区" onClick={() => {}} />
      <TitledPickerRow textTitle="房屋朝向" rightText="朝南" isRight onClick={() => {}} />
      <TitledPickerRow
        textTitle="装修"
        rightText="请选择"
        width={351}
        iconName="icon_shuaxin"
        onClick={() => {}}
      />
    </View>
  );
}

/**
 * The six digits are kept as one string, not one value per box. Focus is not taken on mounting,
 * which would raise the keyboard as soon as the page opens, although this field is far down.
 */
function Password() {
  const [digits, setDigits] = useState('');
  return (
    <VerifyCodeInput
      isPassword
      autoFocus={false}
      verifyCodeLength={6}
      verifyCode={digits}
      verifyContainer={styles.boxes}
      onChangeText={setDigits}
    />
  );
}

/**
 * The input grows with its text between the two scaled heights, 28 and 80. The texts beside it
 * give and take focus through the handle, since focus is not part of the controlled value. The row
 * aligns its items at the bottom, so both actions stay level with the last line as the input
 * grows.
 */
function Comment() {
  const input = useRef<AutoGrowInputHandle>(null);
  const [text, setText] = useState('');
  return (
    <View style={styles.comment}>
      <AutoGrowInput
        ref={input}
        text={text}
        placeholder="壮士请留言"
        maxLength={100}
        minHeight={scaleSize(28)}
        maxHeight={scaleSize(80)}
        style={styles.commentInput}
        onChangeText={setText}
      />
      <Text style={styles.action} onPress={() => input.current?.inputFocus()}>
        回复
      </Text>
      <Text style={styles.action} onPress={() => input.current?.inputBlur()}>
        收起
      </Text>
    </View>
  );
}

function Pictures() {
  // Begins as the name of a built-in picture and later holds a picked one, so the upload box has
  // to accept both kinds of string.
  const [front, setFront] = useState('img_shfz_zheng');
  // Each pick replaces the whole list and doesn't add to it, so an empty result clears the photos
  // shown.
  const [photos, setPhotos] = useState<string[]>([]);
  return (
    <>
      <RequiredSectionTitle textTitle="身份证" />
      <ImageUploadBox
        img={front}
        imgStyle={styles.idCard}
        clickUpload={async () => {
          // The crop has the same 200 by 125 as the box's style, so the picture fills it
          // undistorted. An empty result leaves picture undefined, and the check below then keeps
          // the current one.
          const [picture] = await pickPictures({ crop: { width: 200, height: 125 } });
          if (picture) setFront(picture);
        }}
      >
        请上传身份证正面
      </ImageUploadBox>
      <RequiredSectionTitle textTitle="店铺照片" />
      <ImageUploadBox
        icon="camera"
        imgStyle={styles.idCard}
        clickUpload={async () => setPhotos(await pickPictures({ count: 5, allOrNone: true }))}
      >
        最多5张
      </ImageUploadBox>
      <View style={styles.photos}>
        {photos.map((photo) => (
          <Image key={photo} source={{ uri: photo }} style={styles.photo} />
        ))}
      </View>
    </>
  );
}

/**
 * The negative margin of house cancels the page's side padding, which lets that block reach both
 * edges. The fixed height of note reserves its line while the text is empty, so the submit button
 * doesn't jump at the first report. A change to idCard also needs a change to the crop size above.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  boxes: { width: '100%', marginVertical: space.edge },
  content: { gap: space.gap, padding: space.edge, paddingBottom: 60 },
  heading: { marginBottom: 6, fontSize: type.note, color: colors.textFaint },
  card: {
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  house: {
    alignItems: 'center',
    marginHorizontal: -space.edge,
    paddingVertical: 8,
    backgroundColor: colors.surface,
  },
  note: { height: 24, fontSize: type.note, color: colors.link, textAlign: 'right' },
  comment: { flexDirection: 'row', alignItems: 'flex-end', gap: space.gap },
  commentInput: { flex: 1, padding: 6, borderRadius: 6, backgroundColor: colors.page },
  action: { paddingVertical: 6, fontSize: type.body, color: colors.link },
  idCard: { width: 200, height: 125, borderRadius: 4 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 },
  photo: { width: 60, height: 60, borderRadius: 4 },
});
