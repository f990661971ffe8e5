/** The style of the button ("call to action", CTA) in the home page's main banner. */
export enum HomeMainBannerCTA {
  PRIMARY = 'primary',
  SECONDARY = 'secondary',
}

/** What the button on a promotion card opens, such as the menu. A restaurant's page shows these cards in a carousel. */
export enum ECarouselCardButtonLinkType {
  NAVIGATION_LINK = 'NAVIGATION_LINK',
  EXTERNAL_NAVIGATION_LINK = 'EXTERNAL_NAVIGATION_LINK',
  MAPS_NAVIGATION_LINK = 'MAPS_NAVIGATION_LINK',
  CHANGE_STORE_SHOW_MENU = 'CHANGE_STORE_SHOW_MENU',
}

/** The link type of a button in the texts about earning points. Not used at present. */
export enum EEarnPointsInfoButtonLinkType {
  NAVIGATION_LINK = 'NAVIGATION_LINK',
}

/** What a button or link from the back end does. */
export enum EAppLinkAction {
  /** Run the action that `dispatchType` names, such as the sign-in. */
  DISPATCH = 'DISPATCH',
  /** Open a page of the app, or the URL in `additionalData`. */
  NAVIGATE = 'NAVIGATE',
}

/** What a button or link starts if its action (`EAppLinkAction`) is `DISPATCH`, such as the sign-in. */
export enum EAppLinkDispatchType {
  SIGN_IN = 'SIGN_IN',
  SIGN_UP = 'SIGN_UP',
  EXTERNAL_LINK = 'EXTERNAL_LINK',
}

/** The modals about the rewards program. Each value is the `id` of a modal's content. */
export enum ECommunicationModalType {
  /**
   * Not a placeholder: a modal's `id` can really be "id". A link can open this modal, but the app doesn't open it by
   * itself.
   */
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

/** The style of a button ("call to action", CTA) in a modal about the rewards program. */
export enum ECTAType {
  Primary = 'primary',
  Secondary = 'secondary',
}

/**
 * The sections of the rewards page that show events and merchandise. Each value is the `id` of an `ExperienceBlock`.
 */
export enum ExperienceBlockType {
  Events = 'events',
  Merch = 'merch',
}

/** The state of a third-party SDK's flag in the remote config. `UNKNOWN` means that the flag is missing. */
export enum ESdkStatus {
  DISABLED = 'DISABLED',
  ENABLED = 'ENABLED',
  UNKNOWN = 'UNKNOWN',
}
