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

/** An item is at regular while none of its intensities is chosen. */
export const intensityCodeOf = (intensity?: FilledModifierItem): string =>
  intensity?.actionCodes?.[0] ?? ActionCodes.REGULAR;

/** An intensity with an unknown code goes by the menu's name for it. */
export const intensityLabelOf = (intensity?: FilledModifierItem): string =>
  LABEL_BY_INTENSITY[intensityCodeOf(intensity)] ?? intensity?.displayName ?? '';

export const hasIntensities = (item: FilledModifierItem) => !!item.modifierItems?.length;

/** What a press on an add-on chooses. */
export const intensityToAdd = ({ modifierItems }: FilledModifierItem): FilledModifierItem | undefined =>
  getIntensityModifierByActionCode(modifierItems, ActionCodes.ADD) ?? modifierItems?.[0];

/** The menu lists no entry for an ingredient as it comes, so one is added. */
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
