import { OPTIMIZELY_PDP_PRICE_DISPLAY_ENABLEMENT_FLAG } from '../../analytics/experiments/flags';
import { useBrandFlag } from '../../config/Flag';
import { OPTIMIZELY_HIDE_PRICE_IN_PDP_BRANDS } from '../../config/features/analytics';
import { useGatedDecision } from './useGatedDecision';

export enum ComponentToHideProductPrice {
  /** The price under the product's name. */
  Subtitle = 0,
  /** The price in the button at the bottom of the page. */
  ButtonGroup = 1,
}

/** Without `place`, the result is for all other places, such as menu tiles. */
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
