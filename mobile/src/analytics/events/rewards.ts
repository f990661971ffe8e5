import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EUserActions } from '../vocabulary/parameterValues';
import { RewardEngagementTypes, RewardPlacementTypes, type RewardRedemptionType } from '../vocabulary/rewardValues';

const logRewards = (placement: string | undefined, engagement: string, offerName?: string, params?: EventParams) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.REWARDS, {
    reward_placement: placement,
    reward_engagement: engagement,
    offer_name: offerName,
    ...params,
  });

const pressLogger = (engagement: RewardEngagementTypes) => (placement?: string, offerName?: string) =>
  logRewards(placement, engagement, offerName);

export const logRewardActiveOfferPress = pressLogger(RewardEngagementTypes.ACTIVATE_OFFERS);
/** `logRewardRedeem` logs the purchase itself. */
export const logRewardRedeemPress = pressLogger(RewardEngagementTypes.REDEEM);
/** @public */
export const logRewardRemovePress = pressLogger(RewardEngagementTypes.REMOVE_REWARDS);

export const logRewardRefundPress = (offerName?: string) =>
  logRewards(RewardPlacementTypes.REWARDS_PAGE, RewardEngagementTypes.REFUND_POINTS, offerName);

export const logRewardViewDetailsPress = (
  placement: string | undefined,
  offerName: string | undefined,
  engagement: RewardEngagementTypes,
) => logRewards(placement, engagement, offerName);

/** For deals. `redemption` says where the customer redeems the deal: in the app or in the restaurant. */
export const logDetailedRewardEvent = (
  placement: RewardPlacementTypes,
  engagement: string,
  redemption: RewardRedemptionType,
  offerName?: string,
  linkText?: string,
) =>
  logRewards(placement, engagement, offerName, {
    reward_redemption: redemption,
    ...(linkText && { link_text: linkText }),
  });

const certificateLogger = (name: string, category: string) => (label?: string, location?: string) =>
  logAnalyticsEvent(name, { category, action: EUserActions.CLICK, label, location });

/** The customer has exchanged points for the certificate. */
export const logRewardRedeem = certificateLogger(ANALYTICS_EVENTS.REWARD_REDEEM, 'REDEEM');
/** The customer has got the points back. */
export const logRewardRefund = certificateLogger(ANALYTICS_EVENTS.REWARD_REFUND, 'REFUND');

/** For the link on a product's page. `label` is the product's name. */
export const logJoinRewards = (label?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.JOIN_NOBIX_REWARDS, { category: 'sign_up', action: 'nobix_rewards', label });

/** For the web page with the games of the points program. */
export const logFanHubEvent = (name: string, params: EventParams) => logAnalyticsEvent(name, params);
