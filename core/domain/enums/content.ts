export enum HomeMainBannerCTA {
  PRIMARY = 'primary',
  SECONDARY = 'secondary',
}

export enum ECarouselCardButtonLinkType {
  NAVIGATION_LINK = 'NAVIGATION_LINK',
  EXTERNAL_NAVIGATION_LINK = 'EXTERNAL_NAVIGATION_LINK',
  MAPS_NAVIGATION_LINK = 'MAPS_NAVIGATION_LINK',
  CHANGE_STORE_SHOW_MENU = 'CHANGE_STORE_SHOW_MENU',
}

export enum EEarnPointsInfoButtonLinkType {
  NAVIGATION_LINK = 'NAVIGATION_LINK',
}

export enum EAppLinkAction {
  DISPATCH = 'DISPATCH',
  NAVIGATE = 'NAVIGATE',
}

export enum EAppLinkDispatchType {
  SIGN_IN = 'SIGN_IN',
  SIGN_UP = 'SIGN_UP',
  EXTERNAL_LINK = 'EXTERNAL_LINK',
}

export enum ECommunicationModalType {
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

export enum ExperienceBlockType {
  Events = 'events',
  Merch = 'merch',
}

/** Whether the remote config turns on a third-party SDK. */
export enum ESdkStatus {
  DISABLED = 'DISABLED',
  ENABLED = 'ENABLED',
  UNKNOWN = 'UNKNOWN',
}
