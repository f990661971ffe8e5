import { EOrderOption, type RootState } from '@corvane/core';
import { logPaymentInfoOnPayCTA } from '../../../../analytics/events/payment';
import { OPTIMIZELY_EVENTS } from '../../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../../analytics/experiments/useOptimizely';
import { isBrandIn } from '../../../../config/brand';
import {
  BRAND_REQUIRES_PAYMENT_INFO_LOGGING,
  BRANDS_SHOULD_INCLUDE_SPLIT_EVENT,
} from '../../../../config/features/analytics';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const OPTIMIZELY_REVENUE_IN_CENTS = 100;

const getSubTotalInCents = (subTotal = 0) => subTotal * OPTIMIZELY_REVENUE_IN_CENTS;

const fulfillmentOf = (state: RootState) =>
  select.user.orderOption(state) === EOrderOption.DELIVERY ? 'delivery' : 'pickup';

/** What experiments and analytics learn when a payment starts. */
export function usePaymentEvents() {
  const dispatch = useAppDispatch();
  const { handleAttributesTrack, handleEventTrack } = useOptimizely();
  const readState = () => dispatch((_, getState) => getState());

  return {
    trackPurchase(paymentMethod: string, revenue?: number) {
      const state = readState();
      const purchase = {
        fulfillment_method: fulfillmentOf(state),
        payment_method: paymentMethod,
        revenue: revenue ?? getSubTotalInCents(select.tally.subTotal(state)),
      };
      handleAttributesTrack(purchase);
      handleEventTrack(OPTIMIZELY_EVENTS.TRANSACTIONS, purchase);
    },

    logPaymentMethod(paymentMethod: string | undefined, paymentType: 'digital' | 'saved' | 'new') {
      if (!isBrandIn(BRAND_REQUIRES_PAYMENT_INFO_LOGGING)) return;
      const state = readState();
      const isSplit = isBrandIn(BRANDS_SHOULD_INCLUDE_SPLIT_EVENT);
      logPaymentInfoOnPayCTA(select.user.storeId(state), paymentMethod, fulfillmentOf(state), paymentType, isSplit);
    },
  };
}
