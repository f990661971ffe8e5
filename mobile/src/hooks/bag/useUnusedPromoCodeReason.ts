import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/**
 * Returns why the promo code gives no discount. The text says how much more the customer must spend, or lists possible
 * reasons.
 */
export function useUnusedPromoCodeReason(): string {
  const { PROMOCODE_EXPIRED_ERROR = '' } = useContentfulConstants('Offers');
  return useTimeDependentSelector(select.bag.promoCodeShortfall) ?? PROMOCODE_EXPIRED_ERROR;
}
