import { useState } from 'react';

import type { Code } from '@/api/delivery/delivery';
import { accents, colors } from '@/core/look/theme';
import { useOneWheel } from '@/widgets/kit/pickers/useOneWheel';

type Options = {
  title: string;
  entries?: readonly Code[];
  /** What the record had chosen. */
  kept?: Partial<Code>;
  /** Where the wheel stands while nothing of its list is chosen. */
  start?: number;
  /** "取消" and "确定" above the wheel, in place of the button below. */
  buttonBar?: boolean;
};

const blue = accents.freight.main;

/** A choice from one wheel. `sheet` stands beside the `Screen`, and `show` opens it. */
export function useWheel({ title, entries = [], kept, start = 0, buttonBar }: Options) {
  const [chosen, setChosen] = useState<Code | undefined>(
    kept?.id ? { id: kept.id, codeValue: kept.codeValue ?? '' } : undefined,
  );
  const found = entries.findIndex(({ id }) => id === chosen?.id);
  const position = found >= 0 ? found : Math.min(start, entries.length - 1);
  const { picker, show } = useOneWheel({
    source: buttonBar ? 0 : 1,
    titleText: title,
    list: entries,
    index: position,
    bg: colors.surface,
    titleTextColor: colors.text,
    itemSelectedColor: blue,
    buttonColor: blue,
    confirmTextColor: blue,
    cancelTextColor: blue,
    choose: setChosen,
  });
  return { chosen, sheet: picker, show };
}
