import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  BRANDS_WITH_DEALS_ALERT,
  BRANDS_WITH_EXPIRED_REWARD_MODAL,
  BRANDS_WITH_PROMOCODE,
  ENABLE_PROMO_UI_BRANDS,
} from '../../../config/features/offers';

export type GateFacts = {
  isDealUsableHere: boolean;
  /** An offer is applied, and the bag does not meet its requirements. */
  hasUnmetDeal: boolean;
  /** The code is past its end, or outside its hours. */
  isPromoExpired: boolean;
  isRewardExpired: boolean;
  isClosed: boolean;
};

type GateOutcome = 'dealsAlert' | 'promoExpiredAlert' | 'rewardExpiredAlert' | 'closedAlert' | 'checkout';

/** What a press on the checkout button leads to. */
export function decideCheckout(facts: GateFacts, brand?: string): GateOutcome {
  const { isDealUsableHere, hasUnmetDeal, isPromoExpired, isRewardExpired, isClosed } = facts;

  // An expired offer gets no discount and so looks unmet, but adding items would not help.
  const expiryComesFirst = isBrandIn(BRAND_IDS.Nobix, brand) && (isPromoExpired || isRewardExpired);
  const hasDealProblem = hasUnmetDeal || (!isDealUsableHere && isBrandIn(BRANDS_WITH_DEALS_ALERT, brand));
  if (hasDealProblem && !expiryComesFirst) return 'dealsAlert';

  if (!isBrandIn(ENABLE_PROMO_UI_BRANDS, brand)) {
    if (isPromoExpired && isBrandIn(BRANDS_WITH_PROMOCODE, brand)) return 'promoExpiredAlert';
    if (isRewardExpired && isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL, brand)) return 'rewardExpiredAlert';
  }
  return isClosed ? 'closedAlert' : 'checkout';
}
