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

/** The sample remote configuration of each brand. */
export const REMOTE_CONFIG: Record<Brand, RemoteConfig> = {
  MERVOS: EVERY_BRAND,
  // Only Mervos' app needs `showFutureOrder` to offer time slots. For the other brands, it would only replace the text
  // "ASAP" by the preparation time.
  ZAQ: { ...EVERY_BRAND, showFutureOrder: false, showTorchinRewardsMember: true },
  NOBIX: { ...EVERY_BRAND, showFutureOrder: false, showFeaturedDeals: true },
};

/** Returns an active experiment with one variable. If `value` is false, the app switches the feature off. */
export const on = (variable: string, value: unknown = true) => ({ enabled: true, variables: { [variable]: value } });

const EVERY_BRAND_EXPERIMENTS: Experiments = {
  // Without this, customers aren't asked for consent and have no cookie preferences.
  ketch_consent_flag: on('ketch_consent_enabled'),
  // Without this, there is no delivery button.
  enable_delivery_flag: on('enable_delivery_variable'),
  // Without this, the app keeps the selected restaurant after an order, and after the shopping session has expired.
  enable_clear_location_data: on('enable_clear_location_data_variable'),
  // The length of a shopping session in seconds: four hours. Without this, it never ends.
  location_data_expiry_interval: on('location_data_expiry_interval_variable', 4 * 60 * 60),
};

// Without this, the bag suggests no products at Mervos and ZAQ.
const SUGGESTED_SELL: Experiments = { suggested_sell_flag: on('suggested_sell_variable') };

/** The experiments of each brand. The app uses its default for a missing one. */
export const EXPERIMENTS: Record<Brand, Experiments> = {
  MERVOS: {
    ...EVERY_BRAND_EXPERIMENTS,
    ...SUGGESTED_SELL,
    // Off, because Mervos' customers order deliveries on the web page of a delivery partner.
    enable_delivery_flag: on('enable_delivery_variable', false),
    // Without this, customers can't redeem a deal in the restaurant, because the app shows no code for it.
    instore_redemption_flag: on('is_instore_redemption_variable'),
  },
  ZAQ: { ...EVERY_BRAND_EXPERIMENTS, ...SUGGESTED_SELL },
  NOBIX: EVERY_BRAND_EXPERIMENTS,
};
