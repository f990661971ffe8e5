import { feedback } from '@corvane/platform';
import { KETCH_OPTIONS, withConsent } from './consent';
import { ENGAGE_KEYS, type EngageKey } from './engageKeys';
import { ignoreErrors } from './ignoreErrors';

/** Reports an event to the feedback service, if the customer allows analytics. */
export const apptentiveEngage = (event: string) => withConsent(KETCH_OPTIONS.ANALYTICS, () => feedback.engage(event));
/** Reports that the customer has opened a page. */
export const apptentiveView = (key: EngageKey) => apptentiveEngage(ENGAGE_KEYS[key]);

/** Reports the event "order placed". */
export const apptentiveEngageOrderPlaced = () => apptentiveEngage(ENGAGE_KEYS.ORDER_PLACED);
/** Reports the event "location changed": the customer has picked a restaurant. */
export const apptentiveEngageLocationChanged = () => apptentiveEngage(ENGAGE_KEYS.LOCATION_CHANGED);
/** Reports the event "add to bag". Doesn't change the bag. */
export const apptentiveAddToBag = () => apptentiveEngage(ENGAGE_KEYS.ADD_TO_BAG);
/** Reports the event "remove from bag". Doesn't change the bag. */
export const apptentiveRemoveFromBag = () => apptentiveEngage(ENGAGE_KEYS.REMOVE_FROM_BAG);
/** Reports the event "add promo code". Doesn't change the bag. */
export const apptentiveAddPromo = () => apptentiveEngage(ENGAGE_KEYS.ADD_PROMO);
/** Reports the event "add reward". Doesn't change the bag. */
export const apptentiveAddReward = () => apptentiveEngage(ENGAGE_KEYS.ADD_REWARD);
/** Reports that the customer has checked in. */
export const checkInSuccess = () => apptentiveEngage(ENGAGE_KEYS.CHECK_IN_SUCCESS);
/** Reports that the customer has redeemed an offer that needs no promo code. */
export const rewardRedeemed = () => apptentiveEngage(ENGAGE_KEYS.REWARD_REDEEMED);
/** Reports that the customer has redeemed a promo code. */
export const promoRedeemed = () => apptentiveEngage(ENGAGE_KEYS.PROMO_REDEEMED);
/** Reports that the customer has responded to a partner offer. */
export const logOfferEngagementApptentive = () => apptentiveEngage(ENGAGE_KEYS.ROKT_ENGAGEMENT);

/** Opens the feedback service's page, on which the customer can write a message. */
export function presentMessageCenter(): void {
  void ignoreErrors(() => feedback.presentMessageCenter());
}

/** Does the same as `presentMessageCenter`. Despite the name, the page isn't about a certain order. */
export const apptentiveOrderFeedback = () => presentMessageCenter();
