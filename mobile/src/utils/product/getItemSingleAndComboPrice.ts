import {
  type AnyModifierGroup,
  createModifiersCollection,
  type FilledChildSlot,
  getFlatProducts,
  type ItemGroups,
  type MenuProduct,
  type MenuProducts,
  type SelectedModifierGroup,
  type SizeGroups,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { type ChosenChild, type ComboPriceSummary, comboPriceAndCalories } from './comboSummary';
import { createSingleProductPriceAndCalories } from './itemSummary';

type CustomisedProduct = {
  basePrice?: number;
  currentProduct?: Partial<MenuProduct>;
  allProducts?: MenuProducts;
  sizeGroups?: SizeGroups;
  itemGroups?: ItemGroups;
  childProducts?: readonly FilledChildSlot[];
  selectedChildProducts?: readonly (ChosenChild | null | undefined)[];
  modifiers?: readonly AnyModifierGroup[];
  selectedModifiers?: readonly SelectedModifierGroup[];
  isOrdered?: boolean;
};

/**
 * Returns the price, the calories and the descriptions of a combo. A Nobix combo has a price of its own. The combos of
 * other brands cost as much as their items together.
 */
export function summarizeCombo(combo: CustomisedProduct): ComboPriceSummary {
  const { childProducts: slots, selectedChildProducts, sizeGroups, allProducts, itemGroups, isOrdered } = combo;
  // Use the name of the slot, such as "Side", for an item that has left the menu. This only works if no slot is empty,
  // because otherwise the items' positions don't match the slots.
  const places = selectedChildProducts?.length === slots?.length ? slots : undefined;
  const children = selectedChildProducts?.map(
    (child, position) => child && { ...child, description: child.description ?? places?.[position]?.displayName },
  );
  const chosen = {
    children,
    offered: getFlatProducts(slots),
    sizeGroups,
    products: allProducts,
    itemGroups,
    isOrdered,
  };
  if (!isBrandIn(BRAND_IDS.Nobix)) return comboPriceAndCalories(chosen);
  const { currentProduct, basePrice } = combo;
  return comboPriceAndCalories({ ...chosen, combo: currentProduct, basePrice, slots });
}

/** Returns the price of one unit, including everything that was chosen for it. */
export function getItemSingleAndComboPrice(product: CustomisedProduct): number {
  if (product.childProducts && product.selectedChildProducts && product.sizeGroups) {
    return summarizeCombo(product).totalPrice;
  }
  const { modifiers, selectedModifiers, itemGroups, allProducts, basePrice } = product;
  if (!modifiers || !selectedModifiers) return 0;
  const collection = createModifiersCollection(modifiers, itemGroups, allProducts);
  return createSingleProductPriceAndCalories(collection, selectedModifiers, { basePrice }).totalPrice;
}
