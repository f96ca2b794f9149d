/*
 * Offers three wheels whose lists follow from the tree and the wanted names. A turn changes the
 * wanted names, `areaColumns` works out selection and lists from them at the next render, and
 * confirm hands over that selection.
 */
import { useState } from 'react';

import { BaseDialog, type DialogProps } from '@/widgets/kit/dialogs/BaseDialog';
import { PickerSheet, type PickerLook } from '../PickerSheet';
import { areaColumns, type AreaSelection, type AreaTree } from './areaColumns';

type Props = PickerLook & {
  areaJson: AreaTree;
  selectedValue?: AreaSelection;
  onPickerConfirm?: (selection: AreaSelection) => void;
  onPickerCancel?: () => void;
};

/** Chooses province, city and area from the caller's tree; it reopens where it was left. */
export function AreaPicker({
  ref,
  areaJson,
  selectedValue = ['香港', '香港', '中西區'],
  onPickerConfirm,
  onPickerCancel,
  ...rest
}: DialogProps & Props) {
  // Kept outside the dialog's content, so it outlasts a closing; a `selectedValue` that changes
  // later is not taken up.
  const [wanted, setWanted] = useState(selectedValue);
  const { selection, columns } = areaColumns(areaJson, wanted);
  return (
    <BaseDialog {...rest} ref={ref} position="bottom">
      <PickerSheet
        {...rest}
        columns={columns.map((list, part) => ({
          list,
          selectedIndex: Math.max(0, list.indexOf(selection[part] ?? '')),
          onSelect: (index) =>
            setWanted((before) => {
              // Starts from the newest state, so two wheels that come to rest together don't undo
              // each other's change.
              const [province, city, area] = areaColumns(areaJson, before).selection;
              const name = list[index] ?? '';
              if (part === 0) return [name, city, area];
              return part === 1 ? [province, name, area] : [province, city, name];
            }),
        }))}
        onConfirm={() => onPickerConfirm?.(selection)}
        onCancel={() => onPickerCancel?.()}
      />
    </BaseDialog>
  );
}
