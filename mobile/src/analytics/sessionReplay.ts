import { ignoreErrors, KETCH_OPTIONS, startWithConsent, textAt, withConsent } from '@corvane/core';
import { sessionReplay } from '@corvane/platform';
import { OrderErrorCodes } from '../config/constants/checkout';
import { EModalScreens } from '../config/navigation/routes';

/**
 * Names for checkout's error page in Quantum Metric ("QM"), the session-replay service. Each name shows why the order
 * failed. The app has no routes with these names.
 */
export enum EQMSpecificRoutes {
  CHECKOUT_ERROR_POS_FAILED = 'CHECKOUT_ERROR_POS_FAILED',
  PAYMENT_ERROR_MODAL = 'PAYMENT_ERROR_MODAL',
}

/**
 * The names under which Quantum Metric ("QM", session replay) records checkout's error page, by the back end's error
 * code.
 */
export const mapQMSpecificRoutesByErrorCode: Partial<Record<string, EQMSpecificRoutes>> = {
  [OrderErrorCodes.POS_FAILED]: EQMSpecificRoutes.CHECKOUT_ERROR_POS_FAILED,
  [OrderErrorCodes.PAYMENT_FAILED]: EQMSpecificRoutes.PAYMENT_ERROR_MODAL,
};

/**
 * The id of the session-replay event that reports the customer's variant of an Optimizely experiment. "Native" has no
 * meaning here.
 */
export const NATIVE_OPTIMIZELY_EVENT_ID = 574;

/** The result of the request that places the order. `responseError` is `undefined` unless the request has failed. */
type OrderOutcome = { responseError?: unknown };

/** Starts session replay as soon as analytics is allowed. */
export const initializeQuantumMetric = () => startWithConsent(KETCH_OPTIONS.ANALYTICS, sessionReplay.start);

/**
 * Tells Quantum Metric ("QM"), the session-replay service, which variant of an experiment the customer gets. Does
 * nothing unless analytics are allowed.
 */
export const sendQMEvent = (text: string) =>
  withConsent(KETCH_OPTIONS.ANALYTICS, () => sessionReplay.sendEvent(NATIVE_OPTIMIZELY_EVENT_ID, text));

/**
 * Returns the route's name, or a special name for some checkout errors. The replay service Quantum Metric ("QM")
 * records the page under this name.
 */
export function getPageNameForQM(routeName: string, { responseError }: OrderOutcome): string {
  if (routeName !== EModalScreens.CHECKOUT_ERROR_MODAL) return routeName;
  return mapQMSpecificRoutesByErrorCode[textAt(responseError, 'data', 'code') ?? ''] ?? routeName;
}

/**
 * Tells Quantum Metric ("QM"), the session-replay service, which page is open. The caller must check the customer's
 * consent to analytics.
 */
export function qmLogPageName(routeName: string, outcome: OrderOutcome): void {
  void ignoreErrors(() => sessionReplay.namePage(getPageNameForQM(routeName, outcome)));
}
