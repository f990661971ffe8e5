export enum ELoginOptions {
  SIGNUP = 'signup',
  SIGNIN = 'signin',
}

export enum EPromotionsOptions {
  EMAIL = 'EMAIL',
  SMS = 'SMS',
}

/** The phone stores these numbers, so they must not change. */
export enum EPushState {
  /** The customer has seen the app's question about notifications, but hasn't turned them on. */
  SELECTED = 0,
  ENABLED = 1,
  /** Turned off in the app, or denied on Android. On iPhones, a denial counts as `SELECTED`. */
  DISABLED = 2,
}

/** `PROMPT`: in a prompt that the app has opened. `PROFILE`: anywhere else. */
export enum EUpdatingFlow {
  PROFILE = 'PROFILE',
  PROMPT = 'PROMPT',
}

export enum ESource_Type {
  CAMERA = 'CAMERA',
  GALLERY = 'GALLERY',
}

export enum EMfaCodeSendAs {
  SMS = 'SMS',
}

/** Without the "+". */
export enum EPhoneCountryCode {
  US = '1',
}
