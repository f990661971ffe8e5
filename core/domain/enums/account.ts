/** Whether the login page opens for a sign-up or a sign-in. */
export enum ELoginOptions {
  SIGNUP = 'signup',
  SIGNIN = 'signin',
}

/** The channels on which a customer can receive offers. */
export enum EPromotionsOptions {
  EMAIL = 'EMAIL',
  SMS = 'SMS',
}

/**
 * The values of `pushState`: whether the customer wants notifications. The phone stores these numbers, so they must not
 * change.
 */
export enum EPushState {
  /** The customer has seen the app's question about notifications, but hasn't turned them on. */
  SELECTED = 0,
  ENABLED = 1,
  /**
   * The customer has turned notifications off in the app, or denied the permission on Android. On iPhones, a denial
   * counts as `SELECTED`.
   */
  DISABLED = 2,
}

/**
 * How the customer has updated their profile: in a prompt that the app has opened (`PROMPT`), or anywhere else
 * (`PROFILE`).
 */
export enum EUpdatingFlow {
  PROFILE = 'PROFILE',
  PROMPT = 'PROMPT',
}

/** Where a new profile picture comes from. */
export enum ESource_Type {
  CAMERA = 'CAMERA',
  GALLERY = 'GALLERY',
}

/** How the customer gets the one-time code that confirms their phone number (multi-factor authentication, MFA). */
export enum EMfaCodeSendAs {
  SMS = 'SMS',
}

/** The country codes for phone numbers, without the "+". */
export enum EPhoneCountryCode {
  US = '1',
}
