import { EOrderOption, type RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { logPaymentInfoOnPayCTA } from '../../../../analytics/events/payment';
import { OPTIMIZELY_EVENTS } from '../../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../../analytics/experiments/useOptimizely';
import { isBrandIn } from '../../../../config/brand';
import {
  BRAND_REQUIRES_PAYMENT_INFO_LOGGING,
  BRANDS_SHOULD_INCLUDE_SPLIT_EVENT,
} from '../../../../config/features/analytics';
import { select } from '../../../../store/select/select';

const paidForFood = (state: RootState) =>
  (select.tally.subTotal(state) ?? 0) - select.tally.offersDiscountsAmount(state);

const fulfillmentOf = (state: RootState) =>
  select.user.orderOption(state) === EOrderOption.DELIVERY ? 'delivery' : 'pickup';

/** `trackPurchase` reports to Optimizely, for A/B tests, and `logPaymentMethod` to analytics. */
export function usePaymentEvents() {
  const { handleAttributesTrack, handleEventTrack } = useOptimizely();
  const { getState } = useStore<RootState>();

  return {
    /** Without `dollars`, the revenue is the subtotal minus the discounts. */
    trackPurchase(paymentMethod: string, dollars?: number) {
      const state = getState();
      const purchase = {
        fulfillment_method: fulfillmentOf(state),
        payment_method: paymentMethod,
        revenue: Math.round((dollars ?? paidForFood(state)) * 100),
      };
      handleAttributesTrack(purchase);
      handleEventTrack(OPTIMIZELY_EVENTS.TRANSACTIONS, purchase);
    },

    logPaymentMethod(paymentMethod: string | undefined, paymentType: 'digital' | 'saved' | 'new') {
      if (!isBrandIn(BRAND_REQUIRES_PAYMENT_INFO_LOGGING)) return;
      const state = getState();
      logPaymentInfoOnPayCTA({
        storeId: select.user.storeId(state),
        paymentMethod,
        fulfillmentType: fulfillmentOf(state),
        paymentType,
        isSplit: isBrandIn(BRANDS_SHOULD_INCLUDE_SPLIT_EVENT),
      });
    },
  };
}
