/*
 * Holds the fields of one address as local state, checks them and sends them to the server. With
 * an `item` the fields start from it and its id is sent; without one they start empty and so does
 * the id. After a successful save the stored copies are brought in line first, then the page
 * closes and the opener is told. A refusal leaves the form open with its contents.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import { firstFailure } from '@/core/input/firstFailure';
import { isPhone, nameInput, phoneInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { dropAddressRecords, followEdits } from '@/core/storage/addressRecords';
import { ContactsPicker } from '@/platform/contacts';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { AutoGrowInput } from '@/widgets/kit/forms/AutoGrowInput';
import { ClearableField } from '@/widgets/kit/forms/ClearableField';
import { type TextFieldProps } from '@/widgets/kit/forms/TextField';
import { ToggleSwitch } from '@/widgets/kit/forms/ToggleSwitch';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import {
  regionFromServer,
  regionNames,
  regionToServer,
} from '@/widgets/kit/pickers/region/regions';
import { dropStoredLists, saveAddress } from './book';
import { businessColor, businessOf, formColor, wordingOf } from './sources';

/** Makes an address, or edits the one it is given. */
export default function NewConstructionAddressPage({
  params: { source, item, refresh },
  back,
}: ScreenProps<'NewConstructionAddressPage'>) {
  const wording = wordingOf(source);
  const color = formColor(source);
  const [contactUser, setContactUser] = useState(item?.contactUser ?? '');
  const [contactPhone, setContactPhone] = useState(item?.contactPhone ?? '');
  // The function form runs the conversion on the first render alone, not at each keystroke. `item`
  // is undefined for a new address.
  const [region, setRegion] = useState(() => regionFromServer(item));
  const [detail, setDetail] = useState(item?.detailAddress ?? '');
  const [isDefault, setIsDefault] = useState(!!item?.defaultAddress);
  const [picking, setPicking] = useState(false);

  // A rejected picker and a contact without a number end in the same message, and both leave the
  // fields as they were. Name and phone are replaced together.
  const takeContact = async () => {
    const contact = await ContactsPicker.openContacts().catch(() => undefined);
    if (!contact?.phone) return ToastComponent.show('获取联系人失败');
    setContactUser(contact.name);
    // Takes out the spaces but not a country prefix: '+86 139 0000 2222' becomes '+8613900002222',
    // which the check on saving refuses until the user corrects it.
    setContactPhone(contact.phone.replace(/\s/g, ''));
  };

  // Puts the keyboard away first, so that it doesn't stay up over the dialog.
  const pickRegion = () => {
    Keyboard.dismiss();
    setPicking(true);
  };

  const [save] = useSubmit(async () => {
    // Trimmed before the check, so a detail of nothing but spaces counts as empty. Spaces inside
    // the text are kept.
    const detailAddress = detail.trim();
    // The order decides which message the user sees, as one is shown at a time. It follows the
    // form from top to bottom, and the empty phone comes before the malformed one: an empty field
    // would fail `isPhone` as well and get the less helpful message.
    const failure = firstFailure([
      [!contactUser, '请输入收货人姓名'],
      [!contactPhone, '请输入联系方式'],
      [!isPhone(contactPhone), '请输入有效的手机号码'],
      [!region.site, '请选择所在地区'],
      [!detailAddress, '请输入详细地址'],
    ]);
    if (failure) return ToastComponent.show(failure);
    // The region is spread in as the server's fields. `as const` keeps `defaultAddress` typed as 1
    // or 0 instead of any number.
    const entered = {
      contactUser,
      contactPhone,
      detailAddress,
      defaultAddress: isDefault ? 1 : 0,
      ...regionToServer(region),
      id: item?.id ?? '',
    } as const;
    const reply = await saveAddress(entered);
    // On a refusal nothing stored is touched and the page stays, so the user can try again without
    // typing anew.
    if (reply.state !== 200) return;
    // Must come before leaving: `openBook` prefers a stored list to a request and would show the
    // address as it was.
    await dropStoredLists();
    // The spread order matters: `item` supplies what the form doesn't hold, and the entered values
    // and region names replace the old ones. For a new address the stored station choice is
    // dropped instead, since it names its address by position.
    if (item) {
      // The book's reload brings the new position, but it may fail or come late.
      await followEdits([{ ...item, ...entered, ...regionNames(region) }]);
    } else await dropAddressRecords('selectStationData');
    // Leaves before telling the opener. By now the stored records are up to date, so a `refresh`
    // that reads them gets the saved values.
    back();
    refresh?.();
  });

  return (
    <Screen scroll>
      <View style={styles.form}>
        <Row title={`${wording}  货  人:`}>
          <Field
            text={contactUser}
            placeholder={`请输入${wording}货人姓名`}
            rule={nameInput}
            maxLength={20}
            onChangeText={setContactUser}
          />
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={10}
            style={styles.contacts}
            onPress={takeContact}
          >
            <Text variant="body" color={color}>
              通讯录
            </Text>
          </TouchableOpacity>
        </Row>
        <Row title="联系方式:">
          <Field
            text={contactPhone}
            placeholder="请输入联系方式"
            keyboardType="numeric"
            rule={phoneInput}
            maxLength={11}
            onChangeText={setContactPhone}
          />
        </Row>
        <Row title="所在地区:">
          <TouchableOpacity accessibilityRole="button" style={styles.value} onPress={pickRegion}>
            <Text variant="body" color={region.site ? 'text' : 'faint'} style={styles.site}>
              {region.site || '请选择所在地区'}
            </Text>
            <IconFont name="right_icon" size={scaleSize(10)} color={colors.textFaint} />
          </TouchableOpacity>
        </Row>
        <Row title="详细地址:">
          <AutoGrowInput
            text={detail}
            placeholder="请输入详细地址信息，如道路、门牌号、小区楼栋号、单元室等"
            maxLength={100}
            minHeight={3 * line}
            style={styles.detail}
            onChangeText={setDetail}
          />
        </Row>
      </View>
      <View style={[styles.form, styles.switchRow]}>
        <Text variant="body">设为默认地址:</Text>
        <ToggleSwitch
          accessibilityLabel="设为默认地址"
          value={isDefault}
          color={color}
          onValueChange={setIsDefault}
        />
      </View>
      <WideButton style={styles.save} color={color} onPress={save}>
        保存
      </WideButton>
      {picking && (
        <RegionPickerDialog
          data={region}
          accent={businessColor(businessOf(source))}
          ClickExit={() => setPicking(false)}
          callBack={(chosen) => {
            // The region changes here alone. Closing the dialog through `ClickExit` keeps the
            // earlier one.
            setRegion(chosen);
            setPicking(false);
          }}
        />
      )}
    </Screen>
  );
}

/**
 * The title has a fixed width and the children share the rest, so the values line up from row to
 * row.
 */
function Row({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text variant="body" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * `style` stands after the spread, so a style passed in by a caller would be overridden.
 */
function Field(field: TextFieldProps) {
  return (
    <View style={styles.value}>
      <ClearableField {...field} style={styles.input} />
    </View>
  );
}

/**
 * These sizes are declared below the component that reads `line`. That works because the component
 * body runs at render, after the module has been evaluated.
 */
const line = scaleSize(20);
const rowHeight = scaleSize(48);
/**
 * Centres a single line in a row: before scaling, (48 - 20) / 2 leaves 14 above and below. As it
 * is padding and not centring, the title stays beside the first line when the detail grows to
 * several.
 */
const padding = (rowHeight - line) / 2;

/**
 * The negative margin pulls a row up by the width of its own line, so the first row's line falls
 * on the edge of the form and not inside it.
 */
const styles = StyleSheet.create({
  form: { marginTop: space.gap, paddingHorizontal: scaleSize(16), backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    marginTop: -hairline,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  title: { width: scaleSize(72), paddingTop: padding, lineHeight: line },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: rowHeight },
  input: {
    flex: 1,
    minWidth: 0,
    height: rowHeight,
    marginRight: scaleSize(24),
    padding: 0,
    fontSize: type.body,
    color: colors.text,
  },
  contacts: { justifyContent: 'center', marginLeft: space.edge },
  site: { flex: 1, paddingVertical: padding, lineHeight: line },
  detail: { flex: 1, marginVertical: padding, lineHeight: line },
  switchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: rowHeight,
  },
  save: { margin: space.edge, marginTop: scaleSize(28) },
});
