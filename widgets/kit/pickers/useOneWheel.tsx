import { useRef, type ComponentProps } from 'react';

import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CustomPicker, type PickerEntry } from './CustomPicker';

type Look = Omit<
  ComponentProps<typeof CustomPicker>,
  'ref' | 'list' | 'list1' | 'list2' | 'labelOf' | 'onPickerConfirm'
>;

type Options<Entry> = Look & {
  list: readonly Entry[];
  /** Where the wheel starts: this entry is chosen if it is left alone. */
  index: number;
  choose: (entry: Entry) => void;
};

/** A choice from one wheel. `picker` stands beside the `Screen`, and `show` opens it. */
export function useOneWheel<Entry extends PickerEntry>({
  list,
  index,
  choose,
  ...look
}: Options<Entry>) {
  const dialog = useRef<DialogHandle>(null);
  const picker = (
    <CustomPicker
      {...look}
      ref={dialog}
      list={list}
      selectedIndex1={index}
      onPickerConfirm={(turnedTo) => {
        const entry = turnedTo || list[index];
        if (entry) choose(entry);
      }}
    />
  );
  return { show: () => void dialog.current?.show(), picker };
}
