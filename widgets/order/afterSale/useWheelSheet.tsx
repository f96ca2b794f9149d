import { useRef } from 'react';

import { colors } from '@/core/look/theme';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CustomPicker, type PickerEntry } from '@/widgets/kit/pickers/CustomPicker';

/** A sheet with one wheel, which starts at `index`; `picker` stands last in the screen. */
export function useWheelSheet<Entry extends PickerEntry>(
  title: string,
  entries: readonly Entry[],
  index: number,
  choose: (entry: Entry) => void,
) {
  const dialog = useRef<DialogHandle>(null);
  const picker = (
    <CustomPicker
      ref={dialog}
      source={1}
      titleText={title}
      itemHeight={44}
      itemSelectedColor={colors.price}
      list={entries}
      selectedIndex1={index}
      onPickerConfirm={(turnedTo) => {
        const entry = turnedTo || entries[index];
        if (entry) choose(entry);
      }}
    />
  );
  return { show: () => void dialog.current?.show(), picker };
}
