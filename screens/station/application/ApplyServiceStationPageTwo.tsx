/*
 * Collects the shop's name, region, address, licence, photo and consent, and posts them as page 2
 * under the id from the first step. Submitting builds the page, checks it locally, sends it
 * through `makeSure` and, on a 200 reply, leads to the review. Because the last reply can get lost
 * after the server has accepted the page, `isUnderReview` asks the server where the application
 * stands. The region is chosen in a dialog that is mounted while `choosingRegion` is true.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { applyStates } from '@/api/common/applications';
import type { ShopPage } from '@/api/station/stationApplication';
import { plainNameInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, type } from '@/core/look/theme';
import { openAgreement } from '@/core/navigation/openAgreement';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadToReview } from '@/core/navigation/useLeadToReview';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { AutoGrowInput } from '@/widgets/kit/forms/AutoGrowInput';
import { Consent } from '@/widgets/kit/forms/Consent';
import { RequiredSectionTitle } from '@/widgets/kit/forms/RequiredSectionTitle';
import { TitledInputRow } from '@/widgets/kit/forms/TitledInputRow';
import { TitledPickerRow } from '@/widgets/kit/forms/TitledPickerRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { regionFromServer, regionToServer } from '@/widgets/kit/pickers/region/regions';
import { DocumentBox } from '@/widgets/kit/pictures/DocumentBox';
import { useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';
import { addressInput, shopFailure } from './checks';
import { Card, FormFrame, Line } from './FormFrame';

const blue = accents.errand.main;

/**
 * Tells whether the final page has been taken in. Being pending is not enough, because the first
 * step has already created a draft: pending with `continueSubmit` of 1 gives false, pending with
 * any other value gives true. Without the second condition a lost final page could pass for a
 * finished application. `Number` lets both fields come as text or numbers, and a reply without
 * data gives a falsy result.
 */
async function isUnderReview() {
  const { data } = await HttpClient.get('apply/serviceStationApplyInit', {});
  // A draft may count as pending, but can still be edited.
  return (
    data && Number(data.applyState) === applyStates.pending && Number(data.continueSubmit) !== 1
  );
}

/** The second step of applying for a station: the shop. */
export default function ApplyServiceStationPageTwo({
  params: { serviceStationData: record, closeFirstStep },
}: ScreenProps<'ApplyServiceStationPageTwo'>) {
  const nav = useNav();
  // The first step's `close` goes along, as this screen has no other hold on the one beneath it.
  const leadToReview = useLeadToReview('申请使用服务站', closeFirstStep);
  const address = record.serviceStationAddressDto;
  const [shopName, setShopName] = useState(record.shopName ?? '');
  // The initialiser is a function, so the server's address is converted on the first render and
  // not again on later ones.
  const [region, setRegion] = useState(() => regionFromServer(address));
  const [detailAddress, setDetailAddress] = useState(address?.detailAddress ?? '');
  const [licence, setLicence] = useState(record.businessLicenseUrl ?? '');
  const [photo, setPhoto] = useState(record.shopPhotosUrl ?? '');
  // Consent starts unticked even when an earlier application is filled in again, so it has to be
  // given for every visit to this screen.
  const [agreed, setAgreed] = useState(false);
  const [choosingRegion, setChoosingRegion] = useState(false);
  // Picking replaces the stored address in state, and `dataOf` then works from the new value.
  const stored = useStoredPictures([licence, photo]);
  const businessLicenseCode = stored.dataOf(licence);
  const shopPhotosCode = stored.dataOf(photo);

  const [jumpToSubmit, busy] = useSubmit(async () => {
    // The page repeats the id from the first step, which ties both halves to one application. The
    // address has an id of its own, sent back when the record had one and as `''` otherwise. The
    // detailed address is trimmed here, so the check below sees the same text the server gets.
    const page: ShopPage = {
      page: 2,
      id: record.id ?? '',
      shopName,
      businessLicenseCode,
      shopPhotosCode,
      serviceStationAddressVo: {
        ...regionToServer(region),
        detailAddress: detailAddress.trim(),
        id: address?.id ?? '',
      },
    };
    // `agreed` is passed separately because it is not part of the posted page. As in the first
    // step, a failed check also asks again for stored pictures that did not arrive, so pressing 提交
    // once more may be enough.
    const failure = shopFailure(page, region, agreed);
    if (failure) {
      stored.retry();
      ToastComponent.show(failure);
      return;
    }
    // A failed send leaves it open whether the server has the page. `isDone` settles that: the
    // tests expect one post when the reply is lost after arrival, and a second press with a second
    // post when the request never arrived.
    const reply = await makeSure({
      key: 'station application',
      form: page,
      send: (how) => HttpClient.post('apply/saveOrUpdateServiceStationApply', page, how),
      isDone: isUnderReview,
    });
    // Any other state leaves the screen as it is, with everything typed and picked still in place.
    if (reply.state !== 200) return;
    leadToReview();
  });

  // The keyboard may still be up from the name or address field, so it is dismissed before the
  // dialog appears.
  const jumToSelectAddress = () => {
    Keyboard.dismiss();
    setChoosingRegion(true);
  };

  // An empty `region.site` falls back to the prompt text. The dialog is unmounted between uses, so
  // each opening starts from the current `region`, and leaving it through `ClickExit` changes
  // nothing.
  return (
    <FormFrame button="提交" busy={busy} onSubmit={jumpToSubmit}>
      <Card>
        <TitledInputRow
          textInputTitle="商铺名称"
          placeholder="请输入营业执照上的企业名称"
          text={shopName}
          rule={plainNameInput}
          maxLength={20}
          onChangeText={setShopName}
        />
        <Line />
        <TitledPickerRow
          textTitle="所在地区"
          rightText={region.site || '请选择所在地区'}
          width={SCREEN_WIDTH - 40}
          onClick={jumToSelectAddress}
        />
        <Line />
        <View style={styles.detail}>
          <Text variant="body" bold>
            <Text color="price">* </Text>详细地址
          </Text>
          <AutoGrowInput
            accessibilityLabel="详细地址"
            placeholder="请输入详细地址信息，如道路、门牌号、小区楼栋号、单元室等"
            text={detailAddress}
            rule={addressInput}
            maxLength={100}
            minHeight={scaleSize(42)}
            style={styles.detailInput}
            onChangeText={setDetailAddress}
          />
        </View>
      </Card>
      <Card>
        <RequiredSectionTitle textTitle="营业执照" />
        <DocumentBox
          picture={businessLicenseCode}
          sample="img_yyzz"
          caption="请上传营业执照正面"
          onPick={setLicence}
        />
        <Line />
        <RequiredSectionTitle textTitle="店铺照片" />
        <DocumentBox
          picture={shopPhotosCode}
          sample="img_dianpu"
          caption="请上传店铺正面照"
          onPick={setPhoto}
        />
      </Card>
      <Consent
        on={agreed}
        onChange={setAgreed}
        label="已阅读并同意《Tavimo平台协议》"
        tint={blue}
        style={styles.consent}
      >
        <Text variant="small">已阅读并同意</Text>
        <Text
          variant="small"
          color={blue}
          accessibilityRole="link"
          onPress={() => openAgreement(nav, 0)}
        >
          《Tavimo平台协议》
        </Text>
      </Consent>
      {choosingRegion && (
        <RegionPickerDialog
          data={region}
          ClickExit={() => setChoosingRegion(false)}
          callBack={(choice) => {
            // The choice is stored before the dialog closes; `page` on the next submit is built
            // from this value.
            setRegion(choice);
            setChoosingRegion(false);
          }}
        />
      )}
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  detail: { flexDirection: 'row', gap: 12, paddingVertical: scaleSize(12) },
  detailInput: { flex: 1, padding: 0, fontSize: type.body, textAlignVertical: 'top' },
  consent: { paddingHorizontal: 12, paddingVertical: 6 },
});
