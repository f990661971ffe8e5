import {
  type FilledModifierItem,
  isBaseModifier,
  isGroupItem,
  isPredefinedModifier,
  keyedBy,
  type MenuProducts,
  type ModifiersCollection,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { FAVORITE_ITEMS_CATEGORY_NAME } from '../../config/constants/menu';
import { BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG } from '../../config/features/bag';
import { getFlatModifiers } from '../bag/lineContents';
import { costOf, ownChoicesOf, type PricedChoice, priceChoices } from './choicePrices';
import { intensityTitle, modifierTitle } from './modifierTexts';

/** A chosen modifier that is printed under its product and counts towards its price and calories. */
export type ListedModifier = PricedChoice & {
  title: string;
  calories: number;
  /** Of all its units, with what was chosen for it. */
  price: number;
};

/** @public */
export const toNumberIfString = <Value>(value: Value | string): Value | number =>
  typeof value === 'string' ? Number(value) : value;

export const isCategoryEqual = (first?: string, second?: string): boolean =>
  first !== undefined && first.toUpperCase() === second?.toUpperCase();

/** The choices with a size that were made for this one. The dish lists none of them, so they go by the menu's names. */
const sizedBelow = (choice: PricedChoice, products?: MenuProducts): PricedChoice[] =>
  ownChoicesOf(choice, products).flatMap((own) => [
    ...(own.modifier.sizeGroupId ? [{ ...own, item: undefined }] : []),
    ...sizedBelow(own, products),
  ]);

/** A nested choice with a size gets a row of its own, so its parent must not count it again. */
const openSizes = (choices: PricedChoice[], products?: MenuProducts): PricedChoice[] =>
  [...choices, ...choices.flatMap((choice) => sizedBelow(choice, products))].map((choice) =>
    sizedBelow(choice, products).length > 0
      ? { ...choice, modifier: { ...choice.modifier, modifierGroups: undefined } }
      : choice,
  );

/** The selection without the product's fixed parts, which are worth a mention only when they have run out. */
export function getCustomerChoices(
  { groups, products }: ModifiersCollection,
  selection: readonly SelectedModifierGroup[],
): PricedChoice[] {
  const choices = isBrandIn(BRAND_IDS.ZAQ)
    ? selection.flatMap((group) => openSizes(priceChoices(groups, [group]), products))
    : priceChoices(groups, selection);
  return choices.filter(
    ({ item }) => !item || isGroupItem(item) || !isBaseModifier(item) || item.isAvailable === false,
  );
}

/** A modifier with choices of its own has the calories of those. */
function modifierCalories({ quantity, modifierGroups }: SelectedModifier, item?: FilledModifierItem): number {
  if (!item) return 0;
  if (!modifierGroups?.length) return Number(item.calories) * quantity || 0;
  const nestedItems = (item.modifiers ?? []).flatMap((group) => group.modifierItems ?? []);
  return sumOf(getFlatModifiers(modifierGroups), (nested) =>
    modifierCalories(
      nested,
      nestedItems.find(({ modifierProductId }) => modifierProductId === nested.productId),
    ),
  );
}

export function listModifiers(
  { intensityEditable, products }: ModifiersCollection,
  choices: readonly PricedChoice[],
  categoryName: string,
  shouldValidate: boolean,
): ListedModifier[] {
  const intensities = keyedBy(intensityEditable, ({ modifierProductId }) => modifierProductId);
  const isFavorite = isCategoryEqual(categoryName, FAVORITE_ITEMS_CATEGORY_NAME);
  const hidesDefaults = isBrandIn(BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG);
  const hidesAnyUnchosen = isBrandIn(BRAND_IDS.Nobix);
  const knowsWholeMenu = isBrandIn(BRAND_IDS.ZAQ);

  const isAsItComes = (item: FilledModifierItem, quantity: number) =>
    (isFavorite && item.defaultQuantity === quantity) ||
    (hidesDefaults && !!item.isAvailable && isPredefinedModifier(item) && quantity <= (item.defaultQuantity ?? 0));

  return choices.flatMap((choice): ListedModifier | [] => {
    const { modifier, item } = choice;
    const { productId, quantity } = modifier;
    const price = costOf([choice], products);
    if ((hidesAnyUnchosen || item) && !quantity) return [];
    if (item && price === 0 && isAsItComes(item, quantity)) return [];

    const intensity = intensities[productId];
    if (intensity) {
      const calories = Number(intensity.nutritionData?.calories) || 0;
      return { ...choice, title: intensityTitle(intensity), calories, price };
    }
    const known = item ?? (knowsWholeMenu ? products?.[productId] : undefined);
    if (!known && shouldValidate) return [];
    // The product's own calories already cover what comes with it.
    const addedUnits = Math.max(0, quantity - (item?.defaultQuantity ?? 0));
    return {
      ...choice,
      title: known ? modifierTitle(known, quantity) : (modifier.displayName ?? ''),
      calories: addedUnits > 0 ? modifierCalories({ ...modifier, quantity: addedUnits }, item) : 0,
      price,
    };
  });
}
