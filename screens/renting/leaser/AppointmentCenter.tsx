/*
 * Lists the leaser's viewings and carries out the buttons on each card. `act` is the hub: some
 * actions run at once, while moving, judging and deleting first park the viewing in `asked` and
 * wait for a picker, a sheet or a dialog. When the server agrees, the loaded rows are changed or
 * dropped in place, so the list needs no reload. On another reply the rows stay as they are.
 */
import { useRef, useState } from 'react';

import type { LeaserViewing } from '@/api/renting/houses';
import { parseTime } from '@/core/format/dates';
import { accents, space } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { DatePicker2 } from '@/widgets/kit/pickers/DatePicker';
import { dateText } from '@/widgets/kit/pickers/datePickerRules';
import { useHouseList } from '../house/useHouseList';
import { viewingButtons, viewingStatus, type ViewingAction } from './cardRules';
import { LeaserHouseCard } from './LeaserHouseCard';
import { dial, goBrowsing } from './lists';
import { VerdictSheet } from './VerdictSheet';

const empty = { img: 'img_no_attention', content: '暂无预约' } as const;
const green = accents.renting.main;

const openDetails = (nav: Nav, { id: reserveId, houseId }: LeaserViewing) =>
  nav.open('HouseDetails', { role: 2, reserveId, houseId, title: '预约详情', source: 'appoint' });

/** All of the leaser's viewings. */
export default function AppointmentCenter() {
  const nav = useNav();
  const { list, days } = useHouseList({
    endLineFrom: 3,
    load: (page) => HttpClient.get('houseLeaser/getHouseLeaserReserveInfo', page),
    rows: (data) => data.houseLeaserReserveVos,
    // Replaces the default key of `useHouseList`, the house's id, because a row here is a viewing
    // and is later found by its own id.
    keyOf: ({ id }: LeaserViewing) => id,
  });
  // Holds the viewing under the name of the action that waits for an answer. `act` replaces the
  // whole record, so asking for one thing forgets the one before.
  const [asked, setAsked] = useState<Partial<Record<ViewingAction, LeaserViewing>>>({});
  const picker = useRef<DialogHandle>(null);

  // Called only after a reply of 200, for cancelling and deleting alike.
  const drop = (id: string, toast: string) => {
    ToastComponent.show(toast);
    list.drop((row) => row.id === id);
  };
  // The server is told the house, but the row is dropped by the viewing's id.
  const cancel = async ({ id, houseId }: LeaserViewing) => {
    const reply = await HttpClient.post('houseLeaser/cancelLeaserReserveHouse', { houseId });
    if (reply.state === 200) drop(id, '取消成功');
  };
  const remove = async ({ id }: LeaserViewing) => {
    const reply = await HttpClient.post('houseLeaser/deleteHouseReserveInfo/:id', { id });
    if (reply.state === 200) drop(id, '删除成功');
    // The dialog closes on a refusal too.
    return true;
  };
  // The time travels to the server as text, while the rows hold what `parseTime` makes of it;
  // without that step the changed row would differ in kind from the loaded ones.
  const move = async ({ id, houseId, serviceId }: LeaserViewing, reserveTime: string) => {
    const reply = await HttpClient.post('houseLeaser/updateLeaserReserveTime', {
      houseId,
      reserveTime,
      serviceId,
    });
    if (reply.state !== 200) return;
    ToastComponent.show('更改成功');
    list.change((rows) =>
      rows.map((row) => (row.id === id ? { ...row, reserveTime: parseTime(reserveTime) } : row)),
    );
  };
  // The first three actions return before `setAsked`, so they leave no viewing waiting. The sheet
  // and the dialog appear through state alone; the picker must also be shown through its ref.
  const act = (viewing: LeaserViewing, action: ViewingAction) => {
    if (action === 'cancel') return cancel(viewing);
    if (action === 'call') return dial(viewing.contactPhone);
    if (action === 'again') return nav.open('AppointmentHouse', { houseId: viewing.houseId });
    setAsked({ [action]: viewing });
    if (action === 'move') void picker.current?.show();
  };

  // Renamed because `move` is already the function above and `delete` is a reserved word. The
  // picker stays mounted even when nothing is being moved, so its confirm checks `moving` before
  // it sends.
  const { move: moving, judge: judging, delete: deleting } = asked;
  return (
    <Screen>
      <PagedList list={list} gap={space.gap} empty={{ ...empty, ...goBrowsing(nav) }}>
        {(viewing) => (
          <LeaserHouseCard
            itemObj={viewing}
            saveOrUpdateDay={days}
            name="预约时间"
            status={viewingStatus(viewing)}
            buttons={viewingButtons(viewing)}
            onButton={(action) => act(viewing, action)}
            onPress={() => openDetails(nav, viewing)}
          />
        )}
      </PagedList>
      <DatePicker2
        ref={picker}
        accent={green}
        onPickerConfirm={(selection) => moving && void move(moving, dateText(selection))}
      />
      <VerdictSheet
        viewing={judging}
        onClose={() => setAsked((held) => ({ ...held, judge: undefined }))}
      />
      {deleting && (
        <ConfirmDialog
          title="删除记录"
          content="删除将无法恢复"
          btnColor={green}
          closesAround
          action={() => remove(deleting)}
          onClose={() => setAsked({})}
        />
      )}
    </Screen>
  );
}
