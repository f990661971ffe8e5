import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/**
 * Cancels pages that were requested during a payment, for example by a deep link. These pages would hide the payment's
 * result.
 */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    predicate(_, state, before) {
      const hasPaymentEnded = isBeingPaid(before) && !isBeingPaid(state);
      // If the customer closed the phone's wallet without paying, no order was sent. Then let the requested pages open.
      const wasWalletOpen = paymentStage(before) === 'approving';
      return hasPaymentEnded && !wasWalletOpen;
    },
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });
