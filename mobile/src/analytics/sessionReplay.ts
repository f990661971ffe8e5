import { ignoreErrors, KETCH_OPTIONS, startWithConsent, textAt, withConsent } from '@corvane/core';
import { sessionReplay } from '@corvane/platform';
import { OrderErrorCodes } from '../config/constants/checkout';
import { EModalScreens } from '../config/navigation/routes';

/** Names for checkout's error page, by the reason. The app has no routes with these names. */
export enum EQMSpecificRoutes {
  CHECKOUT_ERROR_POS_FAILED = 'CHECKOUT_ERROR_POS_FAILED',
  PAYMENT_ERROR_MODAL = 'PAYMENT_ERROR_MODAL',
}

export const mapQMSpecificRoutesByErrorCode: Partial<Record<string, EQMSpecificRoutes>> = {
  [OrderErrorCodes.POS_FAILED]: EQMSpecificRoutes.CHECKOUT_ERROR_POS_FAILED,
  [OrderErrorCodes.PAYMENT_FAILED]: EQMSpecificRoutes.PAYMENT_ERROR_MODAL,
};

export const NATIVE_OPTIMIZELY_EVENT_ID = 574;

/** `responseError` is `undefined` unless the request has failed. */
type OrderOutcome = { responseError?: unknown };

/** Starts as soon as analytics is allowed. */
export const initializeQuantumMetric = () => startWithConsent(KETCH_OPTIONS.ANALYTICS, sessionReplay.start);

/** Despite its name, only reports the variant of an experiment. */
export const sendQMEvent = (text: string) =>
  withConsent(KETCH_OPTIONS.ANALYTICS, () => sessionReplay.sendEvent(NATIVE_OPTIMIZELY_EVENT_ID, text));

/** The route's name, or a special name for some checkout errors. */
export function getPageNameForQM(routeName: string, { responseError }: OrderOutcome): string {
  if (routeName !== EModalScreens.CHECKOUT_ERROR_MODAL) return routeName;
  return mapQMSpecificRoutesByErrorCode[textAt(responseError, 'data', 'code') ?? ''] ?? routeName;
}

/** The caller must check the customer's consent to analytics. */
export function qmLogPageName(routeName: string, outcome: OrderOutcome): void {
  void ignoreErrors(() => sessionReplay.namePage(getPageNameForQM(routeName, outcome)));
}
