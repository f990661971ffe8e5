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

export function summarizeCombo(combo: CustomisedProduct): ComboPriceSummary {
  const { childProducts: slots, selectedChildProducts, sizeGroups, allProducts, itemGroups, isOrdered } = combo;
  // If the numbers of items and slots differ, it is unknown which slot an item belongs to.
  const places = selectedChildProducts?.length === slots?.length ? slots : undefined;
  // The app shows the `description` of an item that has left the menu.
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
  // Only Nobix combos have a price of their own. Other combos cost as much as their items together.
  if (!isBrandIn(BRAND_IDS.Nobix)) return comboPriceAndCalories(chosen);
  const { currentProduct, basePrice } = combo;
  return comboPriceAndCalories({ ...chosen, combo: currentProduct, basePrice, slots });
}

/** The price of one dish or one combo, including the customer's choices. */
export function getItemSingleAndComboPrice(product: CustomisedProduct): number {
  if (product.childProducts && product.selectedChildProducts && product.sizeGroups) {
    return summarizeCombo(product).totalPrice;
  }
  const { modifiers, selectedModifiers, itemGroups, allProducts, basePrice } = product;
  if (!modifiers || !selectedModifiers) return 0;
  const collection = createModifiersCollection(modifiers, itemGroups, allProducts);
  return createSingleProductPriceAndCalories(collection, selectedModifiers, { basePrice }).totalPrice;
}
