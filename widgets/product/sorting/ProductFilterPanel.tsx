/*
 * Draws the choices by which a product list is narrowed, and reports a whole new filter through
 * onChange. Chips are controlled by the filter passed in, while the text fields keep their words
 * in local state, so typing alone reports nothing. Any choice merges both, so pending text travels
 * with the next tap. The two buttons report one last time and then close. The source decides which
 * sections appear, in which order and in which look.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { digitsInput, moneyInput } from '@/core/input/inputRules';
import { toggled } from '@/core/input/toggled';
import { hairline, scaleSize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { TextField, type TextFieldProps } from '@/widgets/kit/forms/TextField';
import { noFilter, type ProductFilter } from './productFilter';

type Props = {
  brandList: readonly { id: string; brandName: string }[];
  serviceList: readonly { id: string; serviceGuaranteeName: string }[];
  /**
   * The filter in force, owned by the parent. A tapped chip lights up only after the parent passes
   * the new filter back.
   */
  filter: ProductFilter;
  /** 1 the mall and its search, 2 a service station's, 3 a station that looks for suppliers. */
  source: 1 | 2 | 3;
  /** A choice applies at once; what was typed goes along with the next choice or "确定". */
  onChange: (filter: ProductFilter) => void;
  /**
   * Called by both buttons, after onChange.
   */
  onSlose: () => void;
};

/** The content of a filter drawer. */
export function ProductFilterPanel({
  brandList,
  serviceList,
  filter,
  source,
  onChange,
  onSlose,
}: Props) {
  // The filter is read only at mount. Later changes of the prop reach the chips but not these
  // fields.
  const [typed, setTyped] = useState({
    textMin: filter.textMin,
    textMax: filter.textMax,
    num: filter.num,
  });
  const forStation = source === 3;
  // Later spreads win: typed text replaces the filter's older text, and the tapped field replaces
  // its older value. With '5' typed as lowest price and brand b1 tapped, the parent gets textMin
  // '5' and the new brand list in one call.
  const choose = (fields: Partial<ProductFilter>) => onChange({ ...filter, ...typed, ...fields });

  // The new list is worked out from the filter in force, so a tap on a chosen brand takes it out
  // and a tap on another adds it.
  const brands = (
    <Chips
      title={forStation ? '品牌' : '按品牌筛选'}
      entries={brandList.map(({ id, brandName }) => ({ id, name: brandName }))}
      chosen={filter.productBrandList}
      soft={forStation}
      press={(id) => choose({ productBrandList: toggled(filter.productBrandList, id) })}
    />
  );
  const guarantees = (
    <Chips
      title="服务保障"
      entries={serviceList.map(({ id, serviceGuaranteeName: name }) => ({ id, name }))}
      chosen={filter.serviceGuaranteeList}
      soft={forStation}
      press={(id) => choose({ serviceGuaranteeList: toggled(filter.serviceGuaranteeList, id) })}
    />
  );
  // Each field sets its own key and copies the rest of the typed text, since setTyped replaces the
  // whole object. Both prices stay strings.
  const prices = (
    <Section title="价格区间">
      <Field
        placeholder="最低价格"
        text={typed.textMin}
        rule={moneyInput}
        onChangeText={(textMin) => setTyped({ ...typed, textMin })}
      />
      <View style={styles.dash} />
      <Field
        placeholder="最高价格"
        text={typed.textMax}
        rule={moneyInput}
        onChangeText={(textMax) => setTyped({ ...typed, textMax })}
      />
    </Section>
  );
  // A station sees guarantees and brands even when their lists are empty; for the other sources an
  // empty list hides its whole section, title included. Only source 1 offers the choice of
  // shipping.
  return (
    <View style={styles.panel}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.sections}
      >
        {forStation ? (
          <>
            {guarantees}
            <Section title="起批量">
              <Field
                placeholder="请输入起批数量"
                maxLength={9}
                text={typed.num}
                rule={digitsInput}
                onChangeText={(num) => setTyped({ ...typed, num })}
              />
            </Section>
            {prices}
            {brands}
          </>
        ) : (
          <>
            {brandList.length > 0 && brands}
            {prices}
            {serviceList.length > 0 && guarantees}
            {source === 1 && (
              <Chips
                title="是否包邮"
                entries={shippings}
                chosen={[String(filter.freeShipping)]}
                press={(id) => {
                  // Chip ids are strings, but the filter holds numbers, so the id is turned into 1
                  // or 0 before the strict comparison below.
                  const freeShipping = id === '1' ? 1 : 0;
                  // The two chips exclude each other, and a second tap on the lit one clears the
                  // choice. With 0 in force, tapping '0' gives '' and tapping '1' gives 1. The 0
                  // is a real choice, so a truthiness test would not do here.
                  choose({
                    freeShipping: filter.freeShipping === freeShipping ? '' : freeShipping,
                  });
                }}
              />
            )}
          </>
        )}
      </ScrollView>
      <Buttons
        apart={forStation}
        cancel={() => {
          // This bypasses choose, which would merge the current marks and typed prices back in.
          // Only the typed start number is carried over into the empty filter.
          onChange({ ...noFilter, num: typed.num });
          onSlose();
        }}
        confirm={() => {
          // No field changes here; the call exists to hand over text typed since the last choice.
          choose({});
          onSlose();
        }}
      />
    </View>
  );
}

/**
 * The ids are the filter's values as strings, so String(freeShipping) finds the lit chip; the
 * unset '' matches neither.
 */
const shippings = [
  { id: '1', name: '包邮' },
  { id: '0', name: '不包邮' },
];

/**
 * The children share one wrapping row, which serves chips as well as the price fields with their
 * dash.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.chips}>{children}</View>
    </View>
  );
}

type ChipsProps = {
  title: string;
  entries: readonly { id: string; name: string }[];
  /**
   * Ids, not names; an id without an entry lights nothing.
   */
  chosen: readonly string[];
  /** Whether a chosen one is light. */
  soft?: boolean;
  /**
   * Gets the tapped id whether or not it was chosen; the caller decides what a second tap means.
   */
  press: (id: string) => void;
};

function Chips({ title, entries, chosen, soft = false, press }: ChipsProps) {
  return (
    <Section title={title}>
      {entries.map(({ id, name }) => {
        // Derived at each render, so what is shown cannot drift from the list passed in.
        const on = chosen.includes(id);
        return (
          <TouchableOpacity
            key={id}
            accessibilityRole="checkbox"
            aria-checked={on}
            activeOpacity={0.7}
            style={[styles.chip, on && (soft ? styles.softOn : styles.on)]}
            onPress={() => press(id)}
          >
            <Text numberOfLines={1} style={[styles.name, on && (soft ? styles.red : styles.white)]}>
              {name}
            </Text>
          </TouchableOpacity>
        );
      })}
    </Section>
  );
}

/**
 * The order of the props matters: maxLength and keyboard stand before the spread and can be
 * overridden, as the start number does with 9 instead of 10. The style stands after it and is
 * fixed. The placeholder doubles as the accessible name, which remains once text hides it.
 */
const Field = (props: TextFieldProps) => (
  <TextField
    maxLength={10}
    accessibilityLabel={props.placeholder}
    keyboardType="numeric"
    {...props}
    style={styles.field}
  />
);

type ButtonsProps = { apart: boolean; cancel: () => void; confirm: () => void };

/**
 * With apart, the buttons are two separate rounded ones, otherwise halves of a row split by a
 * hairline. The bottom inset is added as margin to keep them above the system's area.
 */
function Buttons({ apart, cancel, confirm }: ButtonsProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.buttons, apart && styles.apart, { marginBottom: bottom }]}>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.button, apart && styles.cancel]}
        onPress={cancel}
      >
        <Text style={styles.label}>取消</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.button, apart ? styles.confirm : styles.second]}
        onPress={confirm}
      >
        <Text style={[styles.label, apart ? styles.white : styles.red]}>确定</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Tall screens add the status bar's height: 812 by 375 has a ratio of about 2.17 and does, 667 by
 * 375 has about 1.78 and gets the fixed space.
 */
const top = SCREEN_HEIGHT / SCREEN_WIDTH > 1.8 ? scaleSize(3) + statusBarHeight : scaleSize(17);

/**
 * Used both between the chips and in the width below, so the two must change together. On a 375
 * wide screen, with a gap of 8, the width is (332 - 24 - 16) / 3, floored to 97. The 24 is a
 * section's two side margins. Rounding up could push the third chip to the next row.
 */
const gap = scaleSize(8);
/** Three in a row. */
const chip = Math.floor(((SCREEN_WIDTH * 332) / 375 - 24 - 2 * gap) / 3);

/**
 * The panel's width is the same fraction of the screen that the chip width starts from. A chip has
 * that as its minimum only, so a long name widens it up to the full row.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, width: (SCREEN_WIDTH * 332) / 375 },
  sections: { paddingTop: top, paddingBottom: scaleSize(12) },
  section: {
    marginHorizontal: 12,
    paddingVertical: scaleSize(14),
    borderBottomWidth: hairline,
    borderBottomColor: colors.line,
  },
  title: {
    marginBottom: scaleSize(12),
    fontSize: type.body,
    fontWeight: 'bold',
    color: colors.text,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap },
  chip: {
    minWidth: chip,
    maxWidth: '100%',
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(15),
    backgroundColor: colors.page,
  },
  on: { backgroundColor: colors.price },
  softOn: { backgroundColor: '#FFEDED' },
  name: {
    fontSize: type.note,
    lineHeight: scaleSize(29),
    textAlign: 'center',
    color: colors.textSoft,
  },
  white: { color: colors.textOnAccent },
  red: { color: colors.price },
  dash: { width: scaleSize(10), height: 1, backgroundColor: colors.textFaint },
  field: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(32),
    paddingVertical: 0,
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
    fontSize: type.body,
    textAlign: 'center',
    color: colors.text,
  },
  buttons: {
    flexDirection: 'row',
    height: scaleSize(46),
    borderTopWidth: hairline,
    borderTopColor: colors.line,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  second: { borderLeftWidth: hairline, borderLeftColor: colors.line },
  apart: {
    alignItems: 'center',
    gap: 12,
    height: scaleSize(60),
    marginHorizontal: 12,
    borderTopWidth: 0,
  },
  cancel: { height: scaleSize(38), borderRadius: scaleSize(19), backgroundColor: '#FFEDED' },
  confirm: { height: scaleSize(38), borderRadius: scaleSize(19), backgroundColor: colors.price },
  label: { fontSize: type.title, color: colors.text },
});
