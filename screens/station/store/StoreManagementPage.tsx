/*
 * Lets a station look after its shop: avatar, notice, opening hours and pictures of the premises,
 * with its certificates to look at. One loaded record, `shop`, feeds the rows. Avatar, hours and
 * first-time pictures are saved from here, and after a successful reply `change` writes them into
 * that record; the notice and later pictures are edited on pages of their own.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StationCertification, StationInformation } from '@/api/station/stationAdmin';
import { useNewest } from '@/core/hooks/useNewest';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { SettingsRow } from '@/widgets/kit/lists/SettingsRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import { chosenHours, endLabels, startLabels, wheelsOf } from './businessHours';
import { replacePicture } from './replacePicture';

/**
 * `row` labels the line and `title` names the picture in the editor. `field` holds the picture's
 * address in the shop record, and `flag` is 0 while the station has not set that picture. `as
 * const` keeps the literal names, which lets the request key be built from `field` with its exact
 * type.
 */
const premises = [
  { row: '店铺背景图', title: '店铺背景图', field: 'backgroundMap', flag: 'defaultBackgroundMap' },
  { row: '门面正面（含招牌）', title: '门面正面图', field: 'frontMap', flag: 'defaultFrontMap' },
  { row: '快递区全景', title: '快递全景图', field: 'expressMap', flag: 'defaultExpressMap' },
] as const;

/** The shop as customers see it. Every change is saved at once. */
export default function StoreManagementPage() {
  const { open } = useNav();
  // Until the answer arrives there is no data, so `shop` is an empty record and the code below
  // must cope with missing fields.
  const information = useLoaded(() => HttpClient.post('station/serverStationInformation', {}));
  const shop = information.data ?? {};
  // Lays saved fields over the loaded record, so the rows change without another request. The
  // callers get here after an await, when a later render may hold a different `shop`; merging into
  // the one from the time of the press would drop whatever was saved in between.
  const change = useNewest((fields: StationInformation) =>
    information.setData({ ...shop, ...fields }),
  );
  const hoursPicker = useRef<DialogHandle>(null);
  // Computed from the stored hours at each render, so the picker starts from the latest saved
  // ones.
  const wheels = wheelsOf(shop.businessHours);

  const changeAvatar = async () => {
    // The picture is sent under `serviceStationUrlCode` but kept in the record as
    // `serviceStationUrl`. A cancelled or refused change gives undefined and leaves the avatar
    // alone.
    const serviceStationUrl = await replacePicture('serviceStationUrlCode');
    if (serviceStationUrl) change({ serviceStationUrl });
  };

  const changePremises = async ({ title, field, flag }: (typeof premises)[number]) => {
    // For example, `expressMap` is sent as `expressMapCode`.
    const param = `${field}Code` as const;
    // A picture that is already set opens in the editor, where it can be seen before it is
    // replaced. With the flag at 0 there is nothing to see, so the picker opens at once. A missing
    // flag counts as set.
    if (shop[flag] !== 0) {
      open('EditBackgroundImgPage', { imgUrl: shop[field], param, title });
      return;
    }
    const picture = await replacePicture(param);
    // The flag has to change together with the address; otherwise the next press would again go
    // straight to the picker.
    if (picture) change({ [flag]: 1, [field]: picture });
  };

  const saveHours = async (start: string, end: string) => {
    // An untouched wheel arrives as an empty text and is filled in from the stored hours: with
    // "09:00-20:00" stored and just the end turned to "21:00点", this gives 9:00 and 21:00.
    const hours = chosenHours(shop.businessHours, start, end);
    const reply = await HttpClient.post('station/serverStationInformationUpdate', hours);
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    // Written as "9:00 - 21:00". `wheelsOf` splits at the hyphen and trims both halves, so it can
    // read this form back.
    change({ businessHours: `${hours.businessStarHours} - ${hours.businessEndHours}` });
  };

  // When `defaultNotice` is 0 the row says so and the editor starts blank, whatever text the
  // record carries.
  const hasNotice = shop.defaultNotice !== 0;
  return (
    <>
      <Screen scroll loaded={information} style={styles.page}>
        <Section title="商家信息">
          <SettingsRow
            textTitle="店铺头像"
            height={80}
            imgUrl={shop.serviceStationUrl}
            isRightIcon
            click={changeAvatar}
          />
          <SettingsRow
            textTitle="店铺公告"
            rightText={hasNotice ? '已设置' : '未设置'}
            isRightIcon
            click={() =>
              open('EditAnnouncementPage', { noticeContent: hasNotice ? shop.notice : '' })
            }
          />
          <SettingsRow
            textTitle="营业时间"
            rightText={shop.businessHours || '未设置'}
            isRightIcon
            click={() => hoursPicker.current?.show()}
          />
          <SettingsRow textTitle="配送信息" rightText={shop.distributionInformation} />
        </Section>
        <Section title="商家环境">
          {premises.map((picture) => (
            <SettingsRow
              key={picture.row}
              textTitle={picture.row}
              isRightIcon
              click={() => changePremises(picture)}
            />
          ))}
        </Section>
        <Certification {...shop.serviceStationAuthenticationDto} />
      </Screen>
      <CustomPicker
        ref={hoursPicker}
        titleText="营业时间"
        titleTextSize={17}
        confirmTextSize={15}
        cancelTextSize={15}
        bg={accents.station.main}
        itemSelectedColor={accents.station.main}
        itemHeight={scaleSize(44)}
        itemTitleLeft="开始时间"
        itemTitleRight="结束时间"
        list={startLabels}
        list1={endLabels}
        selectedIndex1={wheels.start}
        selectedIndex2={wheels.end}
        onPickerConfirm={saveHours}
      />
    </>
  );
}

/**
 * The certification may be missing from the record; spreading undefined then passes no props, and
 * the rows appear without values.
 */
function Certification({
  cardList,
  businessLicense,
  serviceContract,
  ...shop
}: StationCertification) {
  const { open } = useNav();
  // The title does double duty: it labels the row and tells `SeeImgPage` which picture field to
  // read. Rename one here and the comparison there must follow. Each call hands over just the
  // pictures of its own paper.
  const viewed = (title: string, pictures: StationCertification) => (
    <SettingsRow
      textTitle={title}
      rightText="查看"
      isRightIcon
      click={() => open('SeeImgPage', { title, ...pictures })}
    />
  );
  return (
    <Section title="商家认证">
      <SettingsRow textTitle="商铺名称" rightText={shop.serviceStationName} />
      <SettingsRow textTitle="法定姓名" rightText={shop.legalPersonName} />
      {viewed('法人身份证', { cardList })}
      <SettingsRow textTitle="手机号码" rightText={shop.contactPhone} />
      <SettingsRow textTitle="座机电话" rightText={shop.landlineNumber || '暂无'} />
      <SettingsRow textTitle="店铺地址" rightText={shop.serviceStationAddress} height={52} />
      {viewed('营业执照', { businessLicense })}
      {viewed('服务合同', { serviceContract })}
    </Section>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text variant="small" color="faint" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { paddingBottom: space.gap },
  section: { gap: hairline },
  title: { paddingHorizontal: 12, paddingTop: scaleSize(12), paddingBottom: scaleSize(6) },
});
