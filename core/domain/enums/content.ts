export enum HomeMainBannerCTA {
  PRIMARY = 'primary',
  SECONDARY = 'secondary',
}

/** What a restaurant's promotion cards open. */
export enum ECarouselCardButtonLinkType {
  NAVIGATION_LINK = 'NAVIGATION_LINK',
  EXTERNAL_NAVIGATION_LINK = 'EXTERNAL_NAVIGATION_LINK',
  MAPS_NAVIGATION_LINK = 'MAPS_NAVIGATION_LINK',
  CHANGE_STORE_SHOW_MENU = 'CHANGE_STORE_SHOW_MENU',
}

/** Unused. */
export enum EEarnPointsInfoButtonLinkType {
  NAVIGATION_LINK = 'NAVIGATION_LINK',
}

export enum EAppLinkAction {
  /** Run the action that `dispatchType` names, such as the sign-in. */
  DISPATCH = 'DISPATCH',
  /** Open a page of the app, or the URL in `additionalData`. */
  NAVIGATE = 'NAVIGATE',
}

export enum EAppLinkDispatchType {
  SIGN_IN = 'SIGN_IN',
  SIGN_UP = 'SIGN_UP',
  EXTERNAL_LINK = 'EXTERNAL_LINK',
}

/** Each value is the `id` of a modal's content. */
export enum ECommunicationModalType {
  /** The value really is "id". Only a link opens this modal. */
  Id = 'id',
  PreLaunch = 'pre-launch',
  PostLaunchMember = 'post-launch-member',
  PostLaunchGuest = 'post-launch-guest',
  Enrollment = 'enrollment',
  FavoriteTeams = 'favorite-teams',
  EarningEliteTierStatus = 'earning-elite-tier-status',
  EarningEliteTierStatusApp = 'earning-elite-tier-status-app',
  UnredeemedCertificate = 'unredeemed-certificate',
  AdHoc = 'adhoc',
}

export enum ECTAType {
  Primary = 'primary',
  Secondary = 'secondary',
}

/** Each value is the `id` of an `ExperienceBlock` on the rewards page. */
export enum ExperienceBlockType {
  Events = 'events',
  Merch = 'merch',
}

/** `UNKNOWN` means that the flag is missing. */
export enum ESdkStatus {
  DISABLED = 'DISABLED',
  ENABLED = 'ENABLED',
  UNKNOWN = 'UNKNOWN',
}
