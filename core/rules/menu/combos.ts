import { roundToCents } from '@corvane/format';
import { EProductKinds, EProductTagValues } from '../../domain/enums/menu';
import type { ChildLine, SelectedModifierGroup } from '../../domain/records/bagLine';
import type { ChildSlot, ChildSlotEntry, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { type RemovalModifierTest, upgradeModifiers } from '../modifiers/carryOver';
import { collectProductSelectedModifiers } from '../modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../modifiers/fillModifiers';
import { keyedBy } from '../values/lists';

/**
 * A product or product group of a combo, with the menu's details. `defaultPrice` can be lower than the menu's price,
 * because the combo's price may include the product.
 */
export type FilledSlotEntry = Omit<MenuProduct, 'modifiers'> &
  Omit<ChildSlotEntry, 'products'> & { name?: string; modifiers?: AnyModifierGroup[]; products?: FilledSlotEntry[] };

/**
 * A part (slot) of a combo, such as the drink. Its products have the menu's details, such as names, which `ChildSlot`
 * lacks.
 */
export type FilledChildSlot = Omit<ChildSlot, 'products'> & { products: FilledSlotEntry[] };

/** The default price and the calories of a product, before the customer changes something. */
export type BasePriceAndCalories = { price?: number; calories?: string | number };

/**
 * Returns all products for these parts (slots) of a combo. If a part offers a group of products, returns the group's
 * products.
 */
export const getFlatProducts = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
): Entry[] => slots.flatMap((slot) => slot.products ?? []).flatMap((entry) => entry.products ?? [entry]);

/**
 * Returns the default product for a part (slot) of a combo, such as the drink. Without a default, returns the first
 * entry.
 */
export const defaultEntryOf = <Entry extends { id: string }>(
  entries: readonly Entry[],
  { defaultProductId }: Pick<ChildSlot, 'defaultProductId'>,
): Entry | undefined => entries.find(({ id }) => id === defaultProductId) ?? entries[0];

/**
 * Returns the products of all slots, to find one by id. The slot at `position` comes first, so that callers find the
 * product's price in this slot.
 */
export const getProductsStartingWithSlot = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
  position: number,
): Entry[] => getFlatProducts([...slots.slice(position, position + 1), ...slots]);

/** Returns all products for these parts (slots) of a combo, with the product ids as keys. */
export const getFlatProductsMap = <Entry extends { id: string; products?: Entry[] }>(
  slots?: readonly { products?: Entry[] }[],
): Record<string, Entry> => keyedBy(getFlatProducts(slots), ({ id }) => id);

/**
 * True if the group contains drinks. Checks only the first product, because the others are the same item in other
 * sizes.
 */
export const isGroupOfDrinks = (group?: { products?: readonly Pick<MenuProduct, 'tags'>[] }): boolean =>
  group?.products?.[0]?.tags?.PRODUCT === EProductTagValues.DRINK;

const childLineOf = (product: FilledSlotEntry, modifierGroups: SelectedModifierGroup[], quantity = 1): ChildLine => ({
  productId: product.id,
  price: product.defaultPrice ?? 0,
  quantity,
  modifierGroups,
});

/** Returns the product as an item of a combo, with the product's default modifiers. */
export const createSelectedChildProduct = (product: FilledSlotEntry): ChildLine => ({
  ...childLineOf(product, collectProductSelectedModifiers(product.modifiers)),
  ...(product.metadata && { metadata: product.metadata }),
});

/** Returns one entry for each part (slot) of a combo: the default item, or `null` if the customer must choose. */
export function collectProductChildItems(
  slots: readonly FilledChildSlot[] = [],
  /**
   * The modifiers that the customer has already chosen for the first item, such as the burger. If missing, the item
   * gets its defaults.
   */
  firstSlotSelection: readonly SelectedModifierGroup[] | undefined,
  isRemovalModifier: RemovalModifierTest,
): (ChildLine | null)[] {
  return slots.map((slot, position) => {
    const product = defaultEntryOf(slot.products, slot);
    if (!product || product.kind === EProductKinds.GROUP) return null;
    const isEntree = position === 0 && firstSlotSelection;
    const modifierGroups = isEntree
      ? upgradeModifiers(firstSlotSelection, product.modifiers, isRemovalModifier)
      : collectProductSelectedModifiers(product.modifiers);
    return childLineOf(product, modifierGroups);
  });
}

/** Returns a combo's items after the customer has changed the combo's size. */
export function upgradeSizeOfChildProducts(
  newSlots: readonly FilledChildSlot[] = [],
  children: readonly (ChildLine | null | undefined)[] = [],
  isRemovalModifier: RemovalModifierTest,
): (ChildLine | null)[] {
  return children.map((child, position) => {
    if (!child) return null;
    const candidates = getProductsStartingWithSlot(newSlots, position);
    const product =
      candidates.find(({ id }) => id === child.productId) ??
      // If the new combo lacks this product, use the same product in another size.
      candidates.find(({ relatedProducts }) => relatedProducts?.includes(child.productId)) ??
      candidates.find(({ id }) => id === newSlots[position]?.defaultProductId);
    if (!product) return null;
    return childLineOf(
      product,
      upgradeModifiers(child.modifierGroups, product.modifiers, isRemovalModifier),
      child.quantity,
    );
  });
}

/**
 * Returns a product's default price and calories. For a combo, adds up its default items, and ignores the combo's own
 * `defaultPrice`.
 */
export function collectBasePriceAndCalories(
  product?: Partial<MenuProduct>,
  products?: MenuProducts,
): BasePriceAndCalories {
  if (!product?.childProducts?.length) {
    return { price: product?.defaultPrice, calories: product?.nutritionData?.calories };
  }
  let price = 0;
  let calories: number | undefined;
  for (const { defaultProductId = '', products: entries } of product.childProducts) {
    price = roundToCents(price + (entries.find(({ id }) => id === defaultProductId)?.price ?? 0));
    const slotCalories = products?.[defaultProductId]?.nutritionData?.calories;
    if (slotCalories) calories = (calories ?? 0) + Number(slotCalories);
  }
  return { price, calories };
}
