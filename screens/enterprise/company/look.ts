/*
 * Takes the main shade of the freight accent for the staff screens.
 */
import { accents } from '@/core/look/theme';

export const blue = accents.freight.main;
