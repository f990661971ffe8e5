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

/** Returns the code of an item's amount ("intensity"), such as "extra". The default is "regular". */
export const intensityCodeOf = (intensity?: FilledModifierItem): string =>
  intensity?.actionCodes?.[0] ?? ActionCodes.REGULAR;

/**
 * Returns the label of an item's amount ("intensity"), such as "Extra". For an unknown code, returns the name from the
 * menu.
 */
export const intensityLabelOf = (intensity?: FilledModifierItem): string =>
  LABEL_BY_INTENSITY[intensityCodeOf(intensity)] ?? intensity?.displayName ?? '';

/** True if the customer can choose the amount of the item, such as "extra" or "none". */
export const hasIntensities = (item: FilledModifierItem) => !!item.modifierItems?.length;

/** Returns the amounts ("intensities") of the item that haven't run out, such as "extra". */
export const intensitiesInStock = ({ modifierItems = [] }: FilledModifierItem): FilledModifierItem[] =>
  modifierItems.filter(({ isAvailable }) => isAvailable);

/** Returns the amount ("intensity") that a press on an add-on's tile adds. `undefined` if the menu lists no amounts. */
export const intensityToAdd = ({ modifierItems }: FilledModifierItem): FilledModifierItem | undefined =>
  // For add-ons, the regular amount has the code `ADD`, not `REGULAR`.
  getIntensityModifierByActionCode(modifierItems, ActionCodes.ADD) ?? modifierItems?.[0];

/**
 * Returns the amounts ("intensities") that the customer can choose for an included ingredient. Adds "regular", because
 * the menu doesn't list it for such ingredients.
 */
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
