import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Merchant } from '@/api/shopping/storefront';
import { space } from '@/core/look/theme';
import { open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { callPhone } from '@/platform/callPhone';
import { SettingsRow } from '@/widgets/kit/lists/SettingsRow';
import { LoadedPart } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { Heading } from '../Heading';
import { Thumbnail } from '../Thumbnail';

export function MerchantTab({ serviceStationId }: { serviceStationId: string }) {
  const merchant = useLoaded(() =>
    HttpClient.get('station/serviceStationBusiness', { serviceStationId }),
  );
  return <LoadedPart loaded={merchant}>{(loaded) => <Facts merchant={loaded} />}</LoadedPart>;
}

function Facts({ merchant }: { merchant: Merchant }) {
  const { contactPhone, businessLicenseUrl, expressMapUrl, frontMapUrl } = merchant;
  const pictures = [businessLicenseUrl, expressMapUrl, frontMapUrl].flatMap((uri) => uri || []);
  const [viewed, setViewed] = useState<number>();
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Heading>商家信息</Heading>
      <SettingsRow
        textTitle="联系商家"
        rightText={contactPhone}
        isRightIcon
        click={() => void callPhone(contactPhone)}
      />
      <SettingsRow textTitle="地址" rightText={merchant.serviceStationAddressDto?.townName} />
      <SettingsRow textTitle="营业时间" rightText={merchant.business} />
      <SettingsRow textTitle="配送信息" rightText="由 Tavimo 提供跑腿服务" />
      <Heading>商家环境</Heading>
      <View style={styles.pictures}>
        {pictures.map((uri, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={`图片${index + 1}`}
            activeOpacity={0.8}
            onPress={() => setViewed(index)}
          >
            <Thumbnail uri={uri} size={80} />
          </TouchableOpacity>
        ))}
      </View>
      <SettingsRow
        textTitle="营业资质"
        rightText="查看详情"
        isRightIcon
        click={() => open('SeeImgPage', { businessLicense: businessLicenseUrl, title: '营业执照' })}
      />
      {viewed !== undefined && (
        <PictureViewer pictures={pictures} first={viewed} close={() => setViewed(undefined)} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', gap: space.gap, margin: space.edge, marginTop: 4 },
});
