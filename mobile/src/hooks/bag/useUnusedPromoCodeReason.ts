import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** Returns why the promo code gives no discount, for example that the customer must spend more. */
export function useUnusedPromoCodeReason(): string {
  // Despite its name, this text isn't only for expired codes. By default, it lists several possible reasons.
  const { PROMOCODE_EXPIRED_ERROR = '' } = useContentfulConstants('Offers');
  return useTimeDependentSelector(select.bag.promoCodeShortfall) ?? PROMOCODE_EXPIRED_ERROR;
}
