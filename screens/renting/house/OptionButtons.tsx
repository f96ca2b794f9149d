/*
 * Gives the kit's option chip and option buttons the renting green; the types keep callers from
 * passing a `color`, and the other props go through unchanged.
 */
import type { ComponentProps } from 'react';

import { accents } from '@/core/look/theme';
import * as kit from '@/widgets/kit/forms/OptionButtons';

export function OptionChip(props: Omit<ComponentProps<typeof kit.OptionChip>, 'color'>) {
  return <kit.OptionChip {...props} color={accents.renting.main} />;
}

export function OptionButtons(props: Omit<ComponentProps<typeof kit.OptionButtons>, 'color'>) {
  return <kit.OptionButtons {...props} color={accents.renting.main} />;
}
