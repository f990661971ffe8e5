import { ActionCodes, type FilledModifierItem, sauceVariantOf } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { UNAVAILABLE_MARK } from './availability';

/** For example, "Extra" in "Extra Cheese". */
export const BAG_MODIFIER_LABEL_BY_INTENSITY: Partial<Record<string, string>> = {
  [ActionCodes.REGULAR]: t('bag.regular'),
  [ActionCodes.ADD]: t('bag.add'),
  [ActionCodes.EXTRA]: t('bag.extra'),
  [ActionCodes.EASY]: t('bag.easy'),
  [ActionCodes.NO]: t('bag.no'),
};

type Item = Partial<
  Pick<FilledModifierItem, 'modifierProductId' | 'displayName' | 'isAvailable' | 'relatedItems' | 'withoutAnything'>
>;

function withSauceWords(name: string, item: Item): string {
  const variant = sauceVariantOf(item);
  const extra = variant === 'extra' ? ` ${t('menu.productDetails.extra', { ns: BRAND_IDS.ZAQ })} ` : '';
  const onSide = variant === 'onSide' ? ` ${t('menu.productDetails.onSide', { ns: BRAND_IDS.ZAQ })} ` : '';
  return `${extra}${name}${onSide}`;
}

function countedName(item: Item, quantity: number): string {
  // A modifier that has left the menu has no name, and "(2)" alone tells the customer nothing.
  if (!item.displayName) return '';
  return withSauceWords(`${item.displayName}${quantity > 1 ? ` (${quantity})` : ''}`, item);
}

export const modifierTitle = (item: Item, quantity: number): string =>
  `${countedName(item, quantity)}${item.isAvailable === false ? UNAVAILABLE_MARK : ''}`;

/** For example, "Extra Cheese". If the intensity isn't known, the result starts with a space. */
export const getNameWithIntensity = ({ actionCodes, displayName }: FilledModifierItem): string =>
  displayName ? `${BAG_MODIFIER_LABEL_BY_INTENSITY[actionCodes?.[0] ?? ''] ?? ''} ${displayName}` : '';

/** For example, "Remove Cheese" or, at Nobix, "No Cheese". */
export const removalTitle = (item: Item): string =>
  `${t('menu.productDetails.remove')} ${withSauceWords(item.displayName ?? '', item)}`;

export const joinTitles = (titles: readonly string[]): string => titles.filter(Boolean).join(', ');
