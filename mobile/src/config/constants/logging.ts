import { BuildConfig, isProduction } from '../BuildConfig';

const environment = isProduction ? '' : `_${BuildConfig.ENV.toUpperCase()}`;

/** The `eventType` of general log entries, such as "ZAQ_QA_APP_INFO", or "ZAQ_APP_INFO" in production. */
export const LOG_EVENT_TYPE = `${BuildConfig.BRAND_ID}${environment}_APP_INFO`;

/**
 * The name of the log entry for a deep link that failed. Keep the misspelling, because the logs are searched by this
 * name.
 */
export const BRANCH_QUICK_LINK_ERROR = 'branch_qiuck_link_error';
/**
 * The name of the log entry if the customer's rewards couldn't be loaded. The app loads them after the restaurant's
 * menu.
 */
export const MENU_REWARDS_ERROR = 'menu_rewards_error';

/** How session recordings hide what a customer types into a field. */
export enum EQuantumPrivacy {
  ENCRYPT = 'encrypt',
  MASK = 'mask',
}
