import { BuildConfig, isProduction } from '../BuildConfig';

const environment = isProduction ? '' : `_${BuildConfig.ENV.toUpperCase()}`;

/** Such as "ZAQ_QA_APP_INFO", or in production "ZAQ_APP_INFO". */
export const LOG_EVENT_TYPE = `${BuildConfig.BRAND_ID}${environment}_APP_INFO`;

/** Keep the misspelling, because the logs are searched by this name. */
export const BRANCH_QUICK_LINK_ERROR = 'branch_qiuck_link_error';
/** Only for an unexpected exception, not for failed requests. */
export const MENU_REWARDS_ERROR = 'menu_rewards_error';

/** How recordings of sessions hide a field or a text. Use `ENCRYPT` for personal data. `MASK` is the default. */
export enum EQuantumPrivacy {
  ENCRYPT = 'encrypt',
  MASK = 'mask',
}
