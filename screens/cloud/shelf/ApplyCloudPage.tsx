/*
 * Takes an application for a cloud shelf, from a person or a company, and sends it for approval.
 * All input lives in one form object, which the radio buttons, text fields, pictures and consent
 * change piece by piece. On submit that form is checked, turned into an application and sent
 * through makeSure, and the page closes on success. A separate query of the shelf's status lets
 * makeSure find out whether an application is already under review.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { shelfStatuses } from '@/api/cloud/shelf';
import { plainNameInput, trimmed } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import type { PictureName } from '@/core/look/pictures';
import { SCREEN_WIDTH, hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import { openAgreement } from '@/core/navigation/openAgreement';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { makeSure } from '@/core/net/makeSure';
import { Consent } from '@/widgets/kit/forms/Consent';
import { RequiredSectionTitle } from '@/widgets/kit/forms/RequiredSectionTitle';
import { TitledInputRow } from '@/widgets/kit/forms/TitledInputRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { DocumentBox } from '@/widgets/kit/pictures/DocumentBox';
import { applicationOf, emptyShelfForm, shelfFormFailure } from './shelfForm';

/**
 * The names double as keys of the form, so paper can read form[name] and write the picked picture
 * back under the same name.
 */
type Paper = 'businessLicense' | 'frontIdcard' | 'backIdcard' | 'handIdcard';

/**
 * The ratio is 8 to 5 on any screen: a width of 375 gives 200 by 125.
 */
const crop = { width: (SCREEN_WIDTH * 8) / 15, height: SCREEN_WIDTH / 3 };
/**
 * Goes to openAgreement together with an index that tells the two agreements apart.
 */
const cloudAgreements = 8;

/**
 * Asks for a single row, since the answer hangs on shelfStatus alone. A reply without data gives a
 * falsy value and so counts as not under review.
 */
async function isUnderReview() {
  const { userId = '' } = await readLogin();
  const asked = { userId, pageNum: 1, pageSize: 1 };
  const { data } = await HttpClient.get('cloudStore/cloudShelf', asked);
  return data && data.shelfStatus === shelfStatuses.pending;
}

export default function ApplyCloudPage({ back }: ScreenProps<'ApplyCloudPage'>) {
  const { form, change } = useForm(emptyShelfForm);

  const [submit, busy] = useSubmit(async () => {
    // A failure is the text to show. Nothing is sent then, and the user stays on the page with the
    // input kept.
    const failure = shelfFormFailure(form);
    if (failure) return ToastComponent.show(failure);
    // Built once, so that the form given to makeSure and the body posted by send are the same
    // object.
    const application = applicationOf(form);
    // The post passes how on to HttpClient, so makeSure has a say in the way it is sent. The check
    // in isDone asks the server for a pending shelf and doesn't rely on the reply to the post.
    const reply = await makeSure({
      key: 'shelf application',
      form: application,
      send: (how) => HttpClient.post('cloudStoreCommon/approveShelf', application, how),
      isDone: isUnderReview,
      message: '提交成功，请等待审核',
    });
    // Any state but 200 leaves the page open with the form as it was, so the user can submit
    // again.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    back();
  });
  // The header's action is the way to submit; the body of the page has no button for it.
  useHeaderActions({ switch: submit });

  // A plain function and not a component: it is made anew on each render, so as a component it
  // would have a new identity each time and remount its boxes. The computed key lets all four
  // pictures share one onPick.
  const paper = (name: Paper, sample: PictureName, caption: string) => (
    <DocumentBox
      picture={form[name]}
      sample={sample}
      caption={caption}
      crop={crop}
      onPick={(picked) => change({ [name]: picked })}
    />
  );

  // The keys company and person keep the two blocks apart, so React mounts fresh inputs when the
  // kind changes, while the texts themselves are held in form. The business licence is asked of
  // companies alone, the three identity pictures of both kinds. BusyCover is a sibling of the
  // scrolling Screen, so it is not part of what scrolls.
  return (
    <>
      <Screen scroll background={colors.surface} style={styles.page}>
        <View style={styles.line}>
          <RequiredSectionTitle textTitle="认证类型" />
          <View accessibilityRole="radiogroup" style={styles.kinds}>
            <Kind name="个人" on={!form.forCompany} choose={() => change({ forCompany: false })} />
            <Kind name="企业" on={form.forCompany} choose={() => change({ forCompany: true })} />
          </View>
        </View>
        {form.forCompany ? (
          <View key="company">
            <View style={styles.line}>
              <TitledInputRow
                textInputTitle="企业名称"
                placeholder="请输入营业执照上的企业名称"
                maxLength={30}
                rule={plainNameInput}
                text={form.companyName}
                onChangeText={(companyName) => change({ companyName })}
              />
            </View>
            <RequiredSectionTitle textTitle="营业执照" />
            {paper('businessLicense', 'img_yyzz', '请上传营业执照正面')}
          </View>
        ) : (
          <View key="person">
            <View style={styles.line}>
              <TitledInputRow
                textInputTitle="真实姓名"
                placeholder="请输入姓名"
                maxLength={20}
                rule={plainNameInput}
                text={form.realName}
                onChangeText={(realName) => change({ realName })}
              />
            </View>
            <View style={styles.line}>
              <TitledInputRow
                textInputTitle="身份证号"
                placeholder="请输入身份证号"
                maxLength={18}
                rule={trimmed}
                text={form.userIdNum}
                onChangeText={(userIdNum) => change({ userIdNum })}
              />
            </View>
          </View>
        )}
        <RequiredSectionTitle textTitle="证件上传" />
        <View style={styles.papers}>
          {paper('frontIdcard', 'img_shfz_zheng', '请上传身份证正面')}
          {paper('backIdcard', 'img_shfz_fan', '请上传身份证反面')}
          {paper('handIdcard', 'img_shouchi', '请上传手持身份证照')}
        </View>
        <Consent
          on={form.agreed}
          onChange={(agreed) => change({ agreed })}
          label="已阅读并同意"
          tint={colors.price}
          style={styles.consent}
        >
          <Text variant="tiny" style={styles.terms}>
            已阅读并同意
            <Agreement index={0} name="《Tavimo云店合作协议》" />和
            <Agreement index={1} name="《Tavi云秀用户协议》" />
          </Text>
        </Consent>
      </Screen>
      {busy && <BusyCover />}
    </>
  );
}

/**
 * One choice of the radio group, without state of its own. Both get their on from form.forCompany,
 * one of them negated, so exactly one is lit.
 */
function Kind({ name, on, choose }: { name: string; on: boolean; choose: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={on}
      activeOpacity={0.8}
      hitSlop={6}
      style={[styles.kind, on && styles.chosenKind]}
      onPress={choose}
    >
      <Text variant="small" color={on ? 'white' : 'faint'}>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Index 0 is the cooperation agreement and 1 the user agreement, in the order in which the consent
 * text names them.
 */
const Agreement = ({ index, name }: { index: number; name: string }) => {
  const nav = useNav();
  return (
    <Text
      accessibilityRole="link"
      color="price"
      onPress={() => openAgreement(nav, cloudAgreements, index)}
    >
      {name}
    </Text>
  );
};

/**
 * The kinds are placed absolutely at the right edge, so the section title alone gives that line
 * its height. The radius of 13 is half the height of 26, which makes the ends of a kind fully
 * round.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 24 },
  line: { justifyContent: 'center', borderBottomWidth: hairline, borderColor: colors.line },
  kinds: { position: 'absolute', right: 0, flexDirection: 'row', gap: 12 },
  kind: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(58),
    height: scaleSize(26),
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: scaleSize(13),
  },
  chosenKind: { borderColor: colors.price, backgroundColor: colors.price },
  papers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  consent: { paddingVertical: 12 },
  terms: { flex: 1 },
});
