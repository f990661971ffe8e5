import type { BagLine } from '@corvane/core';
import { useState } from 'react';
import { logProductQuantityInteractions } from '../../../analytics/events/orders';
import { useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** The quantity on a product page, its limits, and the functions that change it. */
export type ProductQuantifier = ReturnType<typeof useProductQuantifier>;

const REPORT_DELAY_MS = 1000;
let pendingReport: ReturnType<typeof setTimeout> | undefined;

/**
 * Logs only the last of several quick presses. The timer is global, so the event is also logged if the page has closed.
 */
function debouncedLogProductQuantityInteractions(...report: Parameters<typeof logProductQuantityInteractions>) {
  clearTimeout(pendingReport);
  pendingReport = setTimeout(() => logProductQuantityInteractions(...report), REPORT_DELAY_MS);
}

/**
 * The quantity on a product page. It starts with `initialQuantity`, or else with the edited line's quantity, and stays
 * when the customer changes the size.
 */
export function useProductQuantifier(
  initialQuantity: number | undefined,
  productId: string,
  lineItemId?: number,
  openedLine?: BagLine,
) {
  const { displayName, relatedProducts = [], optionProducts = [] } = useAppSelector(select.product.byId(productId));
  const lineInBag = useAppSelector((state) => select.bag.items(state).find((item) => item.lineItemId === lineItemId));
  // `openedLine` is a copy of the line from when the customer opened it. Prefer it, because a discount may have split
  // the line in the bag since then, or merged it with another. This changes the line's quantity.
  const line = openedLine ?? lineInBag;
  const isProductQuantifierEnabled = useIsStepperOn();
  const { maxAllowedPerProduct, getPrevProductCount } = useMoreProductsDisabled();
  const [productQuantity, setQuantity] = useState(initialQuantity || line?.quantity || 1);
  useIgnoreSecondBackAfterChange(productQuantity);

  // If the customer turns a product into a meal, the edited line still holds the single product. It isn't one of the
  // meals in the bag, so the quantity is 0.
  const editedQuantity =
    line && [productId, ...relatedProducts, ...optionProducts].includes(line.productId) ? line.quantity : 0;
  const inBag = getPrevProductCount(productId);

  function change(quantity: number, isIncrease: boolean) {
    setQuantity(quantity);
    debouncedLogProductQuantityInteractions(productId, displayName, quantity, isIncrease);
  }

  return {
    productQuantity,
    /** How many of the product's units in the bag belong to the edited line. */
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
