import { BuildConfig, isProduction } from '../BuildConfig';

const environment = isProduction ? '' : `_${BuildConfig.ENV.toUpperCase()}`;

/**
 * The `eventType` of many log entries. Contains the brand and the environment, as in "ZAQ_QA_APP_INFO". In production,
 * it only contains the brand: "ZAQ_APP_INFO".
 */
export const LOG_EVENT_TYPE = `${BuildConfig.BRAND_ID}${environment}_APP_INFO`;

/**
 * The name of the log entry if a deep link couldn't be read. Keep the misspelling, because the logs are searched by
 * this name.
 */
export const BRANCH_QUICK_LINK_ERROR = 'branch_qiuck_link_error';
/**
 * The name of the log entry for an unexpected exception while the app loads the menu and the rewards. Failed requests
 * don't cause this log entry.
 */
export const MENU_REWARDS_ERROR = 'menu_rewards_error';

/**
 * How Quantum Metric, the session-replay service, hides the content of a field or a text. Use `ENCRYPT` for personal
 * data, such as names. `MASK` is the default.
 */
export enum EQuantumPrivacy {
  ENCRYPT = 'encrypt',
  MASK = 'mask',
}
