import {
  type CallMeta,
  formatError,
  ignoreErrors,
  type ListenerRegistrar,
  LogLevel,
  logger,
  type OrderSubmitMeta,
  orderInitialRequestError,
  orderParseError,
  orderUncertaintyOf,
  TALLY_EXCEPTION_CODE,
} from '@corvane/core';
import { crashReports } from '@corvane/platform';
import { logPaymentError, logSubmitOrderTimeoutError } from '../../../analytics/events/checkoutErrors';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { LOG_EVENT_TYPE } from '../../../config/constants/logging';
import { select } from '../../select/select';
import { describeFailure } from '../outages';

const writeCrashLog = (line: string) => void ignoreErrors(() => crashReports.log(line));
const recordError = (error: Error) => void ignoreErrors(() => crashReports.recordError(error));

const reportFailure = (
  eventType: string,
  { correlationId = '', order }: Partial<OrderSubmitMeta>,
  error: string,
  facts?: ReturnType<typeof describeFailure>,
) =>
  void logger({
    level: LogLevel.ERROR,
    // Don't swap these two values. Here, the monitoring expects the failure's name in `eventType`.
    eventName: LOG_EVENT_TYPE,
    eventType,
    params: { correlationId, orderId: order?.orderId ?? '', error, ...facts },
  });

/** `postOrder` continues after this failure, and may still find out that the order was placed. */
export const addPostOrderInitialRequestErrorListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: orderInitialRequestError,
    effect({ payload: { err, order, correlationId } }) {
      const error = formatError(err);
      const ids = `orderId: ${order?.orderId} idempotentId: ${correlationId}`;
      writeCrashLog(`caughtException:postOrderTry - ${ids} caughtError: ${error.problem}`);
      recordError(error);

      if (orderUncertaintyOf(err)) writeCrashLog(`retryStatusCheck:postOrderTry - ${ids}`);
    },
  });

/** The order was placed, but the app couldn't add details to it, such as the restaurant. */
export const addPostOrderParseErrorListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: orderParseError,
    effect({ payload }) {
      const error = formatError(payload.err);
      const ids = `orderId: ${payload.order?.orderId} correlationId: ${payload.correlationId}`;
      writeCrashLog(`postOrderSaga:discounts/progressblock - ${ids} caughtError: ${error.message}`);
      recordError(error);
      reportFailure('checkout_analytics_failed', payload, error.message || JSON.stringify(payload.err));
    },
  });

export const addPostOrderFailureListener: ListenerRegistrar = (startListening, _config, { payment }, { endpoints }) =>
  startListening({
    matcher: endpoints.postOrder.matchRejected,
    effect({ payload, meta }, { dispatch, getState }) {
      // `postOrder` returns `meta` even if it fails.
      const submission = (meta.baseQueryMeta ?? {}) as CallMeta;
      const { correlationId } = submission;
      const orderId = submission.order?.orderId;
      const error = formatError(payload);

      writeCrashLog(
        `postOrderSaga:mainblock - orderId: ${orderId} correlationId: ${correlationId} caughtError: ${error.message}`,
      );
      writeCrashLog(orderId ? `orderId: ${orderId}` : 'no order id');
      // With an order id, the order was placed, and only the app failed afterwards.
      if (error.problem && orderId) {
        const eventName = 'silent_checkout_failure';
        const params = { correlationId: correlationId ?? '', orderId };
        void logger({ level: LogLevel.ERROR, eventType: LOG_EVENT_TYPE, eventName, params });
        writeCrashLog(eventName);
      }
      recordError(error);

      if (error.problem === TALLY_EXCEPTION_CODE.TIME_OUT_ERROR) logSubmitOrderTimeoutError(error);
      else logPaymentError(error);
      const facts = describeFailure(payload, select.user.storeId(getState()));
      reportFailure('submit_order_failed', submission, error.message, facts);

      if (isBrandIn(BRAND_IDS.Nobix)) dispatch(payment.actions.clearGiftCardState());
    },
  });
