import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** Why pricing takes nothing off for the promo code in the bag, as far as the app can tell. */
export function useUnusedPromoCodeReason(): string {
  const { PROMOCODE_EXPIRED_ERROR = '' } = useContentfulConstants('Offers');
  return useTimeDependentSelector(select.bag.promoCodeShortfall) ?? PROMOCODE_EXPIRED_ERROR;
}
