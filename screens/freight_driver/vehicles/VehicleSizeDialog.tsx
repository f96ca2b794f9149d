/*
 * Asks for a vehicle's length, width and height in millimetres and hands them over together. The
 * three are kept as text in local state, and `wholeUpTo` filters what is typed before it gets
 * there. Nothing reaches the caller before the confirm button; cancelling or going back only
 * closes the dialog.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { showSystemToast } from '@/core/systemToast';
import { DialogBox, DialogButtons } from '@/widgets/kit/dialogs/DialogBox';
import { TextField } from '@/widgets/kit/forms/TextField';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { wholeUpTo, type VehicleSize } from './vehicleRules';

type Props = { start?: VehicleSize; onConfirm: (size: VehicleSize) => void; onClose: () => void };

export function VehicleSizeDialog({ start, onConfirm, onClose }: Props) {
  // `start` counts on the first render only, so a later change of the prop doesn't overwrite what
  // is being typed.
  const [length, setLength] = useState(start?.[0] ?? '');
  const [width, setWidth] = useState(start?.[1] ?? '');
  const [height, setHeight] = useState(start?.[2] ?? '');

  function confirm() {
    Keyboard.dismiss();
    // Typing can leave a field only empty or between 1 and 99900, so emptiness is all that is
    // checked here. The early return keeps the dialog open with its values.
    if (!length || !width || !height) return showSystemToast('请填写完整再提交');
    onConfirm([length, width, height]);
    onClose();
  }

  return (
    <Overlay onBack={onClose}>
      <DialogBox title="设置长宽高">
        <View style={styles.fields}>
          <Millimetres name="长度" text={length} onChange={setLength} />
          <Millimetres name="宽度" text={width} onChange={setWidth} />
          <Millimetres name="高度" text={height} onChange={setHeight} />
        </View>
        <Text variant="note" style={styles.unit}>
          单位：毫米(mm)
        </Text>
        <DialogButtons
          leftBtnText="取消"
          rightBtnText="确定"
          btnColor={accents.freight.main}
          onCancel={onClose}
          onConfirm={confirm}
        />
      </DialogBox>
    </Overlay>
  );
}

type FieldProps = { name: string; text: string; onChange: (text: string) => void };

/**
 * A refused change hands the old text back. With '9990' in the field, a further 5 makes '99905',
 * which fits the five characters but exceeds 99,900, so '9990' stays.
 */
const Millimetres = ({ name, text, onChange }: FieldProps) => (
  <TextField
    text={text}
    placeholder={name}
    accessibilityLabel={name}
    keyboardType="numeric"
    maxLength={5}
    style={styles.field}
    onChangeText={(typed) => onChange(wholeUpTo(99_900, text, typed))}
  />
);

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', alignSelf: 'stretch', gap: 8, margin: space.edge, marginTop: 18 },
  field: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(32),
    padding: 0,
    borderRadius: 4,
    backgroundColor: colors.page,
    fontSize: type.body,
    color: colors.text,
    textAlign: 'center',
  },
  unit: { marginBottom: scaleSize(16) },
});
