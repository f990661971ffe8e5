import type {
  ChildLine,
  MenuProduct,
  MenuProducts,
  ModifierGroup,
  ModifierItem,
  SelectedModifier,
  SelectedModifierGroup,
} from '@corvane/core';
import { aProduct } from '@corvane/core/testing';

/** `{ burger: 5 }` is short for `{ burger: { defaultPrice: 5 } }`. */
export const aMenu = (products: Record<string, number | Partial<MenuProduct>>): MenuProducts =>
  Object.fromEntries(
    Object.entries(products).map(([id, fields]) => [
      id,
      aProduct({ id, displayName: id, ...(typeof fields === 'number' ? { defaultPrice: fields } : fields) }),
    ]),
  );

/** For example, `aMenu({ burger: SOLD_OUT })`. */
export const SOLD_OUT = { isAvailable: false };

/** For a modifier that is always part of its product: `aModifier('bun', FIXED)`. */
export const FIXED = { defaultQuantity: 1, minQuantity: 1, maxQuantity: 1 };

export const aModifier = (modifierProductId: string, fields: Partial<ModifierItem> = {}): ModifierItem => ({
  modifierProductId,
  defaultQuantity: 0,
  minQuantity: 0,
  maxQuantity: 3,
  ...fields,
});

export const aGroup = (
  productGroupId: string,
  modifierItems: ModifierItem[],
  fields: Partial<ModifierGroup> = {},
): ModifierGroup => ({ productGroupId, modifierItems, ...fields });

/** The quantity 0 means that the customer has removed the modifier. */
export const aChoice = (productId: string, fields: Partial<SelectedModifier> = {}): SelectedModifier => ({
  productId,
  quantity: 1,
  ...fields,
});

/** For example, `aSelection('sauces', 'mayo', aChoice('mustard', { quantity: 2 }))`. */
export const aSelection = (groupId: string, ...modifiers: (string | SelectedModifier)[]): SelectedModifierGroup[] => [
  {
    productId: groupId,
    modifiers: modifiers.map((modifier) => (typeof modifier === 'string' ? aChoice(modifier) : modifier)),
  },
];

/** An item of a combo in the bag, such as the drink. */
export const aComboItem = (productId: string, fields: Partial<ChildLine> = {}): ChildLine => ({
  productId,
  price: 0,
  quantity: 1,
  ...fields,
});
