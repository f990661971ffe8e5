const fs = require('node:fs');
const { buildChoices } = require('./buildChoices');
const brands = require('./brands');
const { version } = require('../package.json');

const DEFAULT_SANDBOX_URL = 'http://localhost:4000';

const ENVIRONMENTS = 'dev demo qa uat staging prod automation automationUat automationStg'.split(' ');

const PAGES = `TERMS_OF_USE PRIVACY_POLICY PRIVACY_POLICY_TERMS DO_NOT_SELL_MY_INFO CA_TRANSPARENCY_IN_SUPPLY_CHAIN
  ACCESSIBILITY FINANCIAL_INCENTIVES LOYALTY_DISCLOSURE NUTRITION_INFO CONTACT_US PROMOS FAQ GIFT_CARDS NUTRITION
  DELETE_ACCOUNT_URL DELIVERY_URL SHEER_ID_WEBVIEW BRANCH_ACCOUNT_LINK PLAY_FAN_HUB_URL APP_STORE_URL PLAY_STORE_URL`;

// Only the sandbox accepts the default value, "sandbox". BUILD_KEYS_FILE has the real keys.
const SERVICE_KEYS = `IOS_EXP_API_KEY ANDROID_EXP_API_KEY CRYPTO_KEY IOS_GOOGLE_API_KEY ANDROID_GOOGLE_API_KEY ANDROID_MAPS_API_KEY
  SPLUNK_RUM_MOBILE_KEY APPTENTIVE_IOS_KEY APPTENTIVE_IOS_SIGNATURE_KEY APPTENTIVE_ANDROID_KEY
  APPTENTIVE_ANDROID_SIGNATURE_KEY MOENGAGE_WORKSPACE_KEY RADAR_PUBLISHABLE_KEY PLAY_COOKIE_SALT ROKT_TAG_ID
  GOOGLE_GATEWAY_MERCHANT_ID`;

// An empty value in BUILD_KEYS_FILE switches off a request header or the geofencing.
const OPTIONAL = 'IOS_EXP_API_KEY ANDROID_EXP_API_KEY OA_APP_CARRY_IOS OA_APP_CARRY_AND RADAR_PUBLISHABLE_KEY'.split(
  ' ',
);

const each = (keys, valueFor) => Object.fromEntries(keys.split(/\s+/).map((key) => [key, valueFor(key)]));

/** TERMS_OF_USE → terms-of-use, DELIVERY_URL → delivery */
const pageName = (key) => key.replace(/_URL$/, '').toLowerCase().replaceAll('_', '-');

function sandboxKeys({ id, slug }, sandbox) {
  const site = `${sandbox}/pages/${slug}`;
  return {
    ...each(PAGES, (key) => `${site}/${pageName(key)}`),
    ...each(SERVICE_KEYS, () => 'sandbox'),
    BRAND_ID: id,
    SELLING_CHANNEL: 'MOBILE',
    OA_APP_CARRY_IOS: 'OA_APP_IOS',
    OA_APP_CARRY_AND: 'OA_APP_ANDROID',
    LOCATION_RADIUS: '50',
    LINK_HOSTS: `${slug}.corvane.example`,
    WEB_URL: site,
    SITE_BASE_URL: site,
    BASE_API_URL: `${sandbox}/api`,
    BASE_API_URL_V3: `${sandbox}/api-v3`,
    GEOCODING_URL: sandbox,
    FREEDOM_PAY_BASE_API_URL: `${sandbox}/gateway`,
    PAYMENT_FRAME_ORIGINS: sandbox,
    REMOTE_CONFIG_URL: `${sandbox}/remote-config/${id}`,
    EXPERIMENTS_URL: `${sandbox}/experiments`,
    CONTENT_CARDS_URL: `${sandbox}/content-cards/${id}`,
    OPTIMIZELY_SDK_KEY: id,
    AUTH0_DOMAIN: `${sandbox}/oidc`,
    AUTH0_IOS_CLIENT_ID: slug,
    AUTH0_ANDROID_CLIENT_ID: slug,
    AUTH0_ANALYTICS: 'https://corvane.example/analytics',
    KOUNT_MERCHANT_ID: '100000',
    APPLE_MERCHANT_ID: `merchant.com.corvane.${slug}`,
  };
}

/** Without a stack, which Expo would print below the message. */
const buildError = (message) => Object.assign(new Error(message), { stack: '' });

/** Also checks that all URLs of a production build use https. */
function checkKeys(keys, brand, environment) {
  const site = 'https://sandbox';
  const samples = sandboxKeys(brand, site);
  const isEmptyOptional = (name) => keys[name] === '' && OPTIONAL.includes(name);
  const missing = Object.keys(samples).filter((name) => !keys[name] && !isEmptyOptional(name));
  if (missing.length > 0) {
    throw buildError(`BUILD_KEYS_FILE lacks ${missing.join(', ')}. mobile/build/sampleKeys.json shows each.`);
  }
  if (environment !== 'prod') return;

  // AUTH0_DOMAIN is usually a host name without a scheme. The app then uses https.
  const isBareHost = (name) => name === 'AUTH0_DOMAIN' && !keys[name].includes('://');
  const isSecure = (name) => keys[name].split(/[\s,]+/).every((address) => address.startsWith('https://'));
  const insecure = Object.keys(samples).find(
    (name) => samples[name].startsWith(site) && !isSecure(name) && !isBareHost(name),
  );
  if (insecure) throw buildError(`In a production build, ${insecure} must be an https URL.`);
}

function readKeys(file) {
  try {
    return JSON.parse(fs.readFileSync(file, 'utf8'));
  } catch (error) {
    throw buildError(`BUILD_KEYS_FILE must name a JSON file. ${error.message}`);
  }
}

let isWarningPrinted = false;

/** Unknown entries may be other tools' secrets, and anyone can read the app's code. */
function withoutUnknownKeys(keys) {
  // The sandbox's keys have every name that the app knows.
  const known = buildKeys({ SANDBOX_URL: DEFAULT_SANDBOX_URL });
  const isKnown = (name) => Object.hasOwn(known, name);
  const unknown = Object.keys(keys).filter((name) => !isKnown(name) && name !== '//');
  // Once, although Expo reads the keys several times for each build.
  if (unknown.length > 0 && !isWarningPrinted) {
    console.warn(`The app doesn't know these entries of BUILD_KEYS_FILE, and leaves them out: ${unknown.join(', ')}.`);
    isWarningPrinted = true;
  }
  return Object.fromEntries(Object.entries(keys).filter(([name]) => isKnown(name)));
}

function brandNamed(name) {
  const brand = Object.entries(brands).find(([key]) => key.toLowerCase() === name.toLowerCase())?.[1];
  if (!brand) throw buildError(`Unknown brand "${name}". Choose one of ${Object.keys(brands).join(', ')}.`);
  return brand;
}

const chosenBrand = (env = buildChoices()) => brandNamed(env.BRAND || 'Mervos');

/** The brand whose features, look and texts this one has, usually itself. */
const modelOf = (brand) => (brand.like ? brandNamed(brand.like) : brand);

/**
 * All values that are fixed in a build. BUILD_KEYS_FILE names a JSON file with the URLs and keys of real servers, which
 * must stay outside the repository.
 */
function buildKeys(env = buildChoices()) {
  const brand = chosenBrand(env);
  const environment = env.APP_ENV || 'dev';
  if (!ENVIRONMENTS.includes(environment)) {
    throw buildError(`Unknown environment "${environment}". Choose one of ${ENVIRONMENTS.join(', ')}.`);
  }
  if (environment === 'prod' && !env.BUILD_KEYS_FILE) throw buildError('A production build needs BUILD_KEYS_FILE.');

  // In BUILD_KEYS_FILE, BRAND_ID is the back end's id for the brand.
  const { BRAND_ID: backEndId, ...keys } = env.BUILD_KEYS_FILE
    ? withoutUnknownKeys(readKeys(env.BUILD_KEYS_FILE))
    : sandboxKeys(brand, env.SANDBOX_URL || DEFAULT_SANDBOX_URL);
  if (env.BUILD_KEYS_FILE) checkKeys({ BRAND_ID: backEndId, ...keys }, brand, environment);

  return {
    BRAND: modelOf(brand).id,
    BRAND_ID: brand.id,
    FEATURE: 'DEFAULT',
    PLATFORM_OS: env.APP_OS || '',
    APP_VERSION: version,
    BUILD_NUMBER: env.BUILD_NUMBER || '1',
    APP_BUNDLE_ID: `com.corvane.${brand.slug}`,
    APP_ANDROID_BUNDLE_ID: `com.corvane.${brand.slug}`,
    APP_BUNDLE_ID_POSTFIX: environment === 'prod' ? '' : `.${environment.toLowerCase()}`,
    API_CALL_TIMEOUT: '20000',
    API_CALL_RETRIES: '3',
    API_CALL_DELAY: '500',
    USE_V3: 'true',
    FEATURE_DEFAULT_CARD_ENABLED: 'true',
    MPARTICLE_ENABLED: 'true',
    PERIMETER_X_ENABLED: 'true',
    TORCHIN_REWARDS_ENABLED: String(modelOf(brand) === brands.ZAQ),
    ROKT_ENABLED: 'true',
    ROKT_SANDBOX: String(environment !== 'prod'),
    ROKT_VIEW_NAME: 'OrderConfirmation',
    ...keys,
    BACK_END_BRAND_ID: backEndId,
    ENV: environment,
  };
}

module.exports = { brandNamed, buildKeys, chosenBrand, DEFAULT_SANDBOX_URL, modelOf };
