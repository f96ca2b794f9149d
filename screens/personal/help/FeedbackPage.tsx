/*
 * One form for two purposes: general feedback, or a report about a service station when the page
 * is opened with source 'service'. The two differ in an object holding the texts, the path of the
 * types and the send function; the page picks one and otherwise runs the same for both. Type,
 * phone, text and photos are kept in state, checked on submit in that order, and handed to send.
 * The page goes back only after the server has accepted them.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Code } from '@/api/delivery/delivery';
import { firstFailure } from '@/core/input/firstFailure';
import { isPhone, phoneInput, singleBlanks } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { hairline, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { TextField } from '@/widgets/kit/forms/TextField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { useOneWheel } from '@/widgets/kit/pickers/useOneWheel';
import { withFirstKept, withoutPhoto } from '@/widgets/kit/pictures/photoList';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { Card } from '../Card';

/**
 * An entry from the server has an id, a built-in one only its name. The check in choose relies on
 * this difference.
 */
type Entry = Code | { typeName: string };

type Form = { kind: Code; phone: string; text: string; photos: string[]; serviceStationId: string };

/**
 * Has the same fields as stationReport, so the page can use either through mode. 'as const' keeps
 * each path a literal type, which HttpClient needs to know the request.
 */
const feedback = {
  types: 'code/userFeedbackType',
  typeTitle: '反馈类型',
  noType: '请选择反馈类型',
  placeholder: '请描述您在使用过程中遇到的问题',
  // Leaves out serviceStationId, which only the report needs, and sends the type by its codeValue.
  send: ({ kind, phone, text, photos }: Form) =>
    HttpClient.post('userPersonalCenter/feedback', {
      feedbackDetail: text,
      feedbackPictureList: photos,
      feedbackType: kind.codeValue,
      telphone: phone,
    }),
} as const;

const stationReport = {
  types: 'code/businessReportedType',
  typeTitle: '举报类型',
  noType: '请选择举报类型',
  placeholder: '请描述您要举报的内容',
  // Unlike feedback, names the type by its id, trims the text and adds the station.
  send: ({ kind, phone, text, photos, serviceStationId }: Form) =>
    HttpClient.post('station/serviceStationReported', {
      reportedContent: text.trim(),
      reportedEvidenceCodeList: photos,
      reportedTypeId: kind.id,
      contactPhone: phone,
      serviceStationId,
    }),
} as const;

/** They fill the wheel until the server's types have come, and choose nothing. */
const builtInTypes = ['收到商品破损', '价格高', '不包邮', '服务态度差'].map((typeName) => ({
  typeName,
}));

const mostPhotos = 5;

export default function FeedbackPage({ params, back }: ScreenProps<'FeedbackPage'>) {
  // The station id defaults to an empty string, as it may be absent from the parameters.
  const { source, serviceStationId = '' } = params;
  const mode = source === 'service' ? stationReport : feedback;
  const loadedTypes = useLoaded(() => HttpClient.get(mode.types, {}));
  // The built-in names stand in as long as there is no data, which includes a failed load.
  const types: readonly Entry[] = loadedTypes.data ?? builtInTypes;

  // index is the place in the wheel, while kind is the type that will be sent. Index 0 without a
  // kind means that nothing has been chosen yet.
  const [{ index, kind }, setChosen] = useState<{ index: number; kind?: Code }>({ index: 0 });
  const [phone, setPhone] = useState('');
  const [text, setText] = useState('');
  const [photos, setPhotos] = useState<string[]>([]);

  const wheel = useOneWheel({
    source: 1,
    titleText: mode.typeTitle,
    list: types,
    index,
    itemHeight: scaleSize(44),
    itemSelectedColor: colors.price,
    // indexOf compares by identity, so entry has to come from this same array. Settling on the
    // built-in 价格高 gives index 1 but no kind, and submit will still ask for a type.
    choose: (entry) =>
      setChosen({ index: types.indexOf(entry), kind: 'id' in entry ? entry : undefined }),
  });
  const showTypes = () => {
    // The phone or text field may still have the keyboard open, which would share the screen with
    // the wheel.
    Keyboard.dismiss();
    // Opening the wheel doubles as the retry after a failed load. The wheel does not wait for it
    // and shows the built-in names meanwhile.
    if (loadedTypes.state === 'failed') void loadedTypes.reload();
    wheel.show();
  };

  const addPhotos = async () => {
    // Asks only for as many as still fit: with 3 photos held, at most 2 more.
    const picked = await pickPictures({ count: mostPhotos - photos.length, allOrNone: true });
    // Picking takes time, so the new photos are added to the list as it is by then, not as it was
    // at the press, and the limit is applied again.
    setPhotos((held) => withFirstKept(held, picked, mostPhotos));
  };
  const [submit, busy] = useSubmit(async () => {
    // Checked apart from the others because it also proves to the compiler that kind is set when
    // send is called.
    if (!kind) return ToastComponent.show(mode.noType);
    // Only one message is shown at a time, that of the first pair whose condition holds. Blank
    // text counts as missing, and at least one photo is required.
    const failure = firstFailure([
      [!isPhone(phone), '请输入你的正确联系方式!'],
      [!text.trim(), '请输入你的问题!'],
      [photos.length === 0, '请上传图片!'],
    ]);
    if (failure) return ToastComponent.show(failure);
    const reply = await mode.send({ kind, phone, text, photos, serviceStationId });
    // On any other state the page stays open with everything still filled in.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    back();
  });

  // The wheel's picker is placed beside Screen, so it does not scroll with the form. Of the four
  // edges taken off the width of the photo tiles, two are the horizontal padding of the panel.
  return (
    <>
      <Screen
        scroll
        style={styles.page}
        foot={
          <FootButton busy={busy} onPress={submit}>
            提交
          </FootButton>
        }
      >
        <Card style={styles.panel}>
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            style={[styles.row, styles.lined]}
            onPress={showTypes}
          >
            <Text variant="body">反馈类型</Text>
            <Text variant="body" color={kind ? 'text' : 'faint'} style={styles.value}>
              {kind?.codeValue ?? mode.noType}
            </Text>
            <IconFont name="right_icon" size={scaleSize(6)} color={colors.textFaint} />
          </TouchableOpacity>
          <View style={styles.row}>
            <Text variant="body">联系方式</Text>
            <TextField
              text={phone}
              rule={phoneInput}
              maxLength={11}
              keyboardType="numeric"
              placeholder="请输入您的联系方式"
              style={[styles.value, styles.field]}
              onChangeText={setPhone}
            />
          </View>
        </Card>
        <Card style={[styles.panel, styles.description]}>
          <CountedInput
            text={text}
            rule={singleBlanks}
            maxLength={300}
            height={scaleSize(100)}
            placeholder={mode.placeholder}
            style={styles.text}
            onChangeText={setText}
          />
          <PhotoTiles
            pictures={photos}
            most={mostPhotos}
            width={SCREEN_WIDTH - 4 * space.edge}
            onAdd={() => void addPhotos()}
            onDelete={(place) => setPhotos(withoutPhoto(photos, place))}
          />
        </Card>
      </Screen>
      {wheel.picker}
    </>
  );
}

/**
 * description has to follow panel in the style list, since its paddingVertical replaces the 4 set
 * there. field drops its own padding and takes the full height, so the input fills the fixed
 * height of the row.
 */
const styles = StyleSheet.create({
  page: { paddingTop: space.gap },
  panel: { paddingHorizontal: space.edge, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, height: scaleSize(36) },
  lined: { borderBottomWidth: hairline, borderColor: colors.line },
  value: { flex: 1, textAlign: 'right' },
  field: { minWidth: 0, height: '100%', padding: 0, fontSize: type.body, color: colors.text },
  description: { gap: space.gap, paddingVertical: space.edge },
  text: { padding: 0, backgroundColor: colors.surface },
});
