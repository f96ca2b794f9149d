/*
 * Shows one viewing or one booking of a leaser, with the house and its station above it. The
 * route's source decides twice: in load it picks the request, and in the page it picks the block
 * that draws the reply. Pressing the house summary opens the full house page in the leaser's role.
 */
import { StyleSheet } from 'react-native';

import type { Reply } from '@/api';
import type { LeaserBooking, LeaserViewing } from '@/api/renting/houses';
import { clip } from '@/core/format/clip';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Block, Fact, FactPair } from '../house/Block';
import { leaserTags, timeText } from '../house/houseFacts';
import { HouseSummary } from '../house/HouseSummary';
import { viewReceipt } from '../house/receipt';
import { StationBlock } from './StationBlock';

type Props = ScreenProps<'HouseDetails'>;
type Entry = LeaserViewing | LeaserBooking;

/**
 * An "order" is looked up by house and order number, anything else through the viewing request. Of
 * those, only "appoint" passes its reserveId on; for another source it is left undefined.
 */
function load({
  source,
  houseId,
  reserveId,
  orderNum = '',
}: Props['params']): Promise<Reply<Entry>> {
  return source === 'order'
    ? HttpClient.post('houseLeaser/getHouseLeaserDecideDto', { houseId, orderNum })
    : HttpClient.post('houseLeaser/getLeaserHouseReserveInfo', {
        houseId,
        reserveId: source === 'appoint' ? reserveId : undefined,
      });
}

/** One viewing or one booking of a leaser. */
export default function HouseDetails({ params }: Props) {
  const { open } = useNav();
  const loaded = useLoaded(() => load(params));
  // The children are a function of the loaded entry, so nothing in them has to deal with a reply
  // that is not there yet.
  return (
    <Screen scroll loaded={loaded} style={styles.blocks}>
      {(entry) => (
        <>
          <HouseSummary
            house={entry}
            tags={leaserTags(entry, 7)}
            emptyCover="icon_logo"
            onPress={() => open('HRDetails', { role: 2, houseId: entry.houseId })}
          />
          <StationBlock house={entry} />
          {params.source === 'appoint' ? <Viewing viewing={entry} /> : <Booking booking={entry} />}
        </>
      )}
    </Screen>
  );
}

/**
 * Indexed by reserveStatus, so the order is fixed: 0 is waiting, 1 accepted, and 4 gives 服务站拒绝.
 * Inserting a line would shift the words of all statuses after it.
 */
const viewingWords = [
  '等待服务站处理',
  '服务站已确认带看',
  '服务站已经带看完毕',
  '预约逾期/用户取消',
  '服务站拒绝',
];

/**
 * Partial lets either kind of entry be passed without a type check, at the price that each field
 * may be undefined. A missing status becomes index -1, which finds no words.
 */
function Viewing({ viewing }: { viewing: Partial<LeaserViewing> }) {
  return (
    <Block title="预约信息">
      <Fact label="预约编号" value={viewing.id} />
      <Fact label="带看时间" value={timeText(viewing.reserveTime)} />
      <Fact label="预约状态" value={viewingWords[viewing.reserveStatus ?? -1]} />
      <Fact label="备注信息" value={viewing.reserveComment} />
    </Block>
  );
}

function Booking({ booking }: { booking: Partial<LeaserBooking> }) {
  const nav = useNav();
  // The fact can be pressed with or without a receipt; with none, a message says that the landlord
  // has not uploaded it yet.
  const showReceipt = () =>
    booking.receipt ? viewReceipt(nav, booking.receipt) : ToastComponent.show('房东还没上传收据');
  return (
    <Block title="预定信息">
      <Fact label="订单编号" value={booking.orderNum} />
      <Fact label="预定时间" value={timeText(booking.reserveTime)} />
      <FactPair>
        <Fact label="中介费" value={booking.rentFee} />
        <Fact label="收据" value="查看" onPress={showReceipt} />
      </FactPair>
      <FactPair>
        <Fact label="房东" value={clip(booking.landlordName, 5)} />
        <Fact label="联系方式" value={booking.landlordPhone} />
      </FactPair>
    </Block>
  );
}

const styles = StyleSheet.create({ blocks: { gap: space.gap } });
