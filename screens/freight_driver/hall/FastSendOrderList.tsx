/*
 * Runs the work hall of a driver or rider: three tabs of orders, the switch between work and rest,
 * and the steps that move an order on. A list is loaded once a position is known and either work
 * is on or a tab of orders in hand is open; its queries and the steps carry the position kept by
 * `useHallPosition`. Steps share one submit, which after success either shows the tab where the
 * order now belongs or reloads the present one.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import type { ListedOrder } from '@/widgets/freight/cardRules';
import { FastSendOrderCard } from '@/widgets/freight/FastSendOrderCard';
import { useCancelOrder } from '@/widgets/freight/useCancelOrder';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { TitleTabBar } from '@/widgets/kit/menus/TitleTabBar';
import type { DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { takeStep, type StepName } from '../providerSteps';
import { loadOrders, orderPaging, sides } from '../sides';
import { useStepPause } from '../useStepPause';
import { HallDrawer } from './HallDrawer';
import { useHallPosition } from './useHallPosition';
import { useWorkSwitch } from './useWorkSwitch';

/**
 * The names do more than label tabs: the chosen one is the list's query, and `toFetch` and
 * `underWay` are also keys of the side's `statuses`, so renaming one reaches beyond this table.
 */
const tabs = [
  { name: 'offered', title: '新任务' },
  { name: 'toFetch', title: '待取货' },
  { name: 'underWay', title: '配送中' },
] as const;

type Tab = (typeof tabs)[number]['name'];

/** Where a driver or rider goes to work, grabs orders and follows those in hand. */
export default function FastSendOrderList({ params, back }: ScreenProps<'FastSendOrderList'>) {
  const { open } = useNav();
  const { source, data: summary } = params;
  const side = sides[source];
  const drawer = useRef<DrawerHandle>(null);
  const [tab, setTab] = useState<Tab>('offered');
  const { working, toggle } = useWorkSwitch(source, summary);

  // Off work nothing is offered, but the orders in hand are listed; only at work is the way reported.
  const inHand = tab !== 'offered';
  const showsList = working || inHand;
  const { located, current, latest } = useHallPosition(source, {
    reports: working && inHand,
    // `list` is declared further down. That works because this callback runs after a report has
    // been answered, when the render has long passed that line.
    onReported: () => void list.reload(),
    giveUp: back,
  });
  // Before the first position nothing is requested, even though the list area may already be on
  // screen.
  const listing = located && showsList;
  const list = usePagedList({
    ...orderPaging,
    query: tab,
    enabled: listing,
    // `current()` is read at the time of each load, so a page is asked for with the position known
    // then and not with one caught by an earlier render. New tasks are asked for without statuses.
    load: (page) =>
      loadOrders(source, page, {
        statuses: inHand ? side.statuses[tab] : undefined,
        fix: current(),
      }),
  });
  // Does nothing while the list is off, so callers needn't check for that themselves.
  const refresh = useNewest(() => {
    if (listing) void list.start();
  });
  // Others grab orders meanwhile.
  useReturned(() => listing && list.reread());
  // Choosing the tab that is already open starts its list again; choosing another changes the
  // query.
  const show = useNewest((next: Tab) => (next === tab ? refresh() : setTab(next)));

  const [toggleWork] = useSubmit(async () => {
    // `working` still has the value from before the switch, so `!working` means that work has just
    // begun. Going off work asks for no list.
    if ((await toggle()) && !working) refresh();
  });

  const [stepped, pause] = useStepPause();
  const [step] = useSubmit(async (name: StepName, { orderNum }: ListedOrder, thenShow?: Tab) => {
    // Grabbing is the one step marked as signed; `side.grab` differs by side, hence the comparison
    // with it and not with a fixed name.
    const signed = name === side.grab;
    // A step that did not go through leaves the tab, the list and the pause as they were.
    if (!(await takeStep(name, orderNum, { fix: current(), signed }))) return;
    // The card whose number equals `stepped` is drawn as paused, so this goes before the list
    // changes.
    pause(orderNum);
    if (thenShow) show(thenShow);
    else await list.reload();
  });

  const { askToCancel, cancelDialog } = useCancelOrder(source, {
    toast: true,
    onCancelled: list.reload,
  });

  // A grabbed order is followed to `toFetch` and a picked-up one to `underWay`. A delivered order
  // has no further tab here, so the present list is reloaded and the driver stays where he is.
  const actions = {
    grab: (order: ListedOrder) => step(side.grab, order, 'toFetch'),
    pickUp: (order: ListedOrder) => step('pickUp', order, 'underWay'),
    deliver: (order: ListedOrder) => step('deliver', order),
    cancel: ({ orderNum }: ListedOrder) => askToCancel(orderNum),
    bargain: ({ orderNum }: ListedOrder) =>
      open('BargainPage', { orderNum, userRole: deliveryRoles.provider }),
    // The status goes through `Number` before the comparison, so a numeric string matches too. An
    // arrived order opens the settlement page for `f_d` and nothing for the other source; other
    // orders open the side's own page with the latest fix, which may be newer than the one the
    // server has.
    details({ orderNum, orderStatus }: ListedOrder) {
      if (Number(orderStatus) !== FastSendOrderStatus.arrived) {
        open(side.orderRoute, { orderNum, orderStatus, location: latest() });
      } else if (source === 'f_d') open('OrderCloseAccountPage', { orderNum });
    },
  };

  const bar = (
    <ScreenBar
      back={back}
      right={
        <Pressable
          role="button"
          aria-label="个人中心"
          hitSlop={12}
          onPress={() => summary.userNickName && drawer.current?.show()}
        >
          <IconFont name="icon_geren" size={scaleSize(20)} />
        </Pressable>
      }
    >
      <TitleTabBar
        datas={tabs.map(({ name, title }) => ({ title, select: name === tab }))}
        subjectColor={side.color}
        titleStyle={styles.tab}
        listViewStyle={styles.tabs}
        changeSelect={(_tabs, index) => show(tabs[index]!.name)}
      />
    </ScreenBar>
  );

  return (
    <Screen bar={bar}>
      {showsList ? (
        <PagedList
          list={list}
          gap={space.gap}
          edge={space.edge}
          firstRows={5}
          empty={{ img: 'img_no_order', content: '暂无任务...' }}
        >
          {(order) => (
            <FastSendOrderCard
              item={order}
              source={source}
              actions={actions}
              paused={order.orderNum === stepped}
            />
          )}
        </PagedList>
      ) : (
        <OffWork color={side.color} start={toggleWork} />
      )}
      {cancelDialog}
      <HallDrawer
        ref={drawer}
        source={source}
        summary={summary}
        working={working}
        toggleWork={toggleWork}
      />
    </Screen>
  );
}

/**
 * Shown in place of the new tasks while off work. Both gradient ends get the same colour, which
 * makes the button plain.
 */
function OffWork({ color, start }: { color: string; start: () => void }) {
  return (
    <View style={styles.offWork}>
      <Image source={pictures.img_tuisong} resizeMode="contain" style={styles.picture} />
      <Text variant="body" color="faint">
        开启订单推送，个人中心可调整工作状态
      </Text>
      <GradientButton gradientColor1={color} gradientColor2={color} click={start}>
        立即开启
      </GradientButton>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { fontSize: type.header },
  tabs: { width: SCREEN_WIDTH - scaleSize(140) },
  offWork: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
    paddingBottom: scaleSize(80),
    backgroundColor: colors.surface,
  },
  picture: { width: scaleSize(220), height: scaleSize(180) },
});
