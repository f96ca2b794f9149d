import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Rung } from '@/api/renting/houseSeeking';
import { digitsInput } from '@/core/input/inputRules';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { TextField } from '@/widgets/kit/forms/TextField';
import { ChoiceRow } from './ChoiceRow';
import { rentOf, rentText, type Rent } from './filters';

export const typedRentHeight = scaleSize(60);

type Props = { rungs: readonly Rung[]; chosenId?: string; choose: (rent: Rent) => void };

/** The server's rent bands, and a range of one's own. */
export function RentPanel({ rungs, chosenId, choose }: Props) {
  const [lower, setLower] = useState('');
  const [upper, setUpper] = useState('');
  const field = {
    keyboardType: 'number-pad',
    rule: digitsInput,
    maxLength: 6,
    style: styles.field,
  } as const;
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        {rungs.map(rentOf).map((rent) => (
          <ChoiceRow key={rent.id} chosen={rent.id === chosenId} onPress={() => choose(rent)}>
            {rentText(rent)}
          </ChoiceRow>
        ))}
      </ScrollView>
      <View style={styles.typed}>
        <Text variant="label" color="soft">
          其他
        </Text>
        <TextField {...field} placeholder="最低价格" text={lower} onChangeText={setLower} />
        <View style={styles.dash} />
        <TextField {...field} placeholder="最高价格" text={upper} onChangeText={setUpper} />
        <PillButton
          look="filled"
          color={accents.renting.main}
          onPress={() => choose({ id: '', lower, upper })}
        >
          确定
        </PillButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  typed: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: typedRentHeight,
    paddingLeft: scaleSize(20),
    paddingRight: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(30),
    padding: 0,
    borderRadius: 4,
    backgroundColor: colors.page,
    fontSize: type.body,
    color: colors.text,
    textAlign: 'center',
  },
  dash: { width: 8, height: 1, backgroundColor: colors.textFaint },
});
