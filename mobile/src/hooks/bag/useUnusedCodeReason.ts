import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { select } from '../../store/select/select';
import { useSelectorAsTimePasses } from '../time/useAsTimePasses';

/** Why pricing takes nothing off for the promo code in the bag, as far as the app can tell. */
export function useUnusedCodeReason(): string {
  const { PROMOCODE_EXPIRED_ERROR = '' } = useContentfulConstants('Offers');
  return useSelectorAsTimePasses(select.bag.missingForPromoCode) ?? PROMOCODE_EXPIRED_ERROR;
}
