import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/** Cancels pages that were requested during a payment, because they would hide the payment's result. */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    predicate(_, state, before) {
      const hasPaymentEnded = isBeingPaid(before) && !isBeingPaid(state);
      if (!hasPaymentEnded) return false;
      const wasCancelledInWallet = paymentStage(before) === 'approving';
      return !wasCancelledInWallet;
    },
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });
