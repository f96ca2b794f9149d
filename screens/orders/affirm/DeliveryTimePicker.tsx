/*
 * Shows a bottom dialog in which the customer picks home delivery or store pick-up and turns
 * wheels to a date and time. `offerBookings` yields the columns together with the selection, and
 * each turn of a wheel replaces both. The mode is a separate state that starts unset. Confirming
 * settles the wheels, dismisses the dialog and then hands labels and mode to `onPickerConfirm`.
 * The selection is also kept at module level, so a sheet mounted later starts from it.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { BaseDialog, useDismiss, type DialogProps } from '@/widgets/kit/dialogs/BaseDialog';
import {
  offerBookings,
  selectionOf,
  type DateSelection,
} from '@/widgets/kit/pickers/datePickerRules';
import { PickerFrame } from '@/widgets/kit/pickers/PickerSheet';
import { PickerWheels } from '@/widgets/kit/pickers/wheel/PickerWheels';
import type { WheelHandle } from '@/widgets/kit/pickers/wheel/WheelView';

/** By `serviceStationDistributionMode`. */
export const handOverNames = ['送货时间', '门店自提'] as const;

type Props = { onPickerConfirm: (labels: DateSelection, mode: 0 | 1) => void };

/** How and when a station's goods reach the customer. */
export function DeliveryTimePicker({ ref, onPickerConfirm }: DialogProps & Props) {
  // `Sheet` is a component of its own so that its `useDismiss` call happens below `BaseDialog`.
  return (
    <BaseDialog ref={ref} position="bottom">
      <Sheet onPickerConfirm={onPickerConfirm} />
    </BaseDialog>
  );
}

/** Where the wheels last stood, for the whole run of the app. */
const remembered: { selection?: DateSelection } = {};

function Sheet({ onPickerConfirm }: Props) {
  const [mode, setMode] = useState<0 | 1>();
  // A remembered selection goes through `offerBookings` with the present time too, instead of
  // being shown as it was stored.
  const [offer, setOffer] = useState(() =>
    offerBookings(remembered.selection ?? selectionOf(now()), now()),
  );
  // Runs after the first render as well, so the selection that `offerBookings` returned replaces
  // the one it was given.
  useEffect(() => {
    remembered.selection = offer.selection;
  }, [offer]);
  const columns = offer.columns.map((column, part) => ({
    ...column,
    // Works on the held offer, not on the one of this render, so two wheels that report before a
    // new render both count. If the column is gone meanwhile, the selection stays.
    onSelect: (index: number) =>
      setOffer((held) => offerBookings(held.columns[part]?.select(index) ?? held.selection, now())),
  }));
  const wheels = useRef<WheelHandle>(null);
  const dismiss = useDismiss();
  // Mode 0 is a real answer (送货时间), so the test is against undefined; a plain truth test would
  // swallow it.
  const answer = useNewest(() => mode !== undefined && onPickerConfirm(offer.selection, mode));
  const confirm = () => {
    // Comes before the dismissal, so that a selection changed by settling can still reach `offer`
    // before `answer` runs.
    wheels.current?.settle();
    void dismiss().then(answer);
  };
  // No mode is preset, and the button stays disabled until one is pressed. The wheels are five
  // rows of 44 high.
  return (
    <PickerFrame style={styles.sheet}>
      <Text variant="large" bold center style={styles.title}>
        配送方式
      </Text>
      <View role="radiogroup" style={styles.options}>
        {([1, 0] as const).map((each) => (
          <Pressable
            key={each}
            role="radio"
            aria-checked={each === mode}
            style={[styles.option, each === mode && styles.chosen]}
            onPress={() => setMode(each)}
          >
            <Text variant="body" color={each === mode ? 'white' : 'faint'}>
              {handOverNames[each]}
            </Text>
          </Pressable>
        ))}
      </View>
      <PickerWheels
        ref={wheels}
        columns={columns}
        height={5 * 44}
        itemHeight={44}
        itemFontSize={type.title}
        itemTextColor={colors.textFaint}
        itemSelectedColor={colors.price}
      />
      <WideButton shape="square" disabled={mode === undefined} onPress={confirm}>
        确定
      </WideButton>
    </PickerFrame>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  title: { paddingVertical: scaleSize(14) },
  options: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scaleSize(20),
    marginBottom: space.gap,
  },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(110),
    height: scaleSize(32),
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: colors.price },
});
