/*
 * Draws the status block of a house in two versions, one for the landlord and one for the station,
 * both from the same record. The house's status picks the rows, and hasDeal decides whether the
 * order number and the leaser appear. Viewings and Leaser are shared by both blocks. The
 * landlord's block also takes the held receipt from its caller, as this code keeps no state of its
 * own.
 */
import { houseStatus, type HouseRecord } from '@/api/renting/houses';
import { clip } from '@/core/format/clip';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { Block, Fact, FactPair } from '../house/Block';
import { timeText } from '../house/houseFacts';
import { viewReceipt } from '../house/receipt';
import { stationWord } from '../house/statusWords';
import type { HeldReceipt } from './useHeldReceipt';

type Props = { house: HouseRecord };

const { onOffer, depositPaid, occupied, idle } = houseStatus;

const stateWords: Record<number, string> = {
  [onOffer]: '代租中',
  [depositPaid]: '待处理',
  [occupied]: '入住中',
  [idle]: '空闲',
};

/**
 * A deal may still be absent from the record in these states, so its fields are read with ?. and a
 * missing one leaves the value undefined.
 */
const hasDeal = ({ houseStatus: status }: HouseRecord) =>
  status === depositPaid || status === occupied;

const shelved = ({ shelfTime }: HouseRecord) => timeText(shelfTime, 'yyyy-MM-d h:m');

/**
 * While the deposit is paid, the receipt row presses the held receipt, which uploads or opens
 * depending on whether there is a picture. Once occupied, the row opens the deal's own receipt and
 * the held one is left alone.
 */
export function LandlordStatus({ house, receipt }: Props & { receipt: HeldReceipt }) {
  const nav = useNav();
  const { houseStatus: status, houseLeaserDecideInfoDto: deal } = house;
  // A status without a word gets the bare title; below this line stateWords[status] is sure to
  // have one.
  if (!stateWords[status]) return <Block title="房源状态" />;
  return (
    <Block title="房源状态">
      {hasDeal(house) && <Fact label="订单号" value={deal?.orderNum} />}
      <Fact label="发布时间" value={shelved(house)} />
      {status === occupied ? (
        <Fact label="预定时间" value={shelved(house)} />
      ) : (
        <FactPair>
          <Fact label="中介费" value={house.rentFee} />
          {status === depositPaid && (
            <Fact label="收据" value={receipt.picture ? '查看' : '上传'} onPress={receipt.press} />
          )}
        </FactPair>
      )}
      <FactPair>
        <Fact label="当前状态" value={stateWords[status]} />
        {status === occupied ? (
          <Fact label="收据" value="查看" onPress={() => viewReceipt(nav, deal?.receipt)} />
        ) : (
          <Viewings house={house} />
        )}
      </FactPair>
      {hasDeal(house) && <Leaser house={house} />}
    </Block>
  );
}

export function StationStatus({ house }: Props) {
  // Without a deal the station gets no block at all, where the landlord would still see a title.
  if (!hasDeal(house)) return null;
  return (
    <Block title="房屋状态">
      <Fact label="订单号" value={house.houseLeaserDecideInfoDto?.orderNum} />
      <Fact label="发布时间" value={shelved(house)} />
      <Fact label="中介费" value={house.rentFee} />
      <FactPair>
        <Fact label="房源状态" value={stationWord(house.houseStatus)} />
        <Viewings house={house} color={accents.errand.main} />
      </FactPair>
      <Leaser house={house} />
    </Block>
  );
}

/**
 * With recordNum 3 a press opens the records; with 0 there is no onPress, so no empty list is
 * opened.
 */
function Viewings({ house: { recordNum, serviceId, houseId }, color }: Props & { color?: string }) {
  const { open } = useNav();
  return (
    <Fact
      label="看房记录"
      value={recordNum}
      color={color}
      onPress={recordNum > 0 ? () => open('HouseRecord', { serviceId, houseId }) : undefined}
    />
  );
}

function Leaser({ house: { userInfoHouseDto: leaser } }: Props) {
  return (
    <FactPair>
      <Fact label="租客" value={clip(leaser?.userNickName, 5)} />
      <Fact label="联系方式" value={leaser?.userPhone} />
    </FactPair>
  );
}
