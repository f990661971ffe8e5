import { isDeepEqual, type NewBagLine } from '@corvane/core';

type Addition = {
  /** The main product, not an extra. */
  productId: string;
  /** Each extra gets the same quantity, up to the maximum per product. */
  productQuantity: number;
  /** How many units of this product the edited line already has. 0 for a new line. */
  editedQuantity?: number;
  maxAllowedPerProduct: number;
  /** Counts all sizes together, and also removed lines that the customer can still restore. */
  getPrevProductCount: (productId: string) => number;
};

const isSameItem = (a: NewBagLine, b: NewBagLine) => isDeepEqual({ ...a, quantity: 0 }, { ...b, quantity: 0 });

/** Despite the name, the caller adds the returned lines to the bag. */
export function validateAndAddExtraItems(extras: readonly NewBagLine[], addition: Addition) {
  const { productQuantity, editedQuantity = 0, maxAllowedPerProduct, getPrevProductCount } = addition;
  const addedCounts = new Map([[addition.productId, productQuantity - editedQuantity]]);
  const updatedExtraProducts: NewBagLine[] = [];
  let isExtraItemMaxLimitReached = false;

  for (const extra of extras) {
    const alreadyAdded = addedCounts.get(extra.productId) ?? 0;
    const room = Math.max(0, maxAllowedPerProduct - getPrevProductCount(extra.productId) - alreadyAdded);
    // `addToBag` ignores extras with the quantity 0.
    const quantity = Math.min(productQuantity, room);
    if (quantity < productQuantity) isExtraItemMaxLimitReached = true;
    addedCounts.set(extra.productId, alreadyAdded + quantity);

    const sameLine = updatedExtraProducts.find((line) => isSameItem(line, extra));
    if (sameLine) sameLine.quantity += quantity;
    else updatedExtraProducts.push({ ...extra, quantity });
  }
  return { updatedExtraProducts, isExtraItemMaxLimitReached };
}
