import { useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import { houseStatus, type ManagedHouse } from '@/api/renting/houses';
import { trimmed } from '@/core/input/inputRules';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { noHouses } from '../house/houseFacts';
import { dropReceipt } from '../house/receipt';
import { useHouseList } from '../house/useHouseList';
import { DeskHouse } from './DeskHouse';

const { pending, refused, onOffer, depositPaid, occupied } = houseStatus;
const blue = accents.errand.main;

const tabs = [
  { title: '全部', statusList: [pending, refused, onOffer, depositPaid, occupied] },
  { title: '待确认', statusList: [pending] },
  { title: '看房中', statusList: [onOffer] },
  { title: '已缴定金', statusList: [depositPaid] },
  { title: '已完成', statusList: [refused, occupied] },
];

/** The houses that were listed through the user's station. */
export default function HouseServiceStationPage() {
  const [tab, setTab] = useState(0);
  const [searchName, setSearchName] = useState('');
  const { list, days } = useHouseList({
    query: tab,
    keepRows: String(tab),
    endLineFrom: 5,
    load: (page) =>
      HttpClient.get('houseServiceStation/getHouseBaseInfoByStatus', {
        statusList: tabs[tab]!.statusList,
        ...page,
        searchName,
      }),
    rows: (data) => data.houseBaseInfoDtoList,
  });
  const search = () => {
    Keyboard.dismiss();
    void list.start();
  };
  return (
    <Screen>
      <View style={styles.search}>
        <SearchField
          placeholder="请输入搜索内容"
          maxLength={50}
          searchOn="key"
          text={searchName}
          rule={trimmed}
          style={styles.field}
          onChangeText={setSearchName}
          onSearch={search}
        />
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={search}>
          <Text variant="label" color={blue}>
            搜索
          </Text>
        </TouchableOpacity>
      </View>
      <StatusTabs tabs={tabs} chosen={tab} choose={setTab} accent={accents.errand} />
      <PagedList list={list} gap={hairline} empty={noHouses}>
        {(house) => <Row house={house} days={days} />}
      </PagedList>
    </Screen>
  );
}

function Row({ house, days }: { house: ManagedHouse; days: number }) {
  const { open } = useNav();
  const { houseId } = house;
  const openViewings = () =>
    open('OrderTable', { houseId, houseObj: house, saveOrUpdateDay: days });
  return (
    <DeskHouse
      house={house}
      days={days}
      onPress={() => {
        dropReceipt();
        open('HRDetails', { role: 3, houseId });
      }}
      corner={
        house.houseStatus === onOffer && (
          <PillButton small look="outlined" color={blue} onPress={openViewings}>
            预约看房
          </PillButton>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    paddingHorizontal: space.edge,
    paddingVertical: scaleSize(6),
    backgroundColor: colors.surface,
  },
  field: { flex: 1 },
});
