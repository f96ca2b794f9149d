/*
 * Lets a company apply for approval, or edit an application handed over in the route's data. All
 * input gathers in one form: typed rows change it directly, while the broker, licence and identity
 * card pages report back through refresh callbacks and the region through a dialog. Submitting
 * runs in a fixed order: check the form, wait for the pictures' data, build the body, send it, and
 * lead on to the review page only after success.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { applyStates } from '@/api/common/applications';
import { firstFailure } from '@/core/input/firstFailure';
import { nameInput, phoneInput, trimmed } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import { openAgreement } from '@/core/navigation/openAgreement';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadToReview } from '@/core/navigation/useLeadToReview';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { ChoiceRow, Row, Section, UploadRow } from '@/widgets/freight/FormSection';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Consent } from '@/widgets/kit/forms/Consent';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';
import { blue } from '../look';
import { auditTitle, bodyOf, checksOf, formOf, identityCardOf, type Papers } from './companyForm';

export default function ApplyCompanyPage({ params }: ScreenProps<'ApplyCompanyPage'>) {
  const nav = useNav();
  const leadToReview = useLeadToReview(auditTitle);
  const { form, change } = useForm(() => formOf(params.data));
  const [choosingRegion, setChoosingRegion] = useState(false);
  const { papers } = form;
  // Given all the paper codes on each render, so a picture chosen a moment ago is covered too;
  // submit later waits here for the data of each.
  const stored = useStoredPictures(Object.values(papers));

  // Merges into the papers as they are when the callback fires, not as they were when the other
  // page was opened. Replacing them outright would drop the licence when the identity card comes
  // back.
  const takePapers = (taken: Partial<Papers>) =>
    change((before) => ({ papers: { ...before.papers, ...taken } }));

  const chooseBroker = () =>
    nav.open('SelectBrokerPage', {
      // The id and the name are set together, because the row shows the name and a mismatch would
      // go unseen.
      refresh: (brokerId, brokerName) => change({ brokerId, brokerName }),
    });

  function chooseRegion() {
    // The dialog is opened from a form where a field may still have focus, so the keyboard is put
    // away first and doesn't take up its room.
    Keyboard.dismiss();
    setChoosingRegion(true);
  }

  const uploadLicence = () =>
    nav.open('UploadBusinessLicense', {
      data: { businessLicenseCode: papers.businessLicenseCode },
      editable: true,
      refresh: takePapers,
    });

  const uploadIdentityCard = () =>
    nav.open('UploadIdentityCard', {
      data: identityCardOf(papers),
      source: 2,
      editable: true,
      refresh: (card) => {
        // Coming back without a card leaves the papers as they were.
        if (!card) return;
        // Only the three picture codes are taken over; anything else the card holds stays out of
        // the form.
        const { positivePictureCode, negativePictureCode, holdPictureCode } = card;
        takePapers({ positivePictureCode, negativePictureCode, holdPictureCode });
      },
    });

  const [submit, busy] = useSubmit(async () => {
    // Checked before any picture is waited for, so an incomplete form gets its message at once and
    // sends nothing.
    const failure = firstFailure(checksOf(form));
    if (failure) return ToastComponent.show(failure);
    // Pictures are awaited side by side and each keeps its field name, so the pairs can be turned
    // back into an object of the same shape as papers. One that fails rejects the whole step, and
    // nothing is sent.
    const fetched = await Promise.all(
      Object.entries(papers).map(async ([name, picture]) => [
        name,
        await stored.awaitData(picture),
      ]),
    );
    const body = bodyOf(form, Object.fromEntries(fetched));
    // The body serves both as the form that identifies this attempt and as what is posted, so it
    // is built once beforehand.
    const reply = await makeSure({
      key: 'company application',
      form: body,
      send: (how) => HttpClient.post('apply/saveOrUpdateDeliveryEnterpriseApply', body, how),
      // Answers whether the application has arrived by asking for its current state, which is
      // useful when the reply to the sending was lost. Only a pending state counts as done.
      isDone: async () => {
        const { data } = await HttpClient.get('apply/deliveryEnterpriseApplyInit', {});
        // Number(null) would be 0 and could be taken for a real state, so a missing one becomes
        // NaN, which equals nothing.
        return data && Number(data.applyState ?? NaN) === applyStates.pending;
      },
    });
    // Any other outcome stays on the page with the form intact, so it can be submitted again.
    if (reply.state !== 200) return;
    leadToReview();
  });

  return (
    <>
      <Screen
        scroll
        foot={
          <FootButton color={accents.freight.main} shape="crisp" onPress={submit} busy={busy}>
            提交认证
          </FootButton>
        }
      >
        <Section title="企业信息">
          <Row
            title="企业名称"
            placeholder="请输入企业名称"
            text={form.enterpriseName}
            rule={nameInput}
            maxLength={50}
            onChangeText={(enterpriseName) => change({ enterpriseName })}
          />
          <Row
            title="法人"
            placeholder="请输入您的姓名"
            text={form.legalPersonName}
            rule={nameInput}
            maxLength={20}
            onChangeText={(legalPersonName) => change({ legalPersonName })}
          />
          <Row
            title="联系方式"
            placeholder="请输入您的联系方式"
            keyboardType="phone-pad"
            text={form.contactPhone}
            rule={phoneInput}
            maxLength={11}
            onChangeText={(contactPhone) => change({ contactPhone })}
          />
          <ChoiceRow
            title="物流经纪人"
            placeholder="请选择物流经纪人"
            value={form.brokerName}
            onPress={chooseBroker}
          />
          <ChoiceRow
            title="所在地区"
            placeholder="请选择实际办公点所在地区"
            value={form.region.site}
            onPress={chooseRegion}
          />
          <Row
            title="详细地址"
            placeholder="请输入实际办公点详细地址"
            text={form.detailAddress}
            rule={trimmed}
            maxLength={100}
            onChangeText={(detailAddress) => change({ detailAddress })}
          />
        </Section>
        <Section title="证件信息">
          <UploadRow
            title="营业执照"
            uploaded={papers.businessLicenseCode}
            onPress={uploadLicence}
          />
          <UploadRow
            title="身份证"
            uploaded={papers.positivePictureCode}
            onPress={uploadIdentityCard}
          />
        </Section>
        <Consent
          on={form.agreed}
          onChange={(agreed) => change({ agreed })}
          label="同意企业合作协议"
          tint={blue}
          style={styles.consent}
        >
          <Text variant="small">已阅读并同意</Text>
          <DebouncedTouchable accessibilityRole="link" Click={() => openAgreement(nav, 4)}>
            <Text variant="small" color={blue}>
              《Tavi拉货企业合作协议》
            </Text>
          </DebouncedTouchable>
        </Consent>
      </Screen>
      {choosingRegion && (
        <RegionPickerDialog
          data={form.region}
          accent={blue}
          ClickExit={() => setChoosingRegion(false)}
          callBack={(region) => {
            // Closing is left to this callback; the dialog is mounted only while choosing and
            // starts from the form's region each time it opens.
            change({ region });
            setChoosingRegion(false);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  consent: { marginHorizontal: space.edge, paddingVertical: scaleSize(16) },
});
