import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/**
 * Returns the text that tells why the promo code in the bag gives no discount. If the order's amount is too low, it
 * tells how much is missing. For all other reasons, it says that the code has expired.
 */
export function useUnusedPromoCodeReason(): string {
  const { PROMOCODE_EXPIRED_ERROR = '' } = useContentfulConstants('Offers');
  return useTimeDependentSelector(select.bag.promoCodeShortfall) ?? PROMOCODE_EXPIRED_ERROR;
}
