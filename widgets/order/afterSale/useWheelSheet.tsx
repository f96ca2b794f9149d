import { colors } from '@/core/look/theme';
import { type PickerEntry } from '@/widgets/kit/pickers/CustomPicker';
import { useOneWheel } from '@/widgets/kit/pickers/useOneWheel';

/** A sheet with one wheel, which starts at `index`; `picker` stands last in the screen. */
export function useWheelSheet<Entry extends PickerEntry>(
  title: string,
  entries: readonly Entry[],
  index: number,
  choose: (entry: Entry) => void,
) {
  return useOneWheel({
    source: 1,
    titleText: title,
    itemHeight: 44,
    itemSelectedColor: colors.price,
    list: entries,
    index,
    choose,
  });
}
