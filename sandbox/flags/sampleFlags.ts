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
  // Only Mervos' time slots depend on `showFutureOrder`.
  ZAQ: { ...EVERY_BRAND, showFutureOrder: false, showTorchinRewardsMember: true },
  NOBIX: { ...EVERY_BRAND, showFutureOrder: false, showFeaturedDeals: true },
};

export const on = (variable: string, value: unknown = true) => ({ enabled: true, variables: { [variable]: value } });

const EVERY_BRAND_EXPERIMENTS: Experiments = {
  // Without it nobody is asked for consent, and the cookie preferences are missing.
  ketch_consent_flag: on('ketch_consent_enabled'),
  // Without it there is no delivery button.
  enable_delivery_flag: on('enable_delivery_variable'),
  // Without it the shopping session is neither stored nor checked.
  enable_clear_location_data: on('enable_clear_location_data_variable'),
  // Without it the shopping session never ends; four hours.
  location_data_expiry_interval: on('location_data_expiry_interval_variable', 4 * 60 * 60),
};

// Without it the bag of these two brands suggests no products.
const SUGGESTED_SELL: Experiments = { suggested_sell_flag: on('suggested_sell_variable') };

/** A flag that is not listed leaves the app with its default. */
export const EXPERIMENTS: Record<Brand, Experiments> = {
  MERVOS: {
    ...EVERY_BRAND_EXPERIMENTS,
    ...SUGGESTED_SELL,
    // Mervos hands deliveries over to a partner's page, so its app cannot confirm an address.
    enable_delivery_flag: on('enable_delivery_variable', false),
    // Without it a deal has no code to show at the counter.
    instore_redemption_flag: on('is_instore_redemption_variable'),
  },
  ZAQ: { ...EVERY_BRAND_EXPERIMENTS, ...SUGGESTED_SELL },
  NOBIX: EVERY_BRAND_EXPERIMENTS,
};
