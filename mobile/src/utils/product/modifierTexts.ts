import { ActionCodes, type FilledModifierItem, SauceModType } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { type TextOptions, t } from '../../locales/t';
import { UNAVAILABLE_MARK } from './availability';

export const BAG_MODIFIER_LABEL_BY_INTENSITY: Partial<Record<string, string>> = {
  [ActionCodes.REGULAR]: t('bag.regular'),
  [ActionCodes.ADD]: t('bag.add'),
  [ActionCodes.EXTRA]: t('bag.extra'),
  [ActionCodes.EASY]: t('bag.easy'),
  [ActionCodes.NO]: t('bag.no'),
};

type Item = Partial<Pick<FilledModifierItem, 'modifierProductId' | 'displayName' | 'isAvailable'>>;

function withSauceWords(name: string, { modifierProductId: id = '' }: Item, options?: TextOptions): string {
  const extra = id.includes(SauceModType.EX) ? ` ${t('menu.productDetails.extra', options)} ` : '';
  const onSide = id.includes(SauceModType.OS) ? ` ${t('menu.productDetails.onSide', options)} ` : '';
  return `${extra}${name}${onSide}`;
}

export function modifierTitle(item: Item, quantity: number): string {
  const name = `${item.displayName ?? ''}${quantity > 1 ? ` (${quantity})` : ''}`;
  return `${withSauceWords(name, item)}${item.isAvailable === false ? UNAVAILABLE_MARK : ''}`;
}

export const intensityTitle = ({ actionCodes, displayName = '' }: FilledModifierItem): string =>
  `${BAG_MODIFIER_LABEL_BY_INTENSITY[actionCodes?.[0] ?? ''] ?? ''} ${displayName}`;

export const removalTitle = (item: Item): string =>
  `${t('menu.productDetails.remove')} ${withSauceWords(item.displayName ?? '', item, { ns: BRAND_IDS.ZAQ })}`;

export const joinTitles = (titles: readonly string[]): string => titles.filter(Boolean).join(', ');
