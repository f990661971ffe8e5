import { ActionCodes, type FilledModifierItem } from '@corvane/core';
import { t } from '../../../../locales/t';
import { getIntensityModifierByActionCode, regularPriceOf } from '../../../../utils/product/modifierItems';

const REGULAR_INTENSITY_SEQUENCE = 1;

const LABEL_BY_INTENSITY: Record<string, string | undefined> = {
  [ActionCodes.REGULAR]: t('bag.regular'),
  [ActionCodes.ADD]: t('bag.regular'),
  [ActionCodes.EXTRA]: t('bag.extra'),
  [ActionCodes.EASY]: t('bag.easy'),
  [ActionCodes.NO]: t('bag.none'),
};

/**
 * Returns the action code of an intensity, which is the amount of an item, such as "extra" or "none". If no intensity
 * is given, returns the code of the regular amount.
 */
export const intensityCodeOf = (intensity?: FilledModifierItem): string =>
  intensity?.actionCodes?.[0] ?? ActionCodes.REGULAR;

/** The label of an intensity. If its code is unknown, the menu's own name is used. */
export const intensityLabelOf = (intensity?: FilledModifierItem): string =>
  LABEL_BY_INTENSITY[intensityCodeOf(intensity)] ?? intensity?.displayName ?? '';

/** True if the customer can choose the amount of the item, such as "extra" or "none". */
export const hasIntensities = (item: FilledModifierItem) => !!item.modifierItems?.length;

/**
 * The intensity that an add-on gets when the customer presses its tile. `undefined` if the add-on has no intensities.
 */
export const intensityToAdd = ({ modifierItems }: FilledModifierItem): FilledModifierItem | undefined =>
  getIntensityModifierByActionCode(modifierItems, ActionCodes.ADD) ?? modifierItems?.[0];

/** An item's intensities, including the regular one, which the menu doesn't list. */
export function intensitiesWithRegular(item: FilledModifierItem): FilledModifierItem[] {
  const regular = {
    modifierProductId: item.modifierProductId,
    actionCodes: [ActionCodes.REGULAR],
    price: regularPriceOf(item),
    sequence: REGULAR_INTENSITY_SEQUENCE,
  };
  const rank = ({ sequence }: FilledModifierItem) => sequence ?? Number.MAX_SAFE_INTEGER;
  return [...(item.modifierItems ?? []), regular].sort((a, b) => rank(a) - rank(b));
}
