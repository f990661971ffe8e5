import { buildValues } from '@corvane/platform';
import { ENV_IDS } from './envIds';

const APP_KEYS = [
  // The brand whose features and texts the app uses. Usually the same as `BRAND_ID`.
  'BRAND',
  // The app's own brand.
  'BRAND_ID',
  // The back end's id of the brand `BRAND_ID`.
  'BACK_END_BRAND_ID',
  'ENV',
  'SELLING_CHANNEL',
  'FEATURE',
  'APP_BUNDLE_ID',
  'APP_ANDROID_BUNDLE_ID',
  'APP_BUNDLE_ID_POSTFIX',
] as const;

const BACK_END_KEYS = [
  'BASE_API_URL',
  'BASE_API_URL_V3',
  'API_CALL_TIMEOUT',
  'API_CALL_RETRIES',
  'API_CALL_DELAY',
  'IOS_EXP_API_KEY',
  'ANDROID_EXP_API_KEY',
  'OA_APP_CARRY_IOS',
  'OA_APP_CARRY_AND',
  'LOCATION_RADIUS',
  'CRYPTO_KEY',
] as const;

const PAYMENT_KEYS = [
  'FREEDOM_PAY_BASE_API_URL',
  'PAYMENT_FRAME_ORIGINS',
  'APPLE_MERCHANT_ID',
  'GOOGLE_GATEWAY_MERCHANT_ID',
  'KOUNT_MERCHANT_ID',
] as const;

const SERVICE_KEYS = [
  'AUTH0_DOMAIN',
  'AUTH0_IOS_CLIENT_ID',
  'AUTH0_ANDROID_CLIENT_ID',
  'AUTH0_ANALYTICS',
  'GEOCODING_URL',
  'IOS_GOOGLE_API_KEY',
  'ANDROID_GOOGLE_API_KEY',
  'SPLUNK_RUM_MOBILE_KEY',
  'APPTENTIVE_IOS_KEY',
  'APPTENTIVE_IOS_SIGNATURE_KEY',
  'APPTENTIVE_ANDROID_KEY',
  'APPTENTIVE_ANDROID_SIGNATURE_KEY',
  'MOENGAGE_WORKSPACE_KEY',
  'REMOTE_CONFIG_URL',
  'EXPERIMENTS_URL',
  'CONTENT_CARDS_URL',
  'OPTIMIZELY_SDK_KEY',
  'RADAR_PUBLISHABLE_KEY',
  'ROKT_TAG_ID',
  'ROKT_VIEW_NAME',
  'PLAY_COOKIE_SALT',
] as const;

const PAGE_KEYS = [
  'WEB_URL',
  'SITE_BASE_URL',
  'TERMS_OF_USE',
  'PRIVACY_POLICY',
  'PRIVACY_POLICY_TERMS',
  'DO_NOT_SELL_MY_INFO',
  'CA_TRANSPARENCY_IN_SUPPLY_CHAIN',
  'ACCESSIBILITY',
  'FINANCIAL_INCENTIVES',
  'LOYALTY_DISCLOSURE',
  'NUTRITION_INFO',
  'CONTACT_US',
  'PROMOS',
  'FAQ',
  'GIFT_CARDS',
  'NUTRITION',
  'DELETE_ACCOUNT_URL',
  'DELIVERY_URL',
  'SHEER_ID_WEBVIEW',
  'BRANCH_ACCOUNT_LINK',
  'PLAY_FAN_HUB_URL',
  'APP_STORE_URL',
  'PLAY_STORE_URL',
] as const;

const SWITCH_KEYS = [
  'USE_V3',
  'FEATURE_DEFAULT_CARD_ENABLED',
  'MPARTICLE_ENABLED',
  'PERIMETER_X_ENABLED',
  'ROKT_ENABLED',
  'ROKT_SANDBOX',
  'TORCHIN_REWARDS_ENABLED',
] as const;

const KEYS = [...APP_KEYS, ...BACK_END_KEYS, ...PAYMENT_KEYS, ...SERVICE_KEYS, ...PAGE_KEYS, ...SWITCH_KEYS];

/** Each is a string, even a number. A key without a value is "". */
export const BuildConfig = Object.freeze(
  Object.fromEntries(KEYS.map((key) => [key, String(buildValues[key] ?? '')])) as Record<(typeof KEYS)[number], string>,
);

export const isSwitchOn = (key: (typeof SWITCH_KEYS)[number]) => BuildConfig[key] === 'true';

export const isProduction = BuildConfig.ENV === ENV_IDS.PROD;
