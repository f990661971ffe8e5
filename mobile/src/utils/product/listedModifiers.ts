import {
  type FilledModifierItem,
  isBaseModifier,
  isGroupItem,
  isPredefinedModifier,
  keyedBy,
  type MenuProducts,
  type ModifiersCollection,
  roundToCents,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { FAVORITE_ITEMS_CATEGORY_NAME } from '../../config/constants/menu';
import { BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG } from '../../config/features/bag';
import { getFlatModifiers } from '../bag/lineContents';
import { isCategoryEqual } from '../menu/productCategories';
import { costOfChoices, getPricedChoices, nestedChoicesOf, type PricedChoice } from './choicePrices';
import { getNameWithIntensity, modifierTitle } from './modifierTexts';

export type ListedModifier = PricedChoice & {
  title: string;
  calories: number;
  /** For all units, with nested choices. Those with a size, such as a large dip, have separate rows at ZAQ. */
  price: number;
};

type CustomerChoice = PricedChoice & {
  /** True for a nested choice with a size, such as a large dip. ZAQ shows such a choice in a separate row. */
  isSizedBelow?: boolean;
};

const sizedBelow = (choice: PricedChoice, products?: MenuProducts): CustomerChoice[] =>
  isBrandIn(BRAND_IDS.ZAQ)
    ? nestedChoicesOf(choice, products).flatMap((own) =>
        own.modifier.sizeGroupId ? { ...own, isSizedBelow: true } : sizedBelow(own, products),
      )
    : [];

const withSizedBelow = (choices: CustomerChoice[], products?: MenuProducts): CustomerChoice[] => [
  ...choices,
  ...choices.flatMap((choice) => withSizedBelow(sizedBelow(choice, products), products)),
];

/** Includes removed modifiers (quantity 0). Usually leaves out fixed parts, such as a bun. */
export function getListableChoices(
  { groups, products }: ModifiersCollection,
  selection: readonly SelectedModifierGroup[],
): CustomerChoice[] {
  const choices = selection.flatMap((group) => withSizedBelow(getPricedChoices(groups, [group]), products));
  // List a fixed part, such as a bun, only if it is sold out, to mark it as unavailable.
  return choices.filter(
    ({ item, isSizedBelow }) =>
      isSizedBelow || !item || isGroupItem(item) || !isBaseModifier(item) || item.isAvailable === false,
  );
}

const ownCalories = (quantity: number, item?: FilledModifierItem) => Number(item?.calories) * quantity || 0;

/** If the modifier has nested choices, only their calories count. */
function modifierCalories({ quantity, modifierGroups }: SelectedModifier, item?: FilledModifierItem): number {
  if (!item) return 0;
  if (!modifierGroups?.length) return ownCalories(quantity, item);
  const nestedItems = (item.modifiers ?? []).flatMap((group) => group.modifierItems ?? []);
  return sumOf(getFlatModifiers(modifierGroups), (nested) =>
    modifierCalories(
      nested,
      nestedItems.find(({ modifierProductId }) => modifierProductId === nested.productId),
    ),
  );
}

/** Pass `choices` from `getListableChoices`. Otherwise, the prices of some nested choices would be missing. */
export function listModifiers(
  { intensityEditable, products }: ModifiersCollection,
  choices: readonly CustomerChoice[],
  { categoryName, leavesOutUnknown }: { categoryName: string; leavesOutUnknown: boolean },
): ListedModifier[] {
  const intensities = keyedBy(intensityEditable, ({ modifierProductId }) => modifierProductId);
  const isFavorite = isCategoryEqual(categoryName, FAVORITE_ITEMS_CATEGORY_NAME);
  const hidesDefaults = isBrandIn(BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG);
  const knowsWholeMenu = isBrandIn(BRAND_IDS.ZAQ);

  const isAsItComes = (item: FilledModifierItem, quantity: number) =>
    (isFavorite && item.defaultQuantity === quantity) ||
    (hidesDefaults && !!item.isAvailable && isPredefinedModifier(item) && quantity <= (item.defaultQuantity ?? 0));

  /** Only ZAQ has these rows, and they add no calories. */
  function listSizedBelow(choice: PricedChoice, price: number): ListedModifier | [] {
    const { productId, quantity, displayName = '' } = choice.modifier;
    const known = products?.[productId];
    if (!known && leavesOutUnknown) return [];
    return {
      ...choice,
      title: known ? modifierTitle({ modifierProductId: productId, ...known }, quantity) : displayName,
      calories: 0,
      price,
    };
  }

  return choices.flatMap((choice): ListedModifier | [] => {
    const { modifier, item } = choice;
    const { productId, quantity } = modifier;
    if (!quantity) return [];
    const sized = sizedBelow(choice, products);
    const price = roundToCents(costOfChoices([choice], products) - costOfChoices(sized, products));
    if (choice.isSizedBelow) return listSizedBelow(choice, price);
    if (item && price === 0 && isAsItComes(item, quantity)) return [];

    const intensity = intensities[productId];
    if (intensity) {
      const calories = Number(intensity.nutritionData?.calories) || 0;
      return { ...choice, title: getNameWithIntensity(intensity), calories, price };
    }
    const known = item ?? (knowsWholeMenu ? products?.[productId] : undefined);
    if (!known && leavesOutUnknown) return [];
    // The product's own calories already include its default modifiers.
    const addedUnits = Math.max(0, quantity - (item?.defaultQuantity ?? 0));
    const calories =
      sized.length > 0 ? ownCalories(addedUnits, item) : modifierCalories({ ...modifier, quantity: addedUnits }, item);
    return {
      ...choice,
      title: known ? modifierTitle({ modifierProductId: productId, ...known }, quantity) : (modifier.displayName ?? ''),
      calories: addedUnits > 0 ? calories : 0,
      price,
    };
  });
}
