/*
 * Looks up a modifier in the product's filled modifier groups and wraps it as the only selection
 * of a bag line. With these fields, `app.add` dispatches `addToBag` instead of `addToBagQuick`.
 */
import type { NewBagLine } from '@corvane/core';
import type { App } from './startApp';

/** For a bag line with only this modifier: `app.add(id, withModifier(app, id, 'with-bacon'))`. */
export const withModifier = (app: App, productId: string, modifierId: string): Partial<NewBagLine> => {
  const groups = app.read(app.select.product.filledModifiers(productId));
  // Nested modifiers, one level deep, keep the outer group's id.
  const offered = groups.flatMap(({ productGroupId, modifierItems }) =>
    modifierItems.flatMap((item) => [item, ...(item.modifierItems ?? [])]).map((item) => ({ ...item, productGroupId })),
  );
  // If several groups offer the modifier, the first wins.
  const item = offered.find(({ modifierProductId }) => modifierProductId === modifierId);
  if (!item) throw new Error(`${productId} has no ${modifierId}`);
  const modifiers = [{ productId: modifierId, quantity: 1, price: item.price ?? 0 }];
  return { modifierGroups: [{ productId: item.productGroupId, modifiers }] };
};
