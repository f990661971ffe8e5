import type { Brand } from '../brand';
import type { Experiments, RemoteConfig } from './flags';

const EVERY_BRAND: RemoteConfig = {
  useV3: false,
  enableGuestCheckout: true,
  enableFarAwayModal: true,
  enableMFA: true,
  enablePickupAndDeliveryButtons: true,
  enableHapticPattern: true,
  includeVisaCheckMark: true,
  showApplePay: true,
  showAutoFillPayWithCreditCard: true,
  showAutoFillProfilePage: true,
  showFutureOrder: true,
  showGooglePay: true,
  showMarketingSignup: true,
  showMasterCardAnimation: true,
  showNoTip: true,
  showOptimizelyEnabled: true,
  showPromocode: true,
  showQuantumMetric: true,
  showSaveFavoriteLocation: true,
  showSuggestedSell: true,
  showVisaAnimation: true,
};

export const REMOTE_CONFIG: Record<Brand, RemoteConfig> = {
  MERVOS: EVERY_BRAND,
  // At ZAQ and Nobix, customers can order for later even without `showFutureOrder`.
  ZAQ: { ...EVERY_BRAND, showFutureOrder: false, showTorchinRewardsMember: true },
  NOBIX: { ...EVERY_BRAND, showFutureOrder: false, showFeaturedDeals: true },
};

/** The value `false` switches the feature off. */
export const flagWith = (variable: string, value: unknown = true) => ({
  enabled: true,
  variables: { [variable]: value },
});

const EVERY_BRAND_EXPERIMENTS: Experiments = {
  // Turns on the consent banner and the cookie preferences.
  ketch_consent_flag: flagWith('ketch_consent_enabled'),
  enable_delivery_flag: flagWith('enable_delivery_variable'),
  // The app forgets the restaurant after an order. `location_data_expiry_interval` has no effect without this flag.
  enable_clear_location_data: flagWith('enable_clear_location_data_variable'),
  // After this many seconds away, the app forgets the restaurant and the bag. Without this flag, it keeps both.
  location_data_expiry_interval: flagWith('location_data_expiry_interval_variable', 4 * 60 * 60),
};

// The bag suggests products if `showSuggestedSell` (see above) is on, too. Nobix's bag suggests none.
const SUGGESTED_SELL: Experiments = { suggested_sell_flag: flagWith('suggested_sell_variable') };

/** If a flag is missing, the app uses its own default. */
export const EXPERIMENTS: Record<Brand, Experiments> = {
  MERVOS: {
    ...EVERY_BRAND_EXPERIMENTS,
    ...SUGGESTED_SELL,
    // Mervos' customers order deliveries on the web page of a delivery partner.
    enable_delivery_flag: flagWith('enable_delivery_variable', false),
    // Shows a code by which customers can redeem a deal in the restaurant.
    instore_redemption_flag: flagWith('is_instore_redemption_variable'),
  },
  ZAQ: { ...EVERY_BRAND_EXPERIMENTS, ...SUGGESTED_SELL },
  NOBIX: EVERY_BRAND_EXPERIMENTS,
};
