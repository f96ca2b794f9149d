/*
 * Draws one house for the collection, booking and viewing lists: an optional row with time and
 * status, the house summary, then a row of buttons. It decides nothing about what may be done. The
 * list passes the buttons in, and a press hands the button's action back through onButton,
 * untouched.
 */
import { StyleSheet, View } from 'react-native';

import type { ListedHouse } from '@/api/renting/houses';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { leaserTags, timeText } from '../house/houseFacts';
import { HouseSummary } from '../house/HouseSummary';
import type { CardButton, CardStatus } from './cardRules';

/**
 * Action is whatever the list wants back: a name such as 'cancel' for bookings, a function to run
 * for the collection.
 */
type Props<Action> = {
  /**
   * The two extra fields are optional because not every list has them: reserveTime fills the time
   * row, isInvalid decides the stamp.
   */
  itemObj: ListedHouse & { reserveTime?: number; isInvalid?: number };
  /**
   * Passed on to leaserTags, which works out the house's tags with it.
   */
  saveOrUpdateDay: number;
  /** Of the time above the house; without it there is none. */
  name?: '预约时间' | '预定时间';
  /**
   * Sits inside the time row, so without a name it is not shown.
   */
  status?: CardStatus;
  /** An invalid house is stamped. */
  showImg?: boolean;
  /**
   * Labels double as React keys and must differ within one card.
   */
  buttons: readonly CardButton<Action>[];
  /**
   * The result is ignored, so a handler that returns a promise is not awaited.
   */
  onButton: (action: Action) => unknown;
  /**
   * For a press on the house summary; the buttons go through onButton instead.
   */
  onPress: () => void;
};

/** A house that the leaser has collected, booked or wants to view, with what can be done about it. */
export function LeaserHouseCard<Action>(props: Props<Action>) {
  const {
    itemObj: house,
    saveOrUpdateDay,
    name,
    status,
    showImg,
    buttons,
    onButton,
    onPress,
  } = props;
  return (
    <View testID={`house-${house.houseId}`} style={styles.card}>
      {name && (
        <View style={styles.time}>
          <Text variant="small">
            {name}：{timeText(house.reserveTime)}
          </Text>
          {status && (
            <Text variant="small" color={status.red ? 'price' : accents.renting.main}>
              {status.text}
            </Text>
          )}
        </View>
      )}
      <HouseSummary
        house={house}
        tags={leaserTags(house, saveOrUpdateDay)}
        emptyCover="home_ad"
        expired={showImg && house.isInvalid === 1}
        onPress={onPress}
      />
      <View style={styles.buttons}>
        {buttons.map(({ label, action, green }) => (
          <PillButton
            key={label}
            small
            look={green ? 'filled' : 'plain'}
            color={accents.renting.main}
            style={styles.button}
            onPress={() => onButton(action)}
          >
            {label}
          </PillButton>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.surface },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(38),
    marginHorizontal: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.edge,
  },
  button: { minWidth: scaleSize(80) },
});
