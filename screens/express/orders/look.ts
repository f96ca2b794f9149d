/*
 * Gives the order screens their two accent colours and the raised, rounded look of a card.
 */
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';

export const stationBlue = accents.errand.main;
export const customerRed = accents.parcel.main;

const shadow = { boxShadow: '0 1px 6px rgba(0,0,0,0.06)' } as const;

export const card = {
  ...shadow,
  borderRadius: scaleSize(6),
  backgroundColor: colors.surface,
} as const;
