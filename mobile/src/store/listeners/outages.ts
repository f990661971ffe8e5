import { type CallError, fieldAt, type ListenerRegistrar, LogLevel, logger, textAt } from '@corvane/core';
import { LOG_EVENT_TYPE } from '../../config/constants/logging';
import { select } from '../select/select';

const FIRST_SERVER_ERROR = 500;

/**
 * Names a failed call to whoever watches the services. The back end's message may quote what the customer has typed, so
 * it stays out.
 */
export function factsOf(failure: unknown, locationId: string | undefined) {
  // A call that has failed with another one tells that call's error in its own.
  const cause = fieldAt(failure, 'data', 'status') ? fieldAt(failure, 'data') : failure;
  return {
    status: fieldAt(cause, 'status'),
    code: textAt(cause, 'data', 'code') ?? textAt(cause, 'errorCode'),
    type: textAt(cause, 'data', 'type'),
    locationId,
  };
}

const isRefusal = ({ status }: { status?: unknown }) => typeof status === 'number' && status < FIRST_SERVER_ERROR;

/** By signing in, or with another time, dish or restaurant. */
function canCustomerMend({ isSignedOut, meta: { isLocationChange: _, ...reasons } = {} }: CallError): boolean {
  return !!isSignedOut || Object.values(reasons).some((reason) => (Array.isArray(reason) ? reason.length > 0 : reason));
}

/** Nobody can order while prices or promo codes can't be had. */
export const addOutageListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const report = (eventName: string, params: object) =>
    void logger({ level: LogLevel.ERROR, eventType: LOG_EVENT_TYPE, eventName, params });

  startListening({
    matcher: endpoints.postTally.matchRejected,
    effect({ payload: failure }, { getState }) {
      if (!failure || canCustomerMend(failure)) return;
      const facts = factsOf(failure, select.user.storeId(getState()));
      // Without a call that has failed, the restaurant has no time to offer, or none is chosen.
      if (facts.status !== 'CUSTOM_ERROR') report('pricing_failure', facts);
    },
  });
  startListening({
    matcher: endpoints.applyPromoCode.matchRejected,
    effect({ payload: failure }, { getState }) {
      if (!failure || isRefusal(failure)) return;
      report('promo_code_failure', factsOf(failure, select.user.storeId(getState())));
    },
  });
};
