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

/** For monitoring. Leaves out the back end's message, because it may quote what the customer has typed. */
export function describeFailure(failure: unknown, locationId: string | undefined) {
  // If a price request can't load the time slots, `data` contains the original error.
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

/** Ignores failures while the phone is offline. Call this only for failures that the customer can't solve. */
export const reportOutage =
  (eventName: string, failure: unknown) =>
  async (_dispatch: CoreDispatch, getState: () => RootState): Promise<void> => {
    const params = describeFailure(failure, select.user.storeId(getState()));
    if (!(await network.state()).isConnected) return;
    void logger({ level: LogLevel.ERROR, eventType: LOG_EVENT_TYPE, eventName, params });
  };

/** The customer can sign in, for example, or choose another time or dish. */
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

export const addOutageListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.postTally.matchRejected,
    effect({ payload: failure }, { dispatch }) {
      // The app itself has stopped the request, for example because the restaurant has no available time.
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
