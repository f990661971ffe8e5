import { feedback } from '@corvane/platform';
import { KETCH_OPTIONS, withConsent } from './consent';
import { ENGAGE_KEYS, type EngageKey } from './engageKeys';
import { ignoreErrors } from './ignoreErrors';

/** Reports an event to the feedback service, if analytics is allowed. */
export const apptentiveEngage = (event: string) => withConsent(KETCH_OPTIONS.ANALYTICS, () => feedback.engage(event));
/** Tells the feedback service which page is open. */
export const apptentiveView = (key: EngageKey) => apptentiveEngage(ENGAGE_KEYS[key]);

/**
 * Tells the feedback service that the customer is viewing an order's details. The order can be old, although the event
 * is called `ORDER_PLACED`.
 */
export const apptentiveEngageOrderPlaced = () => apptentiveEngage(ENGAGE_KEYS.ORDER_PLACED);
/** Tells the feedback service that the customer has picked a restaurant. */
export const apptentiveEngageLocationChanged = () => apptentiveEngage(ENGAGE_KEYS.LOCATION_CHANGED);
/**
 * Tells the feedback service that the customer tried to add a product to the bag. A listener calls this function for
 * each `addToBag` action. If the product's maximum quantity is reached, `addToBag` isn't dispatched, so call this
 * function yourself.
 */
export const apptentiveAddToBag = () => apptentiveEngage(ENGAGE_KEYS.ADD_TO_BAG);
/** Tells the feedback service that the customer has removed something from the bag. Doesn't change the bag. */
export const apptentiveRemoveFromBag = () => apptentiveEngage(ENGAGE_KEYS.REMOVE_FROM_BAG);
/**
 * Tells the feedback service that the customer has submitted or removed a promo code. Both count as `ADD_PROMO`.
 * Doesn't change the bag.
 */
export const apptentiveAddPromo = () => apptentiveEngage(ENGAGE_KEYS.ADD_PROMO);
/** Tells the feedback service that a reward or another offer was added to the bag. Doesn't change the bag. */
export const apptentiveAddReward = () => apptentiveEngage(ENGAGE_KEYS.ADD_REWARD);
/** Tells the feedback service that the customer has checked in (arrived at the restaurant to collect an order). */
export const checkInSuccess = () => apptentiveEngage(ENGAGE_KEYS.CHECK_IN_SUCCESS);
/**
 * Tells the feedback service that the customer has redeemed an offer without a promo code, such as a reward. Called
 * after the check-in for an order, not when the order is placed.
 */
export const rewardRedeemed = () => apptentiveEngage(ENGAGE_KEYS.REWARD_REDEEMED);
/**
 * Tells the feedback service that the customer has redeemed an offer with a promo code. Called after the check-in for
 * an order.
 */
export const promoRedeemed = () => apptentiveEngage(ENGAGE_KEYS.PROMO_REDEEMED);
/**
 * Tells the feedback service that the customer has responded to another company's offer, which the app shows after an
 * order.
 */
export const logOfferEngagementApptentive = () => apptentiveEngage(ENGAGE_KEYS.ROKT_ENGAGEMENT);

/** Opens the feedback service's page, on which the customer can write a message. */
export function presentMessageCenter(): void {
  void ignoreErrors(() => feedback.presentMessageCenter());
}

/**
 * Opens the feedback service's general page for messages, like `presentMessageCenter`. The page isn't about a
 * particular order.
 */
export const apptentiveOrderFeedback = () => presentMessageCenter();
