import type { RootState } from '@corvane/core';
import type { TextKey } from '../locales/TextKey';
import { t } from '../locales/t';
import { select } from './select/select';

/**
 * What the customer reads when a promo code has come into the bag. A deal that gives way to it may have saved more, so it is
 * named. Ask while that deal is still in the bag.
 */
export function codeAppliedText(
  state: RootState,
  codeId = select.bag.appliedPromoCode(state)?.id,
  key: TextKey = 'bag.promoCodeApplied',
): string {
  const [replaced] = select.bag.appliedDiscounts(state).filter(({ id }) => id !== codeId);
  return replaced?.name ? `${t(key)} ${t('bag.promoCodeReplaces', { name: replaced.name })}` : t(key);
}
