import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/**
 * Once the customer has approved a payment, they see what has become of it, and no page that a link has named meanwhile.
 * Whoever closes the wallet is free to follow the link, and so is whoever has left checkout.
 */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    predicate: (_, state, before) => isBeingPaid(before) && !isBeingPaid(state) && paymentStage(before) !== 'approving',
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });
