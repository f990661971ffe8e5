import type { RootState } from '@corvane/core';
import { useStore } from 'react-redux';
import { getProductDataFiller, type ProductDataLine } from '../../analytics/productData/getProductDataFiller';
import { select } from '../../store/select/select';

const discountContext = (state: RootState) => ({
  appliedPromoCode: select.bag.appliedPromoCode(state),
  appliedDiscounts: select.bag.appliedDiscounts(state),
  discount: select.bag.discount(state),
  productAutoDiscountMap: select.user.productAutoDiscountMap(state),
  isHappyHour: select.menu.isHappyHour(state),
});

/**
 * Returns a function that creates the analytics data of a product or bag line. Call the returned function only in event
 * handlers and effects.
 */
export function useGetProductData({ withDiscounts = true } = {}) {
  const appStore = useStore<RootState>();

  return (line: ProductDataLine) => {
    // Read the state without subscribing, so that its changes don't render the component again.
    const state = appStore.getState();
    return getProductDataFiller({
      ...select.analytics.productContext(state),
      ...(withDiscounts && discountContext(state)),
    })(line);
  };
}
