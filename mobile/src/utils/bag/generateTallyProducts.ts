import type { TallyProduct } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { SHOULD_TRANSFORM_CHILD_PRODUCTS_FOR_TALLY_REQUEST_BODY } from '../../config/features/requests';

const SENT_FIELDS = [
  'lineItemId',
  'description',
  'price',
  'priceType',
  'productId',
  'quantity',
  'note',
  'udpRecommendationId',
  'modifierGroups',
  'childItems',
  'discounts',
] as const;

/** Despite the name, order requests also use this. */
export function generateTallyProducts(lines: readonly TallyProduct[] = []): TallyProduct[] {
  const reducesChildren = isBrandIn(SHOULD_TRANSFORM_CHILD_PRODUCTS_FOR_TALLY_REQUEST_BODY);
  return lines.map((line) => ({
    ...Object.fromEntries(SENT_FIELDS.filter((field) => field in line).map((field) => [field, line[field]])),
    productId: line.productId,
    price: line.price,
    quantity: line.quantity,
    ...(reducesChildren && line.childItems && { childItems: generateTallyProducts(line.childItems) }),
  }));
}
