/*
 * Fills the hall's side drawer with the rating, the work switch and a menu that depends on the
 * source. The menu is data: the drawer reports a press as an index, and `choose` finds the entry
 * in the same array, hides the drawer and runs the entry's action. The working state and its
 * toggle belong to the hall and come in as props, so drawer and hall can't disagree; the count of
 * today's orders is the one thing kept here.
 */
import { useEffect, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProviderSummary } from '@/api/delivery/delivery';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ToggleSwitch } from '@/widgets/kit/forms/ToggleSwitch';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { StarRatingView } from '@/widgets/product/StarRatingView';
import type { ProviderSource } from '../params';
import { sides } from '../sides';

/**
 * An entry without `choose` is a figure and not a link: it is drawn with today's income as its
 * value, and pressing it does nothing.
 */
type Entry = { name: string; icon: IconName; choose?: (nav: Nav) => unknown };

/**
 * The settings are fetched before the page opens, since the page takes them as its params. If the
 * call fails, the driver stays in the hall with the drawer already closed.
 */
async function openReceivingSettings(nav: Nav) {
  const reply = await HttpClient.get('driver/driverWorkingSettingInit', {});
  if (reply.state === 200) nav.open('ReceivingOrderSetPage', { data: reply.data });
}

const statement = (source: ProviderSource): Entry => ({
  name: '统计报表',
  icon: 'icon_tongji',
  choose: (nav) => nav.open('StatementPage', { source }),
});

const history = (source: ProviderSource): Entry => ({
  name: '历史订单',
  icon: 'icon_dingdan1',
  choose: (nav) => nav.open('HistoryOrdersPage', { source }),
});

/**
 * Presses are resolved by position in these arrays, so what is drawn must keep their order and
 * length. Filtering entries at render time alone would make a press run the wrong action.
 */
const menus: Record<ProviderSource, Entry[]> = {
  f_d: [
    { name: '接单设置', icon: 'icon_position', choose: openReceivingSettings },
    statement('f_d'),
    { name: '车辆管理', icon: 'icon_car', choose: (nav) => nav.open('VehicleManagePage') },
    history('f_d'),
    {
      name: '收款码',
      icon: 'erweima1',
      choose: (nav) => nav.open('GatheringCodePage'),
    },
  ],
  e_d: [{ name: '今日收入', icon: 'icon_shoufei' }, statement('e_d'), history('e_d')],
};

type Props = {
  /**
   * Created by the hall, which shows the drawer through it; this component passes it on and uses
   * it to hide the drawer.
   */
  ref: RefObject<DrawerHandle | null>;
  source: ProviderSource;
  summary: ProviderSummary;
  working: boolean;
  toggleWork: () => void;
};

/** Its figures are those of the hall's opening. */
export function HallDrawer({ ref, source, summary, working, toggleWork }: Props) {
  const nav = useNav();
  // Reads 0 until the reply comes, and stays 0 if the call fails or brings no amount.
  const [todayOrders, setTodayOrders] = useState(0);
  useEffect(() => {
    // The figures are drawn for `f_d` alone, so the other source is spared the request.
    if (source !== 'f_d') return;
    void HttpClient.get('order/status/someDayDriverCompleteDeliveryOrderNum', {}).then(
      (reply) => reply.state === 200 && setTodayOrders(reply.data.todayAmount ?? 0),
    );
  }, [source]);

  // Takes a number or a numeric string and always shows two decimals: 12.5 becomes 12.50, and a
  // missing income 0.00.
  const income = Number(summary.todayIncoming ?? 0).toFixed(2);

  function choose(index: number) {
    const run = menus[source][index]?.choose;
    // Leaves before hiding, so a press on the income line keeps the drawer open.
    if (!run) return;
    ref.current?.hide();
    run(nav);
  }

  return (
    <PopRightView
      ref={ref}
      userInfo={summary}
      listData={menus[source].map((entry) =>
        entry.choose ? entry : { ...entry, value: `￥${income}` },
      )}
      onClickListNav={choose}
    >
      <View style={styles.top}>
        <View style={styles.stars}>
          <StarRatingView startLevel={summary.startLevel} />
        </View>
        {source === 'f_d' && (
          <View style={styles.figures}>
            <Figure icon="icon_shoufei" value={income} caption="今日收入" />
            <Figure icon="icon_time" value={`${summary.onlineTime ?? 0}h`} caption="在线时长" />
            <Figure icon="icon_dingdan1" value={String(todayOrders)} caption="今日订单" />
          </View>
        )}
        <View style={styles.work}>
          <IconFont name="icon_shezhi" size={scaleSize(18)} color={colors.textFaint} />
          <Text variant="body" style={styles.workLabel}>
            开工设置
          </Text>
          <ToggleSwitch
            accessibilityLabel="开工设置"
            color={sides[source].color}
            value={working}
            onValueChange={toggleWork}
          />
        </View>
      </View>
    </PopRightView>
  );
}

/**
 * Takes its value as finished text, because money, hours and counts are each formatted differently
 * by the caller.
 */
function Figure({ icon, value, caption }: { icon: IconName; value: string; caption: string }) {
  return (
    <View style={styles.figure}>
      <IconFont name={icon} size={scaleSize(18)} color={colors.link} />
      <Text variant="label" bold>
        {value}
      </Text>
      <Text variant="note">{caption}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Moves up into the room that the drawer leaves under the name.
  top: {
    alignSelf: 'stretch',
    gap: scaleSize(24),
    margin: 16,
    marginTop: -scaleSize(44),
    marginBottom: scaleSize(24),
  },
  stars: { alignItems: 'center' },
  figures: {
    flexDirection: 'row',
    paddingVertical: scaleSize(14),
    borderRadius: 8,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 8px rgba(0,0,0,0.1)',
  },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  work: { flexDirection: 'row', alignItems: 'center' },
  workLabel: { flex: 1, marginLeft: scaleSize(7) },
});
