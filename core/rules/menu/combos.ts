import { roundToCents } from '@corvane/format';
import { EProductKinds, EProductTagValues } from '../../domain/enums/menu';
import type { ChildLine, SelectedModifierGroup } from '../../domain/records/bagLine';
import type { ChildSlot, ChildSlotEntry, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { type RemovalModifierTest, upgradeModifiers } from '../modifiers/carryOver';
import { collectProductSelectedModifiers } from '../modifiers/defaultModifiers';
import type { AnyModifierGroup } from '../modifiers/fillModifiers';
import { keyedBy } from '../values/lists';

/** A slot's entry with its whole product, `defaultPrice` being the price inside the combo; or a group of such. */
export type FilledSlotEntry = Omit<MenuProduct, 'modifiers'> &
  Omit<ChildSlotEntry, 'products'> & { name?: string; modifiers?: AnyModifierGroup[]; products?: FilledSlotEntry[] };

export type FilledChildSlot = Omit<ChildSlot, 'products'> & { products: FilledSlotEntry[] };

export type BasePriceAndCalories = { price?: number; calories?: string | number };

export const getFlatProducts = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
): Entry[] => slots.flatMap((slot) => slot.products ?? []).flatMap((entry) => entry.products ?? [entry]);

/** Of a slot's entries, the one that the combo comes with: the named default, or else the first one. */
export const defaultEntryOf = <Entry extends { id: string }>(
  entries: readonly Entry[],
  { defaultProductId }: Pick<ChildSlot, 'defaultProductId'>,
): Entry | undefined => entries.find(({ id }) => id === defaultProductId) ?? entries[0];

/** Two slots may offer one product at different prices, so the child's own slot comes first. */
export const getProductsForSlot = <Entry extends { id: string; products?: Entry[] }>(
  slots: readonly { products?: Entry[] }[] = [],
  position: number,
): Entry[] => getFlatProducts([...slots.slice(position, position + 1), ...slots]);

export const getFlatProductsMap = <Entry extends { id: string; products?: Entry[] }>(
  slots?: readonly { products?: Entry[] }[],
): Record<string, Entry> => keyedBy(getFlatProducts(slots), ({ id }) => id);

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

/** A combo's default children, one per slot; null where the customer must choose. */
export function collectProductChildItems(
  slots: readonly FilledChildSlot[] = [],
  firstSlotSelection: readonly SelectedModifierGroup[] | undefined,
  isRefusal: RemovalModifierTest,
): (ChildLine | null)[] {
  return slots.map((slot, position) => {
    const product = defaultEntryOf(slot.products, slot);
    if (!product || product.kind === EProductKinds.GROUP) return null;
    const isEntree = position === 0 && firstSlotSelection;
    const modifierGroups = isEntree
      ? upgradeModifiers(firstSlotSelection, product.modifiers, isRefusal)
      : collectProductSelectedModifiers(product.modifiers);
    return childLineOf(product, modifierGroups);
  });
}

/** Fits the chosen children to another size of the combo: the same product, else its sibling, else the default. */
export function upgradeSizeOfChildProducts(
  slots: readonly FilledChildSlot[] = [],
  children: readonly (ChildLine | null | undefined)[] = [],
  isRefusal: RemovalModifierTest,
): (ChildLine | null)[] {
  return children.map((child, position) => {
    if (!child) return null;
    const candidates = getProductsForSlot(slots, position);
    const product =
      candidates.find(({ id }) => id === child.productId) ??
      candidates.find(({ relatedProducts }) => relatedProducts?.includes(child.productId)) ??
      candidates.find(({ id }) => id === slots[position]?.defaultProductId);
    if (!product) return null;
    return childLineOf(product, upgradeModifiers(child.modifierGroups, product.modifiers, isRefusal), child.quantity);
  });
}

/** Of a combo, the sum over its slots' default products. */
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
