/*
 * Lists the station's members, leads to the page that adds one, and deletes one after a
 * confirmation. A row's action goes through `askToDelete`, which either refuses or puts the member
 * into `leaving`; that state brings up the dialog, whose confirm button runs `remove`. The rows
 * and the empty view both come from the loaded staff data, so replacing that data is enough to
 * redraw the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StationStaffMember } from '@/api/station/stationAdmin';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { closeSwipeRow } from '@/widgets/kit/lists/openSwipeRow';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/**
 * `Number` accepts the role as a number or as text, so 0 and "0" both mean the keeper. An
 * undefined role becomes NaN, which equals nothing, and counts as a clerk.
 */
const isKeeper = ({ role }: StationStaffMember) => Number(role) === 0;

export default function StaffHomePage() {
  const { open } = useNav();
  const staff = useLoaded(() => HttpClient.get('station/getServiceStationUser', {}));
  // Also empty while there is no data, so the code below can map and filter without checking for
  // it.
  const members = staff.data?.stationExpressUserInfoDto ?? [];
  // The member whose deletion is being confirmed; undefined means that no dialog is open.
  const [leaving, setLeaving] = useState<StationStaffMember>();
  useHeaderActions({ switchLeft: () => open('OperationLogPage') });

  const askToDelete = (member: StationStaffMember) => {
    // The keeper's row is dimmed but still has its action, so this check is what stops the
    // deletion, before any dialog or request.
    if (isKeeper(member)) ToastComponent.show('不能删除店长');
    else setLeaving(member);
  };

  // The result tells the dialog how it went: after false it stays open, so the user can confirm
  // again without swiping once more.
  const remove = async ({ userId }: StationStaffMember) => {
    const reply = await HttpClient.post('station/deleteStationUser', { stationUserId: userId });
    if (reply.state !== 200) return false;
    ToastComponent.show(reply.message);
    // The row is taken out at once, so the deleted member doesn't linger while the list loads.
    // With a keeper and one clerk, deleting the clerk leaves a list of one.
    staff.setData({ stationExpressUserInfoDto: members.filter((each) => each.userId !== userId) });
    // Comes after `setData`, so the server's list has the last word. It isn't awaited, so a slow
    // reload doesn't hold the dialog open.
    void staff.reload();
    return true;
  };

  return (
    <Screen
      scroll
      loaded={staff}
      onRefresh={staff.reload}
      style={styles.list}
      foot={
        <FootButton color={accents.station.main} onPress={() => open('AddStaffPage')}>
          添加新员工
        </FootButton>
      }
    >
      {members.map((member) => (
        <SwipeRow
          key={member.userId}
          round
          dimmed={isKeeper(member)}
          onAction={() => askToDelete(member)}
        >
          <MemberRow member={member} />
        </SwipeRow>
      ))}
      {members.length === 0 && <EmptyStateView content="暂无员工" />}
      {leaving && (
        <ConfirmDialog
          title="删除员工"
          content={`确定删除此${leaving.contactUser}员工吗？`}
          btnColor={accents.station.main}
          closesAround
          action={() => remove(leaving)}
          onClose={() => {
            // Clearing `leaving` removes the dialog only. The swiped row isn't governed by that
            // state, so it is closed by a call of its own.
            setLeaving(undefined);
            closeSwipeRow();
          }}
        />
      )}
    </Screen>
  );
}

const MemberRow = ({ member }: { member: StationStaffMember }) => (
  <View style={styles.row}>
    <View style={styles.who}>
      <View style={styles.name}>
        <Text variant="title" bold numberOfLines={1} style={styles.shrinks}>
          {member.contactUser}
        </Text>
        <View style={styles.pill}>
          <Text variant="tiny" color="white">
            {isKeeper(member) ? '店长' : '店员'}
          </Text>
        </View>
      </View>
      <Text variant="small" color="faint">
        {member.contactPhone}
      </Text>
    </View>
    <Text variant="small">已启用</Text>
  </View>
);

/**
 * In the name line only the text may shrink. A long name is cut to one line, and the pill with the
 * role keeps its full width beside it.
 */
const styles = StyleSheet.create({
  list: { gap: hairline, paddingTop: space.gap },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(68),
    paddingHorizontal: space.edge,
    backgroundColor: colors.surface,
  },
  who: { flex: 1, gap: 6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinks: { flexShrink: 1 },
  pill: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 9,
    backgroundColor: accents.station.main,
  },
});
