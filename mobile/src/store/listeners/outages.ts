import {
  type CallError,
  type CoreDispatch,
  fieldAt,
  isRejectedOrBlocked,
  type ListenerRegistrar,
  LogLevel,
  logger,
  type RootState,
  textAt,
} from '@corvane/core';
import { network } from '@corvane/platform';
import { isAnyOf } from '@reduxjs/toolkit';
import { LOG_EVENT_TYPE } from '../../config/constants/logging';
import { select } from '../select/select';

/**
 * Describes a failed call for monitoring. Leaves out the back end's message, because it may quote what the customer has
 * typed.
 */
export function describeFailure(failure: unknown, locationId: string | undefined) {
  // A price request may have to load the time slots first. If they fail to load, the failure's `data` contains the
  // original error. Describe this error instead.
  const hasCause = typeof fieldAt(failure, 'status') === 'string' && fieldAt(failure, 'data', 'status');
  const cause = hasCause ? fieldAt(failure, 'data') : failure;
  const isSignInUnconfirmed = fieldAt(cause, 'isSignInUnconfirmed');
  return {
    status: fieldAt(cause, 'status'),
    code: isSignInUnconfirmed ? 'SIGN_IN_UNCONFIRMED' : (textAt(cause, 'data', 'code') ?? textAt(cause, 'errorCode')),
    type: textAt(cause, 'data', 'type'),
    locationId,
  };
}

/**
 * Logs a failure, unless the phone is offline, because then the services may be fine. Call this only for failures that
 * the customer can't solve.
 */
export const reportOutage =
  (eventName: string, failure: unknown) =>
  async (_dispatch: CoreDispatch, getState: () => RootState): Promise<void> => {
    const params = describeFailure(failure, select.user.storeId(getState()));
    if (!(await network.state()).isConnected) return;
    void logger({ level: LogLevel.ERROR, eventType: LOG_EVENT_TYPE, eventName, params });
  };

/** True if the customer can solve the problem, for example by signing in, or by choosing another time or dish. */
function canCustomerSolve({ isSignedOut, meta = {} }: CallError): boolean {
  const { unavailableItemsIds = [], priceChangesItems = [], tallyMaxValueValidationErrors = [] } = meta;
  return (
    !!isSignedOut ||
    !!meta.offerValidationError ||
    !!meta.timeValidationError ||
    !!meta.locationFacilityValidationError ||
    [...unavailableItemsIds, ...priceChangesItems, ...tallyMaxValueValidationErrors].length > 0
  );
}

/**
 * Logs failures to load prices, to apply promo codes, and to open the payment gateway's card form. Leaves out problems
 * that the customer can solve.
 */
export const addOutageListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.postTally.matchRejected,
    effect({ payload: failure }, { dispatch }) {
      // True if the app itself has stopped the price request, for example because the restaurant has no available time.
      const isErrorOfApp = describeFailure(failure, undefined).status === 'CUSTOM_ERROR';
      if (failure && !isErrorOfApp && !canCustomerSolve(failure))
        void dispatch(reportOutage('pricing_failure', failure));
    },
  });
  startListening({
    matcher: endpoints.applyPromoCode.matchRejected,
    effect({ payload: failure }, { dispatch }) {
      if (failure && !isRejectedOrBlocked(failure)) void dispatch(reportOutage('promo_code_failure', failure));
    },
  });
  const hasNoCardForm = isAnyOf(
    endpoints.FPPaymentInitialization.matchRejected,
    endpoints.fiServPaymentInitialization.matchRejected,
    endpoints.addFPCardInitialization.matchRejected,
    endpoints.addFiServCardInitialization.matchRejected,
    endpoints.addGiftCardInitialization.matchRejected,
  );
  startListening({
    matcher: hasNoCardForm,
    effect({ payload: failure }, { dispatch }) {
      if (failure && !canCustomerSolve(failure)) void dispatch(reportOutage('card_form_failure', failure));
    },
  });
};
