import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_DEALS_ALERT, BRANDS_WITH_EXPIRED_REWARD_MODAL } from '../../../config/features/offers';

export type CheckoutGateFacts = {
  isDealUsableHere: boolean;
  /** An offer is applied, and the bag does not meet its requirements. */
  hasUnmetDeal: boolean;
  isPromoExpired: boolean;
  isRewardExpired: boolean;
  isClosed: boolean;
};

type GateOutcome = 'dealsAlert' | 'promoExpiredAlert' | 'rewardExpiredAlert' | 'closedAlert' | 'checkout';

/** What a press on the checkout button leads to. */
export function decideCheckout(facts: CheckoutGateFacts, brand?: string): GateOutcome {
  const { isDealUsableHere, hasUnmetDeal, isPromoExpired, isRewardExpired, isClosed } = facts;

  // An expired offer gets no discount and so looks unmet, but adding items would not help.
  if (isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL, brand)) {
    if (isPromoExpired) return 'promoExpiredAlert';
    if (isRewardExpired) return 'rewardExpiredAlert';
  }
  if (hasUnmetDeal || (!isDealUsableHere && isBrandIn(BRANDS_WITH_DEALS_ALERT, brand))) return 'dealsAlert';
  return isClosed ? 'closedAlert' : 'checkout';
}
