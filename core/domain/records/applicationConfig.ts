/** How to get the order. At `ZAQ`, `isGo` marks steps for restaurants without table service. */
export type PickUpInstruction = { instruction: string; type?: string; serviceType?: string; isGo?: boolean };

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
  /** In minutes. If the configuration is older than this, `refreshApplicationConfig` loads it again. */
  configurationRefreshFrequency?: number;
  personalizationRefreshFrequency?: number;
  /** How often to request the sold-out products, in milliseconds. There is a minimum. */
  unavailableMenuServiceFrequency?: number;
  /** How often to reload the menu, in milliseconds. There is a minimum. */
  menuRefreshFrequency?: number;
  disableUnavailableMenuService?: boolean;
  disableReloadGiftCard?: boolean;
  disableMParticle?: boolean;
  disablePayWithGiftCard?: boolean;
  disableSplitPayment?: boolean;
  /** Who can't enter promo codes at `ZAQ`, such as "Guest Users". "no" excludes nobody. */
  disablePromoCode?: string;
  disablePromocodeMessage?: boolean;
  disableJoinNowBanner?: string;
  maxReloadAmount?: number;
  minReloadAmount?: number;
  /** Suggested top-ups of a gift card, by option id. */
  suggestReloadAmountOptions?: Record<string, number>;
  disableTips?: boolean;
  pickUpInstructions?: PickUpInstruction[];
  deliveryMobileUrl?: string;
};

export type AppVersionResponse = { UPDATE_REQUIRED?: boolean; appLink?: string; config?: ApplicationConfig };

/** Each `_value` is a string, such as "true". */
export type RemoteConfigValues = Record<string, { _value: string } | undefined>;
