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
 * Returns a function that creates the analytics data of a product or a bag line. The function reads the state when it
 * is called, so that changes of the state don't render the component again. Call it in a handler or an effect, and
 * never while rendering.
 */
export function useGetProductData({ withDiscounts = true } = {}) {
  const appStore = useStore<RootState>();

  return (line: ProductDataLine) => {
    const state = appStore.getState();
    return getProductDataFiller({
      ...select.analytics.productContext(state),
      ...(withDiscounts && discountContext(state)),
    })(line);
  };
}
