import { type AnyModifierGroup, createModifiersCollection, type SelectedModifierGroup } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import type { ChosenChild, ComboPriceSummary } from '../../utils/product/comboSummary';
import { summarizeCombo } from '../../utils/product/getItemSingleAndComboPrice';
import { createSingleProductPriceAndCalories, type ItemPriceSummary } from '../../utils/product/itemSummary';

export function useSelectedComboPriceAndCalories(
  id: string | undefined,
  selectedChildProducts?: readonly (ChosenChild | null | undefined)[],
  /** The combo's price in checkout or in a placed order. By default, the menu's price. */
  basePrice?: number,
): ComboPriceSummary {
  const childProducts = useAppSelector(select.product.filledChildProductsWithGroups(id));
  const currentProduct = useAppSelector(select.product.byId(id));
  const lowestPrice = useAppSelector(select.product.lowestPrice(id)).price;
  const allProducts = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const itemGroups = useAppSelector(select.menu.itemGroups);

  // `undefined` if the menu has no price for the combo. `lowestPrice` would be 0, as if the price were known.
  const menuPrice = currentProduct.defaultPrice && lowestPrice;

  return summarizeCombo({
    basePrice: Number.isFinite(basePrice) ? basePrice : menuPrice,
    currentProduct,
    allProducts,
    sizeGroups,
    itemGroups,
    childProducts,
    selectedChildProducts,
    isOrdered: basePrice !== undefined,
  });
}

type SelectedItem = {
  id?: string;
  selectedModifiers?: readonly SelectedModifierGroup[];
  price?: number;
  /** Replaces the product's own groups, because an order can contain modifiers that the product no longer offers. */
  groups?: readonly AnyModifierGroup[];
  defaultPrice?: number;
  /** The label of a buy-one-get-one offer. Doubles the calories, because the customer gets the product twice. */
  bogoLabel?: string;
  categoryName?: string;
  shouldValidateModifiers?: boolean;
};

/** For a combo, use `useSelectedComboPriceAndCalories`. */
export function useSelectedItemPriceAndCalories({
  id,
  selectedModifiers,
  price,
  groups,
  defaultPrice,
  bogoLabel,
  categoryName,
  shouldValidateModifiers,
}: SelectedItem): ItemPriceSummary {
  const ownGroups = useAppSelector(select.product.filledModifiersWithModifiers(id));
  const { calories } = useAppSelector(select.product.basePriceAndCalories(id));
  const itemGroups = useAppSelector(select.menu.itemGroups);
  const products = useAppSelector(select.menu.products);
  const baseCalories = Number(calories) * (bogoLabel ? 2 : 1);

  const collection = createModifiersCollection(groups ?? ownGroups, itemGroups, products);
  return createSingleProductPriceAndCalories(collection, selectedModifiers, {
    basePrice: price,
    baseCalories: Number.isNaN(baseCalories) ? undefined : baseCalories,
    defaultPrice,
    categoryName,
    shouldValidateModifiers,
  });
}
