import {
  type FilledModifierItem,
  isBaseModifier,
  isChosenByDefault,
  type ModifierRow,
  type ModifiersCollection,
  roundToCents,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { PRE_DEFINED_MODIFIER_EXISTS } from '../../config/features/bag';
import { UNAVAILABLE_MARK } from './availability';
import { groupByKey } from './grouping';
import { getListableChoices, type ListedModifier, listModifiers } from './listedModifiers';
import { joinTitles, removalTitle } from './modifierTexts';

/** For one unit of the product. */
export type ItemPriceSummary = {
  totalPrice: number;
  /** The total without discounts. If it is missing, Nobix's product page crosses out no price. */
  totalDefaultPrice?: number;
  totalCalories?: number;
  modifiersString: string;
  /** Empty except at Nobix, because other brands' `modifiersString` contains these names, too. */
  unavailableModifiersString: string;
  /** First the chosen modifiers, and then the default modifiers that the customer has removed. */
  items: ModifierRow[];
  somePricesAreUnavailable: boolean;
};

type Product = {
  /** Without modifiers. Can be discounted, unlike `defaultPrice`. */
  basePrice?: number;
  baseCalories?: number;
  defaultPrice?: number;
  categoryName?: string;
  /** If false, modifiers that have left the menu are listed, too. */
  shouldValidateModifiers?: boolean;
};

export function createSingleProductPriceAndCalories(
  collection: ModifiersCollection,
  selection: readonly SelectedModifierGroup[] = [],
  { basePrice = 0, baseCalories, defaultPrice = 0, categoryName = '', shouldValidateModifiers = true }: Product = {},
): ItemPriceSummary {
  const { groups, products } = collection;
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const choices = getListableChoices(collection, selection);
  const listed = listModifiers(collection, choices, { categoryName, leavesOutUnknown: shouldValidateModifiers });

  // Don't copy these items, because `kept.has` only finds the same objects.
  const kept = new Set(choices.flatMap(({ item, modifier }) => (item && modifier.quantity !== 0 ? item : [])));
  // A group that `selection` doesn't contain is unchanged, so none of its default items were removed.
  const removedItems = groups
    .filter(({ productGroupId }) => selection.some(({ productId }) => productId === productGroupId))
    .flatMap(({ modifierItems = [] }) => modifierItems)
    .filter((item) => isChosenByDefault(item) && !isBaseModifier(item) && !kept.has(item));
  // Several groups can contain the same item.
  const removed = groupByKey(removedItems, ({ modifierProductId }) => modifierProductId).map(([item]) => item);
  const removals = removed
    .filter(({ relatedProducts }) => !listed.some(({ modifier }) => relatedProducts?.includes(modifier.productId)))
    .map((item) => ({ title: removalTitle(item) }));

  const withModifiers = (start: number) => listed.reduce((sum, { price }) => roundToCents(sum + price), start);
  const caloriesAdded = sumOf(listed, ({ calories }) => calories);
  const caloriesRemoved = sumOf(removed, ({ calories }) => Number(calories) || 0);
  const isUntouched = listed.length === 0 && removed.length === 0;

  const isSetApart = ({ modifier: { productId } }: ListedModifier) =>
    isNobix && !!products?.[productId] && !products[productId].isAvailable;
  const textOf = (entries: readonly { title: string }[]) => joinTitles(entries.map(({ title }) => title));

  const lacksPrice = (item: FilledModifierItem) =>
    choices.find((choice) => choice.item === item)?.modifier.price == null;
  const keepsDefaultPrice = removed.length === 0 || isBrandIn(PRE_DEFINED_MODIFIER_EXISTS);

  return {
    totalPrice: withModifiers(basePrice),
    ...(keepsDefaultPrice && { totalDefaultPrice: withModifiers(defaultPrice) }),
    totalCalories: isUntouched ? baseCalories : (baseCalories ?? 0) + caloriesAdded - caloriesRemoved,
    modifiersString: textOf([...listed.filter((entry) => !isSetApart(entry)), ...removals]),
    unavailableModifiersString: textOf(listed.filter(isSetApart)),
    items: [
      ...listed.map(({ modifier: { productId, quantity, price }, title, chargedUnits }) => ({
        string: title.replace(UNAVAILABLE_MARK, ''),
        quantity,
        productId,
        isAvailable: products?.[productId]?.isAvailable,
        price: chargedUnits > 0 ? price : 0,
        ...(chargedUnits > 0 && chargedUnits < quantity && { chargedUnits }),
      })),
      ...removals.map(({ title }) => ({ string: title, quantity: 0, price: 0 })),
    ],
    somePricesAreUnavailable:
      isNobix && (listed.some(({ modifier }) => modifier.price == null) || removed.some(lacksPrice)),
  };
}
