import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { MenuRow, RowGroup } from '@/widgets/kit/lists/MenuRows';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { CardRow } from './CardRow';

/** What an approved broker handed in. */
export default function LogisticsApplicationMaterialsPage() {
  const { open } = useNav();
  const loaded = useLoaded(() => HttpClient.get('apply/logisticsBrokerApplyInfo', {}));
  const applyInfo = loaded.data ?? {};
  const content = applyInfo.historicalAchievements;
  return (
    <Screen scroll fills={loaded}>
      <RowGroup>
        <MenuRow
          textTitle="店铺头像"
          imgUrl={applyInfo.userAvatarUrl}
          storeHeadImg={styles.portrait}
        />
        <MenuRow textTitle="姓名" rightText={applyInfo.contactUser} />
        <MenuRow textTitle="联系方式" rightText={applyInfo.contactPhone} />
        <MenuRow textTitle="物流经济人编号" rightText={applyInfo.brokerNumber} />
        <MenuRow
          textTitle="联系地址"
          rightText={applyInfo.logisticsBrokerAddressDto?.detailAddress}
        />
        <MenuRow
          textTitle="历史业绩"
          rightText={content}
          isRightIcon
          click={content ? () => open('HistoricalPerformance', { content }) : undefined}
        />
        <CardRow card={applyInfo} />
      </RowGroup>
    </Screen>
  );
}

const styles = StyleSheet.create({
  portrait: { width: scaleSize(32), height: scaleSize(32), borderRadius: scaleSize(16) },
});
