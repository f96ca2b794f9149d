/*
 * Draws the label-and-value rows of one store's or supplier's group on the order form. `GroupRow`
 * is the common layout, while the message row has a text field instead. Company, freight and
 * message come from helpers in `choices`, which put the buyer's pick before the server's value, so
 * a pick shows without waiting for a new reply.
 */
import { StyleSheet, View } from 'react-native';

import { freightToAgree, type ConfirmGroup } from '@/api/shopping/checkout';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { TextField } from '@/widgets/kit/forms/TextField';
import { Tappable } from '@/widgets/order/OrderCard';
import { activityText, companyOf, freightText, messageOf, type Picked } from './choices';

type RowProps = {
  title: string;
  text: string;
  /** The first row of a store's group. */
  marked?: boolean;
  /** With it the row has an arrow. */
  onPress?: () => void;
};

/**
 * The arrow depends on `onPress` alone, so a caller makes a row plain by leaving the handler
 * undefined.
 */
export function GroupRow({ title, text, marked, onPress }: RowProps) {
  return (
    <Tappable onPress={onPress} style={styles.row}>
      <Text variant="body">{title}</Text>
      {marked && <IconFont name="i" size={scaleSize(12)} color={colors.textFaint} />}
      <Text variant="body" color="faint" numberOfLines={1} style={styles.value}>
        {text}
      </Text>
      {onPress && <IconFont name="right_icon" size={scaleSize(10)} color={colors.textFaint} />}
    </Tappable>
  );
}

type Props = Pick<RowProps, 'marked' | 'onPress'> & { group: ConfirmGroup; picked?: Picked };

export function CompanyRow({ group, picked, ...row }: Props) {
  // Shown when no company matches the choice. A group whose freight is still to be agreed must not
  // read as 包邮 (free shipping), so that marker is passed through as the text.
  const none = group.chooseLogisticsCompany === freightToAgree ? freightToAgree : '包邮';
  return (
    <GroupRow {...row} title="配送方式" text={companyOf(group, picked)?.expressName ?? none} />
  );
}

export const FreightRow = ({ group, picked, ...row }: Props) => (
  <GroupRow {...row} title="运费" text={freightText(group, picked)} />
);

/**
 * The `!!` matters: an empty list would otherwise yield the number 0, which React Native refuses
 * to render outside a `Text`.
 */
export const ActivityRow = ({ group }: Props) =>
  !!group.serviceStationActivitySimpleDtoList?.length && (
    <GroupRow title="活动优惠" text={activityText(group)} />
  );

/**
 * The field holds no text of its own here: each change goes up through `onChange` and comes back
 * in `picked`. The message ends at 50 characters.
 */
export function MessageRow({
  group,
  picked,
  onChange,
}: Props & { onChange: (text: string) => void }) {
  return (
    <View style={[styles.row, styles.last]}>
      <Text variant="body">客户留言</Text>
      <TextField
        text={messageOf(group, picked)}
        placeholder="留言前建议先与商家沟通确认"
        accessibilityLabel="客户留言"
        maxLength={50}
        style={[styles.value, styles.input]}
        onChangeText={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: scaleSize(38) },
  last: { marginBottom: scaleSize(6) },
  value: { flex: 1, minWidth: 0, marginLeft: space.gap, textAlign: 'right' },
  input: { alignSelf: 'stretch', padding: 0, fontSize: type.body, color: colors.text },
});
