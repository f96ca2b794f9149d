import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Reason, StationViewing } from '@/api/renting/houseLetting';
import { reserveStatus } from '@/api/renting/houses';
import { parseTime } from '@/core/format/dates';
import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { otherReason } from '@/widgets/kit/overlays/ReasonSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { minutesLeft } from '../house/houseFacts';
import { ReasonPickerView } from '../house/ReasonPickerView';
import { DeskHouse } from './DeskHouse';
import { ViewingCard } from './ViewingCard';

const { waiting, accepted, viewed, cancelled, refused } = reserveStatus;
const blue = accents.errand.main;

const tabs = [
  { title: '全部', statuses: Object.values(reserveStatus) },
  { title: '待处理', statuses: [waiting] },
  { title: '当前预约', statuses: [accepted] },
  { title: '已完成', statuses: [viewed, cancelled, refused] },
];

/** The viewings of one house, for its station to accept or refuse. */
export default function OrderTable({ params }: ScreenProps<'OrderTable'>) {
  const { open } = useNav();
  const { houseId, houseObj, saveOrUpdateDay } = params;
  const [tab, setTab] = useState(0);
  const [refusing, setRefusing] = useState<{ id: string; list: Reason[] }>();
  const reasons = useRef<Reason[]>(undefined);
  const list = usePagedList({
    query: tab,
    load: () =>
      HttpClient.get('houseServiceStation/getReserveInfo', {
        houseId,
        reserveStatuList: tabs[tab]!.statuses,
      }),
    rows: (viewings) => viewings,
    keyOf: ({ id }: StationViewing) => id,
  });
  const stillWaits = useListed(list, ({ rows }) =>
    rows.some(({ id, reserveStatus: status }) => id === refusing?.id && status === waiting),
  );

  const answer = async (reserveId: string, to: 1 | 4, refuseReason?: string) => {
    const reply = await HttpClient.post('houseServiceStation/updateReserveInfoStatus', {
      reserveId,
      reserveStatus: to,
      refuseReason,
    });
    if (reply.state !== 200) return;
    ToastComponent.show('更新成功');
    const note = (viewing: Partial<StationViewing>) =>
      list.change((rows) =>
        rows.map((row) => (row.id === reserveId ? { ...row, ...viewing } : row)),
      );
    note({ reserveStatus: to });
    if (to === refused) return;
    // Its leaser may have moved it since the list was read.
    const { data } = await HttpClient.get('houseServiceStation/getReserveInfo', {
      houseId,
      reserveStatuList: [to],
    });
    note(data?.find(({ id }) => id === reserveId) ?? {});
  };

  const [askWhy] = useSubmit(async (id: string) => {
    if (!reasons.current?.length) {
      reasons.current = (await HttpClient.get('code/getServiceRefuseReason', {})).data;
    }
    if (reasons.current) setRefusing({ id, list: reasons.current });
  });

  const [refuse] = useSubmit(async (id: string, reason: string | undefined, remark: string) => {
    if (!reason) return ToastComponent.show('请选择拒绝原因!');
    const refuseReason = reason === otherReason ? remark : reason;
    if (!refuseReason) return ToastComponent.show('请输入其他原因备注!');
    await answer(id, refused, refuseReason);
  });

  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.gap}
        empty={false}
        footer={false}
        canRefresh={false}
        header={
          <DeskHouse
            house={houseObj}
            days={saveOrUpdateDay}
            emptyCover="icon_logo"
            onPress={() => open('HRDetails', { role: 3, houseId })}
          />
        }
        pinned={<StatusTabs tabs={tabs} chosen={tab} choose={setTab} accent={accents.errand} />}
      >
        {(viewing) => (
          <Row
            viewing={viewing}
            accept={() => answer(viewing.id, accepted)}
            refuse={() => askWhy(viewing.id)}
          />
        )}
      </PagedList>
      {refusing && stillWaits && (
        <ReasonPickerView
          key={refusing.id}
          title="拒绝预约"
          list={refusing.list}
          cancleReason={() => setRefusing(undefined)}
          sureReason={(reason, remark) => refuse(refusing.id, reason, remark)}
        />
      )}
    </Screen>
  );
}

const endings: Record<number, string> = {
  [viewed]: '带看完毕',
  [cancelled]: '看房已取消',
  [refused]: '服务站拒绝',
};

function stateOf({ reserveStatus: status, reserveTime }: StationViewing) {
  if (status !== accepted) return endings[status];
  const minutes = minutesLeft(parseTime(reserveTime));
  return minutes === undefined ? undefined : `还有${minutes}分钟`;
}

type RowProps = { viewing: StationViewing; accept: () => void; refuse: () => void };

function Row({ viewing, accept, refuse }: RowProps) {
  const { id, userName, reserveTime, reserveComment, reserveStatus: status } = viewing;
  const button = { small: true, color: blue, style: styles.button };
  return (
    <ViewingCard number={id} leaser={userName} time={reserveTime} comment={reserveComment}>
      {status === waiting ? (
        <>
          <PillButton {...button} look="outlined" onPress={refuse}>
            拒绝
          </PillButton>
          <PillButton {...button} look="filled" onPress={accept}>
            带看
          </PillButton>
        </>
      ) : (
        <Text variant="body" color={status === accepted ? blue : 'faint'}>
          {stateOf(viewing)}
        </Text>
      )}
    </ViewingCard>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 56, height: 26, borderRadius: 13 } });
