/*
 * Draws one staff member as a card that opens their details, with buttons that fit the member's
 * state. The state picks a label and a manage type; a press sends that type to `manage`, while
 * refusing just passes the id to `askToRefuse`. The row keeps no state of its own, so a change
 * shows once the parent hands in a fresh `member`.
 */
import { StyleSheet, View } from 'react-native';

import {
  manageTypes,
  staffStates,
  type ManageType,
  type StaffMember,
} from '@/api/enterprise/companyStaff';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { boxes, Hairline } from '@/widgets/freight/OrderBox';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Avatar } from '@/widgets/post/Avatar';
import { blue } from '../look';

/**
 * Without a `manageType` the button is a mere label, drawn plain and disabled.
 */
type Button = { label: string; manageType?: ManageType };

/**
 * The fallback for a state that `mainButtons` does not list, such as a stopped member.
 */
const enable: Button = { label: '启用', manageType: manageTypes.enable };

const mainButtons: Record<number, Button> = {
  [staffStates.asking]: { label: '同意', manageType: manageTypes.agree },
  [staffStates.accepted]: { label: '停用', manageType: manageTypes.stop },
  [staffStates.refused]: { label: '已拒绝' },
};

type Props = {
  member: StaffMember;
  manage: (id: string, manageType: ManageType) => Promise<unknown>;
  askToRefuse: (id: string) => void;
};

export function StaffRow({ member, manage, askToRefuse }: Props) {
  const { open } = useNav();
  const { id } = member;
  // The lookup and the `===` tests below need a number; a state that came as text would match none
  // of the comparisons.
  const state = Number(member.staffState);
  const { label, manageType } = mainButtons[state] ?? enable;
  // Those still asking and those refused get no ride count.
  const hasRides = state === staffStates.accepted || state === staffStates.stopped;
  // The check also narrows the type, since `manage` does not accept undefined. Its promise is
  // returned, so it settles after the reload and not before.
  const [act] = useSubmit(() => manageType !== undefined && manage(id, manageType));
  // `accessible={false}` keeps the card from being read as one element, which would hide the
  // buttons inside it from a screen reader.
  return (
    <DebouncedTouchable
      accessible={false}
      accessibilityRole="none"
      testID={`staff ${member.userName}`}
      style={boxes.box}
      Click={() => open('StaffDetails', { id })}
    >
      <View style={styles.person}>
        <Avatar uri={member.userAvatarUrl} size={42} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text variant="label" bold numberOfLines={1} style={styles.fill}>
              {member.userName}
            </Text>
            <Text variant="note">{member.createTimeStr}</Text>
          </View>
          <View style={styles.line}>
            <Text variant="small" numberOfLines={1} style={styles.fill}>
              分享人：{member.sharerUserName}
            </Text>
            {hasRides && <Text variant="small">共发货：{member.deliveriesNum}次</Text>}
          </View>
        </View>
      </View>
      <Hairline />
      <View style={styles.buttons}>
        {state === staffStates.asking && (
          <PillButton onPress={() => askToRefuse(id)}>拒绝</PillButton>
        )}
        <PillButton
          look={manageType === undefined ? 'plain' : 'filled'}
          color={blue}
          disabled={manageType === undefined}
          onPress={act}
        >
          {label}
        </PillButton>
      </View>
    </DebouncedTouchable>
  );
}

/**
 * `fill` gives the name and the sharer the width that the date and the ride count leave over, so
 * long ones are cut at one line.
 */
const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingVertical: space.edge,
  },
  facts: { flex: 1, gap: scaleSize(5) },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: space.gap,
    paddingVertical: scaleSize(9),
  },
});
