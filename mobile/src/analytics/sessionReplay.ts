import { ignoreErrors, KETCH_OPTIONS, startWithConsent, textAt, withConsent } from '@corvane/core';
import { sessionReplay } from '@corvane/platform';
import { OrderErrorCodes } from '../config/constants/checkout';
import { EModalScreens } from '../config/navigation/routes';

/**
 * The names of checkout's error page in session replay if the order failed for certain reasons. Otherwise, the page has
 * its route's name.
 */
export enum EQMSpecificRoutes {
  CHECKOUT_ERROR_POS_FAILED = 'CHECKOUT_ERROR_POS_FAILED',
  PAYMENT_ERROR_MODAL = 'PAYMENT_ERROR_MODAL',
}

/** Maps the back end's error codes to the names of checkout's error page in session replay. */
export const mapQMSpecificRoutesByErrorCode: Partial<Record<string, EQMSpecificRoutes>> = {
  [OrderErrorCodes.POS_FAILED]: EQMSpecificRoutes.CHECKOUT_ERROR_POS_FAILED,
  [OrderErrorCodes.PAYMENT_FAILED]: EQMSpecificRoutes.PAYMENT_ERROR_MODAL,
};

/** The event id under which the replay service receives the decisions of experiments. */
export const NATIVE_OPTIMIZELY_EVENT_ID = 574;

/** How placing the order ended. `responseError` is the back end's error if it failed. */
type OrderOutcome = { responseError?: unknown };

/** Starts session replay once the customer allows analytics. */
export const initializeQuantumMetric = () => startWithConsent(KETCH_OPTIONS.ANALYTICS, sessionReplay.start);

/** Sends an experiment's decision to session replay. */
export const sendQMEvent = (text: string) =>
  withConsent(KETCH_OPTIONS.ANALYTICS, () => sessionReplay.sendEvent(NATIVE_OPTIMIZELY_EVENT_ID, text));

/**
 * Returns the name under which session replay (Quantum Metric) records a page. This is the route's name, but for
 * checkout's error page it can depend on the error.
 */
export function getPageNameForQM(routeName: string, { responseError }: OrderOutcome): string {
  if (routeName !== EModalScreens.CHECKOUT_ERROR_MODAL) return routeName;
  return mapQMSpecificRoutesByErrorCode[textAt(responseError, 'data', 'code') ?? ''] ?? routeName;
}

/** Tells the replay service which page is open. The caller must check the customer's consent to analytics. */
export function qmLogPageName(routeName: string, outcome: OrderOutcome): void {
  void ignoreErrors(() => sessionReplay.namePage(getPageNameForQM(routeName, outcome)));
}
