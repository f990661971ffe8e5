import { feedback } from '@corvane/platform';
import { KETCH_OPTIONS, withConsent } from './consent';
import { ENGAGE_KEYS, type EngageKey } from './engageKeys';
import { ignoreErrors } from './ignoreErrors';

/** Reports an event to the feedback service (Apptentive), if analytics is allowed. */
export const apptentiveEngage = (event: string) => withConsent(KETCH_OPTIONS.ANALYTICS, () => feedback.engage(event));
export const apptentiveView = (key: EngageKey) => apptentiveEngage(ENGAGE_KEYS[key]);

/** Reports that the customer views an order's details. Despite the event's name, the order can be old. */
export const apptentiveEngageOrderPlaced = () => apptentiveEngage(ENGAGE_KEYS.ORDER_PLACED);
export const apptentiveEngageLocationChanged = () => apptentiveEngage(ENGAGE_KEYS.LOCATION_CHANGED);
/** A listener calls this for each `addToBag` action. Call it yourself if the maximum quantity prevents the action. */
export const apptentiveAddToBag = () => apptentiveEngage(ENGAGE_KEYS.ADD_TO_BAG);
export const apptentiveRemoveFromBag = () => apptentiveEngage(ENGAGE_KEYS.REMOVE_FROM_BAG);
/** Also reports that a promo code was removed. */
export const apptentiveAddPromo = () => apptentiveEngage(ENGAGE_KEYS.ADD_PROMO);
export const apptentiveAddReward = () => apptentiveEngage(ENGAGE_KEYS.ADD_REWARD);
export const checkInSuccess = () => apptentiveEngage(ENGAGE_KEYS.CHECK_IN_SUCCESS);
/** For offers without a promo code, such as rewards. Called after the check-in, not when the order is placed. */
export const rewardRedeemed = () => apptentiveEngage(ENGAGE_KEYS.REWARD_REDEEMED);
/** Called after the check-in, not when the order is placed. */
export const promoRedeemed = () => apptentiveEngage(ENGAGE_KEYS.PROMO_REDEEMED);
/** For partners' offers after an order (Rokt), not for the restaurant's own offers. */
export const logOfferEngagementApptentive = () => apptentiveEngage(ENGAGE_KEYS.ROKT_ENGAGEMENT);

/** Opens the feedback service's page for messages. */
export function presentMessageCenter(): void {
  void ignoreErrors(() => feedback.presentMessageCenter());
}

/** Despite the name, the page isn't about a particular order. */
export const apptentiveOrderFeedback = () => presentMessageCenter();
