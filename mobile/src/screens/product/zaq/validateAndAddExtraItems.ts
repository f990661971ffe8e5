import { isDeepEqual, type NewBagLine } from '@corvane/core';

type Order = {
  /** The page's own product. Each extra is added once for each of its units. */
  productId: string;
  productQuantity: number;
  /** The units of it that the edited line holds already; 0 for a new line. */
  editedQuantity?: number;
  maxAllowedPerProduct: number;
  /** How many of a product the bag holds now. */
  getPrevProductCount: (productId: string) => number;
};

const isSameFood = (a: NewBagLine, b: NewBagLine) => isDeepEqual({ ...a, quantity: 0 }, { ...b, quantity: 0 });

/** The extras as bag lines, cut down to what the limit per product leaves. A line may end with quantity 0. */
export function validateAndAddExtraItems(extras: readonly NewBagLine[], order: Order) {
  const { productQuantity, editedQuantity = 0, maxAllowedPerProduct, getPrevProductCount } = order;
  const onTheirWay = new Map([[order.productId, productQuantity - editedQuantity]]);
  const updatedExtraProducts: NewBagLine[] = [];
  let isExtraItemMaxLimitReached = false;

  for (const extra of extras) {
    const counted = onTheirWay.get(extra.productId) ?? 0;
    const room = Math.max(0, maxAllowedPerProduct - getPrevProductCount(extra.productId) - counted);
    const quantity = Math.min(productQuantity, room);
    if (quantity < productQuantity) isExtraItemMaxLimitReached = true;
    onTheirWay.set(extra.productId, counted + quantity);

    const twin = updatedExtraProducts.find((line) => isSameFood(line, extra));
    if (twin) twin.quantity += quantity;
    else updatedExtraProducts.push({ ...extra, quantity });
  }
  return { updatedExtraProducts, isExtraItemMaxLimitReached };
}
