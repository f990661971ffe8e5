import { ActionCodes } from '../../domain/enums/modifiers';
import type { MenuProducts } from '../../domain/records/menu';
import { createAllItemsCollection } from '../modifiers/collections';

/** A choice such as "No Mayo" never runs out, even if the restaurant has marked it as sold out. */
export function withEndlessRefusals(products: MenuProducts): MenuProducts {
  const amounts = Object.values(products)
    .flatMap(({ modifiers }) => createAllItemsCollection(modifiers))
    .flatMap(({ modifierItems = [] }) => modifierItems);
  const soldOut = amounts.flatMap(({ actionCodes, modifierProductId: id }) => {
    const product = products[id];
    return actionCodes?.[0] === ActionCodes.NO && product && !product.isAvailable ? product : [];
  });
  if (soldOut.length === 0) return products;
  return {
    ...products,
    ...Object.fromEntries(soldOut.map((refusal) => [refusal.id, { ...refusal, isAvailable: true }])),
  };
}
