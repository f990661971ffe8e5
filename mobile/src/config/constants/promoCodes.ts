// Values of `errorReasonCode` when the back end rejects a promo code. The full stops are part of them.
export const LA_PROMO_CODE_HAS_ALREADY_BEEN_USED = 'LA_Promo_code_has_already_been_used.';
export const LA_PROMO_CODE_HAS_EXPIRED = 'LA_Promo_code_has_expired.';
export const LA_PROMO_CODE_IS_INVALID = 'LA_Promo_code_is_invalid.';
export const LA_PROMO_CODE_THRESHOLD_HAS_BEEN_REACHED = 'LA_Promo_code_threshold_has_been_reached.';
export const LA_PROMO_CODE_INVALID_LOCATION = 'LA_This_location_is_not_accepting_this_promo_code.';
export const LA_PROMO_CODE_IS_INVALID_FOR_GUEST = 'LA_Promo_code_is_invalid_for_guest.';
export const ERA_PROMO_CODE_IS_INVALID_FOR_GUEST = 'ERA_Promo_code_is_invalid_for_guests.';
export const EPS_PROMO_CODE_IS_INVALID_FOR_GUEST = 'EPS_PROMO_CODE_IS_INVALID_FOR_GUESTS';

/** Values of the application configuration's `disablePromoRole`: the customers who don't see the promo-code field. */
export enum PROMO_CODE_ROLE {
  GUEST_USERS = 'Guest Users',
  AUTHENTICATED_USERS = 'Authenticated Users',
  ALL_USERS = 'All Users',
  NO = 'no',
}

// The prefix of promo codes that give points instead of a discount.
export const POINT_BASED_PROMO_CODE_OFFER = 'PTS';
/** The prefix of promo codes that give a reward certificate. */
export const CERTIFICATE_BASED_PROMO_CODE_OFFER = 'FRC';
