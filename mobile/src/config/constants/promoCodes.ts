// The back end's reasons for rejecting a promo code (`errorReasonCode`). Keep the full stops, because they are part of
// the values.
export const LA_PROMO_CODE_HAS_ALREADY_BEEN_USED = 'LA_Promo_code_has_already_been_used.';
export const LA_PROMO_CODE_HAS_EXPIRED = 'LA_Promo_code_has_expired.';
export const LA_PROMO_CODE_IS_INVALID = 'LA_Promo_code_is_invalid.';
/** The promo code has reached its limit, so it is no longer available. */
export const LA_PROMO_CODE_THRESHOLD_HAS_BEEN_REACHED = 'LA_Promo_code_threshold_has_been_reached.';
/** The selected restaurant doesn't accept the promo code. */
export const LA_PROMO_CODE_INVALID_LOCATION = 'LA_This_location_is_not_accepting_this_promo_code.';
/** Only signed-in customers can use the promo code. The back ends have three different codes for this. */
export const LA_PROMO_CODE_IS_INVALID_FOR_GUEST = 'LA_Promo_code_is_invalid_for_guest.';
/** Means the same as `LA_PROMO_CODE_IS_INVALID_FOR_GUEST`. */
export const ERA_PROMO_CODE_IS_INVALID_FOR_GUEST = 'ERA_Promo_code_is_invalid_for_guests.';
/** Means the same as `LA_PROMO_CODE_IS_INVALID_FOR_GUEST`. */
export const EPS_PROMO_CODE_IS_INVALID_FOR_GUEST = 'EPS_PROMO_CODE_IS_INVALID_FOR_GUESTS';

/** Values of `disablePromoRole` in the application configuration. It says which customers can't enter promo codes. */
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
