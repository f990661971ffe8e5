import type { BagLine } from '@corvane/core';
import { useState } from 'react';
import { logProductQuantityInteractions } from '../../../analytics/events/orders';
import { useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

export type ProductQuantifier = ReturnType<typeof useProductQuantifier>;

const REPORT_DELAY_MS = 1000;
let pendingReport: ReturnType<typeof setTimeout> | undefined;

/** Logs only the last of several quick presses. The timer must go on after the page has closed. */
function debouncedLogProductQuantityInteractions(...report: Parameters<typeof logProductQuantityInteractions>) {
  clearTimeout(pendingReport);
  pendingReport = setTimeout(() => logProductQuantityInteractions(...report), REPORT_DELAY_MS);
}

/** The customer may have chosen `initialQuantity` on an earlier page. */
export function useProductQuantifier(
  initialQuantity: number | undefined,
  productId: string,
  lineItemId?: number,
  openedLine?: BagLine,
) {
  const { displayName, relatedProducts = [], optionProducts = [] } = useAppSelector(select.product.byId(productId));
  const lineInBag = useAppSelector((state) => select.bag.items(state).find((item) => item.lineItemId === lineItemId));
  // A discount may have split the line in the bag, but `openedLine` has the original quantity.
  const line = openedLine ?? lineInBag;
  const isProductQuantifierEnabled = useIsStepperOn();
  const { maxAllowedPerProduct, getPrevProductCount } = useMoreProductsDisabled();
  const [productQuantity, setQuantity] = useState(initialQuantity || line?.quantity || 1);
  useIgnoreSecondBackAfterChange(productQuantity);

  // The edited line may contain a burger that the customer is upgrading to this meal.
  const isSameProduct = line && [productId, ...relatedProducts, ...optionProducts].includes(line.productId);
  const editedQuantity = isSameProduct ? line.quantity : 0;
  const inBag = getPrevProductCount(productId);

  function change(quantity: number, isIncrease: boolean) {
    setQuantity(quantity);
    debouncedLogProductQuantityInteractions(productId, displayName, quantity, isIncrease);
  }

  return {
    productQuantity,
    /** How many units of this product the edited line had before this edit. 0 for a new line. */
    editedQuantity,
    onIncrement: (current: number) => change(current + 1, true),
    onDecrement: (current: number) => change(current - 1, false),
    isIncreaseDisabled: inBag - editedQuantity + productQuantity >= maxAllowedPerProduct,
    isDecreaseDisabled: productQuantity <= 1,
    isProductQuantifierEnabled,
    isProductMaxQuantityReached: inBag >= maxAllowedPerProduct,
  };
}

const useIsStepperOn = () =>
  useAppSelector((state) => !!select.applicationConfig.configSelector(state).enableProductQuantifier);
