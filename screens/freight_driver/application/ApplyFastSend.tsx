/*
 * Collects a driver's details and sends them with the ids of an identity card and a driving
 * licence. The document pages opened from here save those papers themselves and then call
 * `refresh`, which reads the ids from the phone's storage again. Submitting checks the form, posts
 * it through `makeSure` and, on a reply of 200, leads on to the review. Rows and checks accept a
 * document known from the phone or from the earlier application, while the request carries just
 * the phone's ids.
 */
import { useEffect, useState } from 'react';

import { applyStates } from '@/api/common/applications';
import type { DriverDocuments } from '@/api/delivery/providerApplications';
import { nameInput, phoneInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadToReview } from '@/core/navigation/useLeadToReview';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { readDriverDocuments } from '@/core/storage/driverDocuments';
import { ChoiceRow, Row, Section, UploadRow } from '@/widgets/freight/FormSection';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useWheel } from '../forms/useWheel';
import { Agreements } from './Agreements';
import { driverFailure } from './applicationRules';

const nameRow = { rule: nameInput, maxLength: 20 };
/**
 * `as const` keeps 'numeric' a literal; widened to `string` it would no longer fit the keyboard
 * type of the rows that spread it.
 */
const phoneRow = { rule: phoneInput, maxLength: 11, keyboardType: 'numeric' } as const;

/** A driver's application. Its two documents are saved on their own pages; it carries their ids. */
export default function ApplyFastSend({ params: { data } }: ScreenProps<'ApplyFastSend'>) {
  const { open } = useNav();
  const leadToReview = useLeadToReview('申请使用同城快送');
  const { form: texts, field } = useForm({
    driverName: data?.driverName ?? '',
    contactPhone: data?.contactPhone ?? '',
    emergencyContact: data?.emergencyContact ?? '',
    emergencyContactPhone: data?.emergencyContactPhone ?? '',
  });
  // `kept` brings back the class of an earlier application, so a driver who corrects one need not
  // choose again.
  const licenceClass = useWheel({
    title: '驾照类型',
    entries: data?.allCanUseDrivingLicenseType,
    kept: { id: data?.drivingLicenseType, codeValue: data?.drivingLicenseName },
    start: 5,
  });
  const [agreed, setAgreed] = useState(false);
  // Empty until storage has been read, which happens after the first render. Until then the rows
  // show what `data` says.
  const [saved, setSaved] = useState<DriverDocuments>({});
  // Handed to the document pages, which call it after a save, so the row already reads as uploaded
  // when the driver returns.
  const refresh = () => void readDriverDocuments().then(setSaved);
  // The empty list makes this run once, on mount. `void` drops the promise, since an effect may
  // return nothing but a cleanup function.
  useEffect(() => void readDriverDocuments().then(setSaved), []);
  // An id on the phone wins over the one in the record. With nothing saved and a record holding
  // '7', the result is '7'; with neither it is undefined, and the check asks for the upload.
  const onFile = {
    identityCard: saved.identityCard ?? data?.identityCard,
    drivingLicense: saved.drivingLicense ?? data?.drivingLicense,
  };

  // The page opens with the card as the server now has it, not as it was when this form was
  // loaded. If that request fails, the driver stays here.
  async function openIdCard() {
    const reply = await HttpClient.post('id/initIdentityCardInfo', {});
    if (reply.state !== 200) return;
    open('UploadIdentityCard', { data: reply.data, source: 1, editable: true, refresh });
  }

  // Source 1 makes the page treat the paper as a driver's licence; another source would make it a
  // vehicle's.
  async function openLicence() {
    const reply = await HttpClient.post('drivingLicense/initDrivingLicenseInfo', {});
    if (reply.state !== 200) return;
    open('UploadDrivingLicense', { source: 1, data: reply.data, refresh });
  }

  const [jumpToSubmit, busy] = useSubmit(async () => {
    // No choice becomes an empty string, which `driverFailure` turns into a request to choose.
    const drivingLicenseType = licenceClass.chosen?.id ?? '';
    const failure = driverFailure({ ...texts, ...onFile, drivingLicenseType, agreed });
    if (failure) return ToastComponent.show(failure);
    // Spreads `saved`, not `onFile`. A driver whose phone holds no ids passes the check through
    // the record, and the request then leaves both document fields out.
    const application = { ...texts, ...saved, drivingLicenseType, id: data?.id ?? '' };
    const reply = await makeSure({
      key: 'driver application',
      form: application,
      send: (how) => HttpClient.post('apply/saveOrUpdateDeliveryApply', application, how),
      // Asks the server whether the application is there and pending. The state is called
      // `recordState` here, unlike the rider's `applyState`.
      isDone: async () => {
        const sent = await HttpClient.get('apply/deliveryApplyInit', {});
        return sent.data && Number(sent.data.recordState) === applyStates.pending;
      },
    });
    // A failed request leaves the form filled in for another try.
    if (reply.state !== 200) return;
    leadToReview();
  });

  return (
    <>
      <Screen
        scroll
        foot={
          <FootButton color={accents.freight.main} onPress={jumpToSubmit} busy={busy}>
            提交认证
          </FootButton>
        }
      >
        <Section title="司机信息">
          <Row title="司机姓名" placeholder="请输入姓名" {...nameRow} {...field('driverName')} />
          <Row
            title="联系方式"
            placeholder="请输入本人联系方式"
            {...phoneRow}
            {...field('contactPhone')}
          />
          <UploadRow title="身份证" uploaded={onFile.identityCard} onPress={openIdCard} />
          <ChoiceRow
            title="驾照类型"
            placeholder="请选择驾照类型"
            value={licenceClass.chosen?.codeValue}
            onPress={licenceClass.show}
          />
          <UploadRow title="驾驶证照" uploaded={onFile.drivingLicense} onPress={openLicence} />
          <Row
            title="紧急联系人"
            placeholder="请输入紧急联系人姓名"
            {...nameRow}
            {...field('emergencyContact')}
          />
          <Row
            title="紧急人联系方式"
            placeholder="请输入紧急人联系方式"
            {...phoneRow}
            {...field('emergencyContactPhone')}
          />
        </Section>
        <Agreements
          agreementType={5}
          names={['《司机合作协议》', '《司机隐私协议》']}
          color={accents.freight.main}
          on={agreed}
          onChange={setAgreed}
        />
      </Screen>
      {licenceClass.sheet}
    </>
  );
}
