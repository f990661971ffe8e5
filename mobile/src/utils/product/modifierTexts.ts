import { ActionCodes, type FilledModifierItem, SauceModType } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { UNAVAILABLE_MARK } from './availability';

export const BAG_MODIFIER_LABEL_BY_INTENSITY: Partial<Record<string, string>> = {
  [ActionCodes.REGULAR]: t('bag.regular'),
  [ActionCodes.ADD]: t('bag.add'),
  [ActionCodes.EXTRA]: t('bag.extra'),
  [ActionCodes.EASY]: t('bag.easy'),
  [ActionCodes.NO]: t('bag.no'),
};

type Item = Partial<Pick<FilledModifierItem, 'modifierProductId' | 'displayName' | 'isAvailable'>>;

function withSauceWords(name: string, { modifierProductId: id = '' }: Item): string {
  const extra = id.includes(SauceModType.EX) ? ` ${t('menu.productDetails.extra', { ns: BRAND_IDS.ZAQ })} ` : '';
  const onSide = id.includes(SauceModType.OS) ? ` ${t('menu.productDetails.onSide', { ns: BRAND_IDS.ZAQ })} ` : '';
  return `${extra}${name}${onSide}`;
}

// What has left the menu has no name. It gets no title either, since "(2)" or "Extra" alone would pass for one.

function countedName(item: Item, quantity: number): string {
  if (!item.displayName) return '';
  const name = `${item.displayName}${quantity > 1 ? ` (${quantity})` : ''}`;
  // Only ZAQ's ids carry the marks of a sauce. In another brand's id the same letters mean nothing.
  return isBrandIn(BRAND_IDS.ZAQ) ? withSauceWords(name, item) : name;
}

export const modifierTitle = (item: Item, quantity: number): string =>
  `${countedName(item, quantity)}${item.isAvailable === false ? UNAVAILABLE_MARK : ''}`;

export const intensityTitle = ({ actionCodes, displayName }: FilledModifierItem): string =>
  displayName ? `${BAG_MODIFIER_LABEL_BY_INTENSITY[actionCodes?.[0] ?? ''] ?? ''} ${displayName}` : '';

export const removalTitle = (item: Item): string =>
  `${t('menu.productDetails.remove')} ${withSauceWords(item.displayName ?? '', item)}`;

export const joinTitles = (titles: readonly string[]): string => titles.filter(Boolean).join(', ');
