export type PickUpInstruction = { instruction: string; type?: string; serviceType?: string; isGo?: boolean };

/** The back end's switches and intervals for the app. */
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
  /** Minutes. */
  configurationRefreshFrequency?: number;
  personalizationRefreshFrequency?: number;
  /** Milliseconds. */
  unavailableMenuServiceFrequency?: number;
  menuRefreshFrequency?: number;
  disableUnavailableMenuService?: boolean;
  disableReloadGiftCard?: boolean;
  disableMParticle?: boolean;
  disablePayWithGiftCard?: boolean;
  disableSplitPayment?: boolean;
  /** "no", or the kind of customers who may not enter promo codes. */
  disablePromoCode?: string;
  disablePromocodeMessage?: boolean;
  disableJoinNowBanner?: string;
  maxReloadAmount?: number;
  minReloadAmount?: number;
  /** Amounts by option id. */
  suggestReloadAmountOptions?: Record<string, number>;
  disableTips?: boolean;
  pickUpInstructions?: PickUpInstruction[];
  deliveryMobileUrl?: string;
};

export type AppVersion = { UPDATE_REQUIRED?: boolean; appLink?: string; config?: ApplicationConfig };

export type RemoteConfigValues = Record<string, { _value: string } | undefined>;
