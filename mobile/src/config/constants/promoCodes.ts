// The back end's reasons for rejecting promo codes (`errorReasonCode`). Keep the full stops.

export const LA_PROMO_CODE_HAS_ALREADY_BEEN_USED = 'LA_Promo_code_has_already_been_used.';
export const LA_PROMO_CODE_HAS_EXPIRED = 'LA_Promo_code_has_expired.';
export const LA_PROMO_CODE_IS_INVALID = 'LA_Promo_code_is_invalid.';
/** The code is used up. */
export const LA_PROMO_CODE_THRESHOLD_HAS_BEEN_REACHED = 'LA_Promo_code_threshold_has_been_reached.';
export const LA_PROMO_CODE_INVALID_LOCATION = 'LA_This_location_is_not_accepting_this_promo_code.';
/** A guest has entered a code for members. The next two constants mean the same. */
export const LA_PROMO_CODE_IS_INVALID_FOR_GUEST = 'LA_Promo_code_is_invalid_for_guest.';
export const ERA_PROMO_CODE_IS_INVALID_FOR_GUEST = 'ERA_Promo_code_is_invalid_for_guests.';
export const EPS_PROMO_CODE_IS_INVALID_FOR_GUEST = 'EPS_PROMO_CODE_IS_INVALID_FOR_GUESTS';

/** Who can't enter promo codes (`disablePromoCode`). `NO` excludes nobody. */
export enum PROMO_CODE_ROLE {
  GUEST_USERS = 'Guest Users',
  AUTHENTICATED_USERS = 'Authenticated Users',
  ALL_USERS = 'All Users',
  NO = 'no',
}

/** These promo codes give points instead of a discount. */
export const POINT_BASED_PROMO_CODE_OFFER = 'PTS';
/** These promo codes give a certificate instead of a discount. */
export const CERTIFICATE_BASED_PROMO_CODE_OFFER = 'FRC';
