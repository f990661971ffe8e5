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
 * Returns a function that creates a product's analytics data. Don't call the returned function while rendering: the
 * component doesn't render again when the data changes.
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
