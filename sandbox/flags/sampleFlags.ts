import type { Brand } from '../brand';
import type { Experiments, RemoteConfig } from './flags';

const EVERY_BRAND: RemoteConfig = {
  useV3: false,
  enableGuestCheckout: true,
  enableFarAwayModal: true,
  enableMFA: true,
  enablePickupAndDeliveryButtons: true,
  showApplePay: true,
  showDeleteAccount: true,
  showFutureOrder: true,
  showGooglePay: true,
  showMarketingSignup: true,
  showNoTip: true,
  showOptimizelyEnabled: true,
  showPromocode: true,
  showQuantumMetric: true,
  showSaveFavoriteLocation: true,
  showSuggestedSell: true,
};

export const REMOTE_CONFIG: Record<Brand, RemoteConfig> = {
  MERVOS: EVERY_BRAND,
  ZAQ: { ...EVERY_BRAND, showTorchinRewardsMember: true },
  NOBIX: { ...EVERY_BRAND, showFeaturedDeals: true },
};

/** A flag that is not listed leaves the app with its default. */
export const EXPERIMENTS: Record<Brand, Experiments> = { MERVOS: {}, ZAQ: {}, NOBIX: {} };
