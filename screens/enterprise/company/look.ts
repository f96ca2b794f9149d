import { accents } from '@/core/look/theme';

export const blue = accents.freight.main;

/** Of stars and of what is owed. */
export const coral = '#FF645F';
