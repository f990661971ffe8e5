/**
 * A step that tells the customer how to get their order. At `ZAQ`, `isGo` marks steps for restaurants without table
 * service.
 */
export type PickUpInstruction = { instruction: string; type?: string; serviceType?: string; isGo?: boolean };

/** The settings that the back end sends to the app. */
export type ApplicationConfig = {
  name?: string;
  enableApplePay?: boolean;
  enableGooglePay?: boolean;
  enableBranchIO?: boolean;
  enableOA?: boolean;
  enableProductQuantifier?: boolean;
  enableFavoriteItems?: boolean;
  enableSocialSharing?: boolean;
  enableExclusivePerksCTA?: boolean;
  enableBadges?: boolean;
  enableStoreFrontDelivery?: boolean;
  enablePickupOptions?: boolean;
  shouldShowTeacherVerification?: boolean;
  noTipOptionAllowed?: boolean;
  /** How old the configuration must be before `refreshApplicationConfig` loads it again, in minutes. */
  configurationRefreshFrequency?: number;
  personalizationRefreshFrequency?: number;
  /** The interval at which the app requests the sold-out products, in milliseconds. The app enforces a minimum. */
  unavailableMenuServiceFrequency?: number;
  /** The interval at which the app loads the menu again, in milliseconds. The app enforces a minimum. */
  menuRefreshFrequency?: number;
  disableUnavailableMenuService?: boolean;
  disableReloadGiftCard?: boolean;
  disableMParticle?: boolean;
  disablePayWithGiftCard?: boolean;
  disableSplitPayment?: boolean;
  /**
   * The group of customers that can't enter promo codes, such as "Guest Users". "no" excludes nobody. Only `ZAQ` uses
   * this setting.
   */
  disablePromoCode?: string;
  disablePromocodeMessage?: boolean;
  disableJoinNowBanner?: string;
  maxReloadAmount?: number;
  minReloadAmount?: number;
  /** The amounts that the app suggests for topping up a gift card. The keys are the ids of the options. */
  suggestReloadAmountOptions?: Record<string, number>;
  disableTips?: boolean;
  pickUpInstructions?: PickUpInstruction[];
  deliveryMobileUrl?: string;
};

/** The response of `getAppVersion`: whether this version of the app must be updated, and the app's settings. */
export type AppVersionResponse = { UPDATE_REQUIRED?: boolean; appLink?: string; config?: ApplicationConfig };

/** The remote flags by name. Each `_value` is a string, such as "true". */
export type RemoteConfigValues = Record<string, { _value: string } | undefined>;
