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
 * Names a failed call to whoever watches the services. The back end's message may quote what the customer has typed, so
 * it stays out.
 */
export function describeFailure(failure: unknown, locationId: string | undefined) {
  // A call that has failed with another one tells that call's error in its own. A server's answer has a number as status,
  // and may hold a `status` of its own.
  const isWrapped = typeof fieldAt(failure, 'status') === 'string' && fieldAt(failure, 'data', 'status');
  const cause = isWrapped ? fieldAt(failure, 'data') : failure;
  const isSignInUnconfirmed = fieldAt(cause, 'isSignInUnconfirmed');
  return {
    status: fieldAt(cause, 'status'),
    code: isSignInUnconfirmed ? 'SIGN_IN_UNCONFIRMED' : (textAt(cause, 'data', 'code') ?? textAt(cause, 'errorCode')),
    type: textAt(cause, 'data', 'type'),
    locationId,
  };
}

/** Makes one record of a failure that the customer can't mend. Without a connection, no service need be down. */
export const reportOutage =
  (eventName: string, failure: unknown) =>
  async (_dispatch: CoreDispatch, getState: () => RootState): Promise<void> => {
    const params = describeFailure(failure, select.user.storeId(getState()));
    if (!(await network.state()).isConnected) return;
    void logger({ level: LogLevel.ERROR, eventType: LOG_EVENT_TYPE, eventName, params });
  };

/** By signing in, or with another time, dish, deal or restaurant. */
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

/** Nobody can order while prices, promo codes or the card form can't be had. */
export const addOutageListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.postTally.matchRejected,
    effect({ payload: failure }, { dispatch }) {
      // Without a call that has failed, the restaurant has no time to offer, or none is chosen.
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
