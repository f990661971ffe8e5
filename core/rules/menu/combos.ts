import { roundToCents } from '@corvane/format';
import { EProductKinds, EProductTagValues } from '../../domain/enums/menu';
import type { ChildLine, SelectedModifierGroup } from '../../domain/records/bagLine';
import type { ChildSlot, ChildSlotEntry, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { type RemovalModifierTest, upgradeModifiers } from '../modifiers/carryOver';
import { collectProductSelectedModifiers } from '../modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../modifiers/fillModifiers';
import { keyedBy } from '../values/lists';

/** `defaultPrice` can be lower than the menu's price, because the combo's price may include the product. */
export type FilledSlotEntry = Omit<MenuProduct, 'modifiers'> &
  Omit<ChildSlotEntry, 'products'> & { name?: string; modifiers?: AnyModifierGroup[]; products?: FilledSlotEntry[] };

/** A part of a combo, such as the drink, with details from the menu, such as names. */
export type FilledChildSlot = Omit<ChildSlot, 'products'> & { products: FilledSlotEntry[] };

export type BasePriceAndCalories = { price?: number; calories?: string | number };

/** If a slot offers a group of products, returns the group's products. */
export const getFlatProducts = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
): Entry[] => slots.flatMap((slot) => slot.products ?? []).flatMap((entry) => entry.products ?? [entry]);

/** Without a default product, returns the first entry. */
export const defaultEntryOf = <Entry extends { id: string }>(
  entries: readonly Entry[],
  { defaultProductId }: Pick<ChildSlot, 'defaultProductId'>,
): Entry | undefined => entries.find(({ id }) => id === defaultProductId) ?? entries[0];

/** The slot at `position` comes first, because a product's price can differ between slots. */
export const getProductsStartingWithSlot = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
  position: number,
): Entry[] => getFlatProducts([...slots.slice(position, position + 1), ...slots]);

export const getFlatProductsMap = <Entry extends { id: string; products?: Entry[] }>(
  slots?: readonly { products?: Entry[] }[],
): Record<string, Entry> => keyedBy(getFlatProducts(slots), ({ id }) => id);

/** Checks only the first product, because the others are the same item in other sizes. */
export const isGroupOfDrinks = (group?: { products?: readonly Pick<MenuProduct, 'tags'>[] }): boolean =>
  group?.products?.[0]?.tags?.PRODUCT === EProductTagValues.DRINK;

const childLineOf = (product: FilledSlotEntry, modifierGroups: SelectedModifierGroup[], quantity = 1): ChildLine => ({
  productId: product.id,
  price: product.defaultPrice ?? 0,
  quantity,
  modifierGroups,
});

export const createSelectedChildProduct = (product: FilledSlotEntry): ChildLine => ({
  ...childLineOf(product, collectProductSelectedModifiers(product.modifiers)),
  ...(product.metadata && { metadata: product.metadata }),
});

/** An entry is `null` if the customer must choose this item. */
export function collectProductChildItems(
  slots: readonly FilledChildSlot[] = [],
  /** For the first item, such as the burger. If missing, the item gets its default modifiers. */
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

/** An entry is `null` if the customer must choose this item. */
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
      // The new combo can contain the same product in another size.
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

/** For a combo, adds up its default items, and ignores the combo's own `defaultPrice`. */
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
