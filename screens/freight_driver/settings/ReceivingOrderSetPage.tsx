/*
 * Edits a driver's order range and the two kinds of order he accepts, then saves them in one
 * request. The current settings arrive as route parameters and seed local state, so nothing is
 * sent until the button at the foot is pressed. The range is picked in a wheel sheet, the kinds by
 * switches.
 */
import { useState } from 'react';

import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToggleSwitch } from '@/widgets/kit/forms/ToggleSwitch';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useWheel } from '../forms/useWheel';
import { SettingCard } from './SettingCard';

/**
 * The wheel works with string entries, so 5 becomes { id: '5', codeValue: '5' }, and the id is
 * turned back into a number below.
 */
const entryOf = (km: number) => ({ id: String(km), codeValue: String(km) });

/** How far a driver goes for an order, and which kinds he is offered. */
export default function ReceivingOrderSetPage({
  params: { data },
  back,
}: ScreenProps<'ReceivingOrderSetPage'>) {
  const range = useWheel({
    title: '接单范围',
    entries: data.allDriverReceivingRange.map(entryOf),
    kept: entryOf(data.receivingRange),
    buttonBar: true,
  });
  // Until something is chosen in the wheel, the stored range is shown and would be sent.
  const receivingRange = Number(range.chosen?.id ?? data.receivingRange);
  const [receiveInstantSheet, setInstant] = useState(data.receiveInstantSheet);
  const [receiveBookingSheet, setBooking] = useState(data.receiveBookingSheet);

  // Any state other than 200 leaves the page open with the edits kept; success shows the toast and
  // goes back.
  const [jumpToSubmit, busy] = useSubmit(async () => {
    const reply = await HttpClient.post('driver/saveOrUpdateDriverWorkingSetting', {
      receiveInstantSheet,
      receiveBookingSheet,
      id: data.id ?? '',
      receivingRange,
    });
    if (reply.state !== 200) return;
    ToastComponent.show('设置成功');
    back();
  });

  // The wheel's sheet is placed beside Screen, not inside it, so it is not part of the page's
  // content.
  return (
    <>
      <Screen
        foot={
          <FootButton color={accents.freight.main} onPress={jumpToSubmit} busy={busy}>
            保存设置
          </FootButton>
        }
      >
        <SettingCard name="接单范围" onPress={range.show}>
          <Text variant="label" color="faint">
            <Text color="link">{receivingRange}</Text>km
          </Text>
        </SettingCard>
        <OrderKind name="即时单" value={receiveInstantSheet} onChange={setInstant} />
        <OrderKind name="预约单" value={receiveBookingSheet} onChange={setBooking} />
      </Screen>
      {range.sheet}
    </>
  );
}

type KindProps = { name: string; value: number; onChange: (value: number) => void };

/**
 * The setting is a number while the switch needs a boolean. Any value but 0 shows as on, and a
 * change reports 1 or 0, so an untouched setting keeps its original number.
 */
const OrderKind = ({ name, value, onChange }: KindProps) => (
  <SettingCard name={name}>
    <ToggleSwitch
      accessibilityLabel={name}
      color={accents.freight.main}
      value={value !== 0}
      onValueChange={(on) => onChange(Number(on))}
    />
  </SettingCard>
);
