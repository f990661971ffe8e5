import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_DEALS_ALERT, BRANDS_WITH_EXPIRED_REWARD_MODAL } from '../../../config/features/offers';

export type CheckoutGateFacts = {
  isDealUsableHere: boolean;
  /** For example, the offer has expired, or the bag lacks a required item. */
  hasUnmetDeal: boolean;
  isPromoExpired: boolean;
  isRewardExpired: boolean;
  isClosed: boolean;
};

type GateOutcome = 'dealsAlert' | 'promoExpiredAlert' | 'rewardExpiredAlert' | 'closedAlert' | 'checkout';

export function decideCheckout(facts: CheckoutGateFacts, brand?: string): GateOutcome {
  const { isDealUsableHere, hasUnmetDeal, isPromoExpired, isRewardExpired, isClosed } = facts;

  // Check for expired offers first, because they also count as unmet deals and would get the wrong alert.
  if (isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL, brand)) {
    if (isPromoExpired) return 'promoExpiredAlert';
    if (isRewardExpired) return 'rewardExpiredAlert';
  }
  if (hasUnmetDeal || (!isDealUsableHere && isBrandIn(BRANDS_WITH_DEALS_ALERT, brand))) return 'dealsAlert';
  return isClosed ? 'closedAlert' : 'checkout';
}
