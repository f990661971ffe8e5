import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/**
 * Returns the text that tells why the promo code gives no discount: the missing amount, or a general text with possible
 * reasons.
 */
export function useUnusedPromoCodeReason(): string {
  const { PROMOCODE_EXPIRED_ERROR = '' } = useContentfulConstants('Offers');
  return useTimeDependentSelector(select.bag.promoCodeShortfall) ?? PROMOCODE_EXPIRED_ERROR;
}
