import { roundToCents } from '@corvane/format';
import { EProductKinds, EProductTagValues } from '../../domain/enums/menu';
import type { ChildLine, SelectedModifierGroup } from '../../domain/records/bagLine';
import type { ChildSlot, ChildSlotEntry, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { type RemovalModifierTest, upgradeModifiers } from '../modifiers/carryOver';
import { collectProductSelectedModifiers } from '../modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../modifiers/fillModifiers';
import { keyedBy } from '../values/lists';

/**
 * A product that can fill a slot of a combo, or a group of such products. A slot is a part of the combo, such as its
 * drink. `defaultPrice` is the product's price within the combo, not its price on the menu.
 */
export type FilledSlotEntry = Omit<MenuProduct, 'modifiers'> &
  Omit<ChildSlotEntry, 'products'> & { name?: string; modifiers?: AnyModifierGroup[]; products?: FilledSlotEntry[] };

/** A slot of a combo, with the products that can fill it. */
export type FilledChildSlot = Omit<ChildSlot, 'products'> & { products: FilledSlotEntry[] };

/** The price and the calories of a product if the customer changes nothing. */
export type BasePriceAndCalories = { price?: number; calories?: string | number };

/**
 * Returns the products of all slots in one list. If a slot offers a group of products, the list contains these products
 * and not the group.
 */
export const getFlatProducts = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
): Entry[] => slots.flatMap((slot) => slot.products ?? []).flatMap((entry) => entry.products ?? [entry]);

/** Returns the slot's default product, or else the first entry. */
export const defaultEntryOf = <Entry extends { id: string }>(
  entries: readonly Entry[],
  { defaultProductId }: Pick<ChildSlot, 'defaultProductId'>,
): Entry | undefined => entries.find(({ id }) => id === defaultProductId) ?? entries[0];

/**
 * Returns the products of all slots, with those of the slot at `position` first. Slots can offer the same product at
 * different prices. Because of this order, `find` returns the product with the price for this slot.
 */
export const getProductsForSlot = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
  position: number,
): Entry[] => getFlatProducts([...slots.slice(position, position + 1), ...slots]);

/** Like `getFlatProducts`, but returns a record with the product ids as keys. */
export const getFlatProductsMap = <Entry extends { id: string; products?: Entry[] }>(
  slots?: readonly { products?: Entry[] }[],
): Record<string, Entry> => keyedBy(getFlatProducts(slots), ({ id }) => id);

/** True if the group's first product is a drink. */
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

/**
 * Returns the default item of each slot of a combo. `null` means that the customer must choose one. If
 * `firstSlotSelection` is given, the first item, such as the burger, gets these modifiers instead of its defaults.
 */
export function collectProductChildItems(
  slots: readonly FilledChildSlot[] = [],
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

/**
 * Converts the chosen items to another size of the combo. If the new combo doesn't offer an item, another size of this
 * item replaces it, or else the slot's default product.
 */
export function upgradeSizeOfChildProducts(
  slots: readonly FilledChildSlot[] = [],
  children: readonly (ChildLine | null | undefined)[] = [],
  isRemovalModifier: RemovalModifierTest,
): (ChildLine | null)[] {
  return children.map((child, position) => {
    if (!child) return null;
    const candidates = getProductsForSlot(slots, position);
    const product =
      candidates.find(({ id }) => id === child.productId) ??
      candidates.find(({ relatedProducts }) => relatedProducts?.includes(child.productId)) ??
      candidates.find(({ id }) => id === slots[position]?.defaultProductId);
    if (!product) return null;
    return childLineOf(
      product,
      upgradeModifiers(child.modifierGroups, product.modifiers, isRemovalModifier),
      child.quantity,
    );
  });
}

/**
 * Returns the price and the calories of a product. For a combo, these are the sums over the default products of its
 * slots.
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
