/*
 * Lists the guarantees of a product as short ticked names in a card, and with their explanations
 * in a sheet from below. Both views are drawn from the same list; a tap on the card sets the flag
 * that mounts the sheet, and closing it clears the flag.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CustomerGoods } from '@/api/shopping/product';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { InfoCard } from './DetailInfoRow';

/**
 * The list itself is required here, so a caller has to deal with a product that has none; an empty
 * list is fine.
 */
type Props = { guarantees: NonNullable<CustomerGoods['serviceGuaranteeDetailSimpleDtoList']> };

/** What the seller promises, in short; a tap tells it in full. */
export function Guarantees({ guarantees }: Props) {
  // Has to stand before the early return below, since React needs the same hooks in the same order
  // at each drawing. That return keeps an empty list from leaving a blank card on the page.
  const [open, setOpen] = useState(false);
  if (guarantees.length === 0) return null;
  // The names serve as keys in both lists, so two guarantees of one product must not share a name.
  return (
    <InfoCard>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="服务保障"
        activeOpacity={0.7}
        style={styles.strip}
        onPress={() => setOpen(true)}
      >
        {guarantees.map(({ serviceGuaranteeName }) => (
          <View key={serviceGuaranteeName} style={styles.promise}>
            <IconFont name="xuanze" size={scaleSize(11)} color={colors.price} />
            <Text style={styles.name}>{serviceGuaranteeName}</Text>
          </View>
        ))}
      </TouchableOpacity>
      {open && (
        <BottomSheet title="服务保障" onClose={() => setOpen(false)}>
          <ScrollView style={styles.list}>
            {guarantees.map(({ serviceGuaranteeName, promptInformation }) => (
              <View key={serviceGuaranteeName} style={styles.full}>
                <Text style={styles.title}>{serviceGuaranteeName}</Text>
                <Text style={styles.text}>{promptInformation}</Text>
              </View>
            ))}
          </ScrollView>
        </BottomSheet>
      )}
    </InfoCard>
  );
}

/**
 * The names wrap onto further lines when they do not fit, 14 apart sideways and 6 apart downwards.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 6, padding: 12 },
  promise: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { fontSize: type.note, color: colors.textSoft },
  list: { minHeight: scaleSize(200), paddingHorizontal: 16 },
  full: { paddingVertical: 10 },
  title: { fontSize: type.label, fontWeight: 'bold', color: colors.text },
  text: {
    marginTop: 4,
    fontSize: type.body,
    lineHeight: scaleSize(19),
    color: colors.textFaint,
  },
});
