import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_DEALS_ALERT, BRANDS_WITH_EXPIRED_REWARD_MODAL } from '../../../config/features/offers';

/** The facts, such as an expired reward, that decide whether the checkout button opens checkout or an alert. */
export type CheckoutGateFacts = {
  isDealUsableHere: boolean;
  /**
   * True if the applied offer can't be used now. For example, the offer has expired, or the bag lacks a required item.
   */
  hasUnmetDeal: boolean;
  isPromoExpired: boolean;
  isRewardExpired: boolean;
  isClosed: boolean;
};

type GateOutcome = 'dealsAlert' | 'promoExpiredAlert' | 'rewardExpiredAlert' | 'closedAlert' | 'checkout';

/** Returns what the bag's checkout button opens: checkout or an alert, for example about an expired reward. */
export function decideCheckout(facts: CheckoutGateFacts, brand?: string): GateOutcome {
  const { isDealUsableHere, hasUnmetDeal, isPromoExpired, isRewardExpired, isClosed } = facts;

  // Check for expired offers first. They also count as unmet deals, and would otherwise get the wrong alert.
  if (isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL, brand)) {
    if (isPromoExpired) return 'promoExpiredAlert';
    if (isRewardExpired) return 'rewardExpiredAlert';
  }
  if (hasUnmetDeal || (!isDealUsableHere && isBrandIn(BRANDS_WITH_DEALS_ALERT, brand))) return 'dealsAlert';
  return isClosed ? 'closedAlert' : 'checkout';
}
