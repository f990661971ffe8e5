import { isBrandIn } from '../brand';
import { FISERV_IFRAME_ENABLED } from '../features/payment';

// Nothing in the app uses these names. They are kept as public exports of `config/index.ts`.

export const PICKUP_DAY_FORMAT = 'EEEE';

export const MINUTES = 'minutes';

export const BANNER_HEIGHT = 40;

/**
 * 24-hour clock with leading zeros: "2024-06-05 18:07:09".
 */
export const DATE_TIME_FORMAT = 'yyyy-MM-dd HH:mm:ss';

export const DAY = 'day';

export { EPaymentErrorCode, PaymentErrorTypes } from '@corvane/core/domain';

export enum ENetworkError {
  FETCH_ERROR = 'FETCH_ERROR',
  NETWORK_ERROR = 'NETWORK_ERROR',
}

/**
 * Checks only the characters, not their order: "", "--" and "12-" match, too.
 */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;

/**
 * The outer `?` lets the empty string pass. "12345" and "12345-6789" match, but "1234" and
 * "12345-" don't.
 */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;

export {
  cancellableOrderStatusSet,
  checkInOrderStatusSet,
  orderCancelledStatusSet,
  orderErrorSetsForVerifyingExistence,
  orderFulfilledStatusSet,
} from '@corvane/core/domain';

export const TOP_PADDING_CARD_PAYMENT = 120;

export const TOP_PADDING_CARD_PAYMENT_NON_SAFEAREA = 180;

export { ECurrencyCodes, EFreedompayPaymentType, EPaymentType } from '@corvane/core';
export { MIN_MENU_REFRESH_FREQUENCY } from '@corvane/core/domain';

export const SHOULD_ADD_EXTRA_OBJECT_TO_THE_FISERV_CONFIG = isBrandIn(FISERV_IFRAME_ENABLED);

export enum ELegalInfoScreens {
  PRIVACY_POLICY = 'PRIVACY_POLICY',
  TERMS_OF_USE = 'TERMS_OF_USE',
  ACCESSIBILITY = 'ACCESSIBILITY',
  CA_TRANSPARENCY_IN_SUPPLY_CHAIN_ACT = 'CA_TRANSPARENCY_IN_SUPPLY_CHAIN_ACT',
}

/**
 * Each call returns a new function that does nothing, so an effect that depends on it would run
 * after every render.
 */
export const useNavigationDevTools = () => () => {};
