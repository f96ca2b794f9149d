/*
 * Fetches a station's business details and lists them as rows, with a strip of pictures and a way
 * to the licence. `MerchantTab` does the loading, and `Facts` gets the merchant only as a loaded
 * value, so it needs no state for waiting or failure. Its rows lead on to a phone call or to the
 * picture page.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { Merchant } from '@/api/shopping/storefront';
import { scaleSize } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { callPhone } from '@/platform/callPhone';
import { SettingsRow } from '@/widgets/kit/lists/SettingsRow';
import { LoadedPart } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Thumbnails } from '@/widgets/kit/pictures/Thumbnails';
import { Heading } from '../Heading';

export function MerchantTab({ serviceStationId }: { serviceStationId: string }) {
  const merchant = useLoaded(() =>
    HttpClient.get('station/serviceStationBusiness', { serviceStationId }),
  );
  return <LoadedPart loaded={merchant}>{(loaded) => <Facts merchant={loaded} />}</LoadedPart>;
}

function Facts({ merchant }: { merchant: Merchant }) {
  const { open } = useNav();
  const { contactPhone, businessLicenseUrl, expressMapUrl, frontMapUrl } = merchant;
  // An address that is missing or empty turns into an empty array, which flatMap drops. With a
  // licence and a front picture but no map, two thumbnails remain, licence first. The licence row
  // below passes its own address and doesn't depend on this list.
  const pictures = [businessLicenseUrl, expressMapUrl, frontMapUrl].flatMap((uri) => uri || []);

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Heading>商家信息</Heading>
      <SettingsRow
        textTitle="联系商家"
        rightText={contactPhone}
        isRightIcon
        click={() => callPhone(contactPhone)}
      />
      <SettingsRow textTitle="地址" rightText={merchant.serviceStationAddressDto?.townName} />
      <SettingsRow textTitle="营业时间" rightText={merchant.business} />
      <SettingsRow textTitle="配送信息" rightText="由 Tavimo 提供跑腿服务" />
      <Heading>商家环境</Heading>
      <Thumbnails pictures={pictures} side={scaleSize(80)} style={styles.pictures} />
      <SettingsRow
        textTitle="营业资质"
        rightText="查看详情"
        isRightIcon
        click={() => open('SeeImgPage', { businessLicense: businessLicenseUrl, title: '营业执照' })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pictures: { gap: space.gap, margin: space.edge, marginTop: 4 },
});
