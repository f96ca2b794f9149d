/*
 * Collects the applicant's details, ID card pictures and service contract, posts them as page 1,
 * then opens the second step with the id the server gave. Fields start from the record of an
 * earlier application, or empty without one. Pictures pass through `useStoredPictures`, whose data
 * is both shown and sent. The contract is picked on its own screen and comes back through
 * `signedContract`, which this form reads again when that screen calls `refresh`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApplicantPage } from '@/api/station/stationApplication';
import { useNewest } from '@/core/hooks/useNewest';
import { phoneInput, plainNameInput, trimmed } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { RequiredSectionTitle } from '@/widgets/kit/forms/RequiredSectionTitle';
import { TitledInputRow } from '@/widgets/kit/forms/TitledInputRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { DocumentBox } from '@/widgets/kit/pictures/DocumentBox';
import { isDataUri, useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';
import { applicantFailure } from './checks';
import { Card, FormFrame, Line } from './FormFrame';
import { signedContract } from './signedContract';

const idCardCrop = { width: 400, height: 300 };

/** The first step of applying for a station: who applies. */
export default function ApplyServiceStationPage({
  params,
  back: close,
}: ScreenProps<'ApplyServiceStationPage'>) {
  const { open } = useNav();
  const record = params.serviceStationData;
  const [id, setId] = useState(record?.id ?? '');
  const [legalPersonName, setName] = useState(record?.legalPersonName ?? '');
  const [contactPhone, setPhone] = useState(record?.contactPhone ?? '');
  const [landlineNumber, setLandline] = useState(record?.landlineNumber ?? '');
  const [contract, setContract] = useState(record?.serviceContractUrl ?? '');
  const [front, setFront] = useState(record?.positivePictureUrl ?? '');
  // This is the reverse side of the ID card. The screen's own `back` is renamed to `close` above
  // because the two would clash.
  const [back, setBack] = useState(record?.negativePictureUrl ?? '');
  // The three states hold either a stored address from the record or a freshly picked picture.
  // What is checked and posted is the result of `dataOf`, not these raw values.
  const stored = useStoredPictures([contract, front, back]);
  const serviceContractCode = stored.dataOf(contract);
  const positivePictureCode = stored.dataOf(front);
  const negativePictureCode = stored.dataOf(back);

  // Runs on opening without a record and again as `refresh` from the contract screen. Finding
  // nothing saved leaves the current contract in place.
  const takeContract = useNewest(async () => {
    const saved = await signedContract.read();
    if (saved) setContract(saved);
  });
  const hasRecord = record !== undefined;
  // An application with a record shows that record's contract, so a scan left on the device is
  // overwritten with null instead of being read. Depending on the boolean rather than the record
  // keeps a new record object from running this again and wiping a scan saved since.
  useEffect(() => {
    void (hasRecord ? signedContract.save(null) : takeContract());
  }, [hasRecord, takeContract]);

  const [jumpToSubmit, busy] = useSubmit(async () => {
    const page: ApplicantPage = {
      page: 1,
      ...{ id, legalPersonName, contactPhone, landlineNumber },
      ...{ serviceContractCode, positivePictureCode, negativePictureCode },
    };
    // A stored picture that did not arrive fails this check. `retry` asks for it again before the
    // message is shown, so a later press can succeed without the user picking anything.
    const failure = applicantFailure(page);
    if (failure) {
      stored.retry();
      ToastComponent.show(failure);
      return;
    }
    const reply = await HttpClient.post('apply/saveOrUpdateServiceStationApply', page);
    if (reply.state !== 200) return;
    // This screen stays mounted under the second step, so the id has to be kept here. Someone who
    // goes back and presses 下一步 again then updates the same application: the first post carries
    // `''`, the next one the id from the reply. A reply without an id keeps the current one.
    const savedId = reply.data.id ?? id;
    setId(savedId);
    // Spreading the record carries the earlier shop details to the second step; without a record
    // the spread adds nothing and only the id goes along. `close` is handed over so that this
    // screen can be closed from there.
    open('ApplyServiceStationPageTwo', {
      serviceStationData: { ...record, id: savedId },
      closeFirstStep: close,
    });
  });

  // The landline is the one row marked as not required. The contract row reads 已上传 only once its
  // data is a data URI, so a stored contract that is still loading, or failed to load, shows the
  // upload prompt.
  return (
    <FormFrame button="下一步" busy={busy} onSubmit={jumpToSubmit}>
      <Card>
        <TitledInputRow
          textInputTitle="法人姓名"
          placeholder="请输入法人姓名"
          text={legalPersonName}
          rule={plainNameInput}
          maxLength={20}
          onChangeText={setName}
        />
        <Line />
        <TitledInputRow
          textInputTitle="手机号码"
          placeholder="请输入手机号码"
          keyboardType="numeric"
          text={contactPhone}
          rule={phoneInput}
          maxLength={11}
          onChangeText={setPhone}
        />
        <Line />
        <TitledInputRow
          textInputTitle="座机电话"
          placeholder="请输入座机号码（区号+号码）"
          isMustfill={false}
          keyboardType="numeric"
          text={landlineNumber}
          rule={trimmed}
          maxLength={13}
          onChangeText={setLandline}
        />
        <Line />
        <DebouncedTouchable
          style={styles.contract}
          Click={() => open('ServiceContract', { refresh: takeContract })}
        >
          <Text variant="body" bold style={styles.title}>
            <Text color="price">* </Text>服务合同
          </Text>
          <Text variant="body" color={isDataUri(serviceContractCode) ? 'text' : 'faint'}>
            {isDataUri(serviceContractCode) ? '已上传' : '请上传服务合同'}
          </Text>
          <IconFont name="right_icon" size={scaleSize(8)} color={colors.textFaint} />
        </DebouncedTouchable>
      </Card>
      <Card>
        <RequiredSectionTitle textTitle="法人身份证" />
        <View style={styles.sides}>
          <DocumentBox
            picture={positivePictureCode}
            sample="img_shfz_zheng"
            caption="请上传身份证正面"
            crop={idCardCrop}
            onPick={setFront}
          />
          <DocumentBox
            picture={negativePictureCode}
            sample="img_shfz_fan"
            caption="请上传身份证反面"
            crop={idCardCrop}
            onPick={setBack}
          />
        </View>
      </Card>
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  contract: { flexDirection: 'row', alignItems: 'center', gap: 4, height: scaleSize(44) },
  title: { flex: 1 },
  sides: { flexDirection: 'row', justifyContent: 'space-between' },
});
