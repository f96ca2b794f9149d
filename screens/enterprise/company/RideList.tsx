/*
 * Shows company rides as a paged list of boxes, each with the company and sender beside the amount
 * paid, and the trip with its time below. A screen passes its own request to the hook and gives
 * the resulting list to the component, so several sources can share one look.
 */
import { StyleSheet, View } from 'react-native';

import type { Ride } from '@/api/enterprise/companyBills';
import type { PageData } from '@/api/paging';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { boxes, Hairline } from '@/widgets/freight/OrderBox';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import type { PagedRows, PagedSource } from '@/widgets/kit/lists/paging';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

/**
 * Any request will do as long as it answers with the rows under pageData.
 */
export const useRides = (load: PagedSource<Ride, PageData<Ride>>['load']) =>
  usePagedList({ load, rows: (data) => data.pageData, endLineFrom: 6 });

export const RideList = ({ list }: { list: PagedRows<Ride> }) => (
  <PagedList
    list={list}
    gap={space.gap}
    edge={space.edge}
    empty={{ img: 'img_no_order', content: '暂无记录...' }}
  >
    {(ride) => <RideRow ride={ride} />}
  </PagedList>
);

/**
 * The trip line is made with join, which turns a null or undefined part into nothing but keeps its
 * separator: a driver, no vehicle type and '12' read 'driver；；12'.
 */
const RideRow = ({ ride }: { ride: Ride }) => (
  <View style={boxes.box}>
    <View style={styles.line}>
      <View style={styles.fill}>
        <Text variant="label" bold numberOfLines={1}>
          {ride.enterpriseName}
        </Text>
        <Text variant="small" numberOfLines={1}>
          发件人：{ride.createUserName}
        </Text>
      </View>
      <MoneyText
        amount={ride.orderRealPayAmountStr}
        signSize={setSpText(17)}
        size={type.header}
        small={type.body}
        withoutPoint="small"
        style={styles.amount}
      />
    </View>
    <Hairline />
    <View style={styles.line}>
      <Text variant="small" numberOfLines={1} style={styles.fill}>
        {[ride.driverName, ride.vehicleTypeName, ride.totalDistance].join('；')}
      </Text>
      <Text variant="note">{ride.createTimeStr}</Text>
    </View>
  </View>
);

/**
 * The fill style gives texts the room left beside the amount or the time, so a long name is cut to
 * one line instead of pushing those off the box.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: scaleSize(11) },
  fill: { flex: 1, gap: 4 },
  amount: { color: colors.text },
});
