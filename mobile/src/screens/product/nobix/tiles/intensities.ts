import { ActionCodes, type FilledModifierItem } from '@corvane/core';
import { t } from '../../../../locales/t';
import { getIntensityModifierByActionCode, priceOfRegularAmount } from '../../../../utils/product/modifierItems';

const REGULAR_INTENSITY_SEQUENCE = 1;

const LABEL_BY_INTENSITY: Record<string, string | undefined> = {
  [ActionCodes.REGULAR]: t('bag.regular'),
  [ActionCodes.ADD]: t('bag.regular'),
  [ActionCodes.EXTRA]: t('bag.extra'),
  [ActionCodes.EASY]: t('bag.easy'),
  [ActionCodes.NO]: t('bag.none'),
};

/** An "intensity" is the amount of an ingredient, such as "extra". */
export const intensityCodeOf = (intensity?: FilledModifierItem): string =>
  intensity?.actionCodes?.[0] ?? ActionCodes.REGULAR;

/** For an unknown code, returns the name from the menu. */
export const intensityLabelOf = (intensity?: FilledModifierItem): string =>
  LABEL_BY_INTENSITY[intensityCodeOf(intensity)] ?? intensity?.displayName ?? '';

export const hasIntensities = (item: FilledModifierItem) => !!item.modifierItems?.length;

export const intensitiesInStock = ({ modifierItems = [] }: FilledModifierItem): FilledModifierItem[] =>
  modifierItems.filter(({ isAvailable }) => isAvailable);

/** The amount that a press on an add-on's tile adds. `undefined` if the menu lists no amounts. */
export const intensityToAdd = ({ modifierItems }: FilledModifierItem): FilledModifierItem | undefined =>
  // For add-ons, the regular amount has the code `ADD`, not `REGULAR`.
  getIntensityModifierByActionCode(modifierItems, ActionCodes.ADD) ?? modifierItems?.[0];

/** Adds "regular", because the menu doesn't list this amount for included ingredients. */
export function intensitiesWithRegular(item: FilledModifierItem): FilledModifierItem[] {
  const regular = {
    modifierProductId: item.modifierProductId,
    actionCodes: [ActionCodes.REGULAR],
    price: priceOfRegularAmount(item),
    sequence: REGULAR_INTENSITY_SEQUENCE,
  };
  const rank = ({ sequence }: FilledModifierItem) => sequence ?? Number.MAX_SAFE_INTEGER;
  return [...intensitiesInStock(item), regular].sort((a, b) => rank(a) - rank(b));
}
