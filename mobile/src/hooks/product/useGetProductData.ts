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

/** For analytics. Don't call the returned function while rendering: changes of its data don't cause a rerender. */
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
