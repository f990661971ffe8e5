import { OPTIMIZELY_PDP_PRICE_DISPLAY_ENABLEMENT_FLAG } from '../../analytics/experiments/flags';
import { useBrandFlag } from '../../config/Flag';
import { OPTIMIZELY_HIDE_PRICE_IN_PDP_BRANDS } from '../../config/features/analytics';
import { useGatedDecision } from './useGatedDecision';

export enum ComponentToHideProductPrice {
  /** The price under a product page's name. */
  Subtitle = 0,
  /** The price in a product page's add-to-bag buttons. */
  ButtonGroup = 1,
}

/** Without a place it answers for tiles and all other prices. */
export function useHideProductPrice(place?: ComponentToHideProductPrice): boolean {
  const decision = useGatedDecision(
    OPTIMIZELY_PDP_PRICE_DISPLAY_ENABLEMENT_FLAG,
    useBrandFlag(OPTIMIZELY_HIDE_PRICE_IN_PDP_BRANDS),
  );

  if (decision?.hideProductPriceInPDP) return true;
  if (place === ComponentToHideProductPrice.Subtitle) return false;
  if (decision?.showProductPriceOnlyInPDP) return true;
  return place === ComponentToHideProductPrice.ButtonGroup && !!decision?.hideProductPriceInAddToBagCTA;
}
