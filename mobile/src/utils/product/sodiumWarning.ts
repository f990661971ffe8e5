import type { NutritionalFact } from '@corvane/core';
import { MAX_SODIUM_CONTENT } from '../../config/constants/menu';

/** In whole milligrams. A missing value counts as 0. */
export const sodiumOf = (fact?: Pick<NutritionalFact, 'value'>): number =>
  Number.parseInt(String(fact?.value ?? 0), 10);

/** Whether the law of the store's area asks for the mark and its explanation. */
export const isAreaWarningDue = (area: { icon?: string; message?: unknown }, sodium: number): boolean =>
  !!area.icon && !!area.message && sodium >= MAX_SODIUM_CONTENT;
