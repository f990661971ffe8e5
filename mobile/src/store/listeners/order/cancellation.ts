/*
 * Shows the customer why an order couldn't be cancelled. A text for an unknown outcome takes
 * precedence; otherwise the code and order status in the response choose one.
 */
import {
  ECancelOrderDSResponseErrorCode,
  fieldAt,
  getNormalizedOrderStatus,
  type ListenerRegistrar,
  matchFailed,
  textAt,
  unknownOutcomeMessage,
} from '@corvane/core';
import { ORDER_CANCELLATION_TOAST_MAP } from '../../../config/constants/orders';
import { tUnchecked } from '../../../locales/t';
import { showCallFailure } from '../../../utils/texts/showCallFailure';

function textKeyOf(refusal: unknown): string {
  if (textAt(refusal, 'code') !== ECancelOrderDSResponseErrorCode.OMS0051) return 'common.genericError';
  const status = getNormalizedOrderStatus({ orderStatus: textAt(refusal, 'orderStatus') });
  // A missing status, or one without its own text, gets the text for `PREPARING_FOOD`.
  return (status && ORDER_CANCELLATION_TOAST_MAP[status]) ?? ORDER_CANCELLATION_TOAST_MAP.PREPARING_FOOD;
}

export const addCancelOrderListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: matchFailed(endpoints.cancelOrder),
    effect({ payload: error }) {
      showCallFailure(error, unknownOutcomeMessage(error) ?? tUnchecked(textKeyOf(fieldAt(error, 'data', 'data'))));
    },
  });
