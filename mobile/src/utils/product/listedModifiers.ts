import {
  type CollectedModifierItem,
  comesFree,
  type FilledModifierItem,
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
import { hasModifierInBase, hasUnavailableModifierInBase } from './modifierItems';
import { intensityTitle, modifierTitle } from './modifierTexts';

/** A chosen modifier that is printed under its product and counts towards its price and calories. */
export type ListedModifier = {
  modifier: SelectedModifier;
  title: string;
  calories: number;
  /** The units that cost something. Those that come with the product don't. */
  chargedUnits: number;
};

/** @public */
export const toNumberIfString = <Value>(value: Value | string): Value | number =>
  typeof value === 'string' ? Number(value) : value;

export const isCategoryEqual = (first?: string, second?: string): boolean =>
  first !== undefined && first.toUpperCase() === second?.toUpperCase();

const sizedBelow = (modifier: SelectedModifier): SelectedModifier[] =>
  getFlatModifiers(modifier.modifierGroups).flatMap((nested) => [
    ...(nested.sizeGroupId ? [nested] : []),
    ...sizedBelow(nested),
  ]);

/** A nested choice with a size gets a row of its own, so its parent must not count it again. */
function openSizes(group: SelectedModifierGroup): SelectedModifier[] {
  const modifiers = getFlatModifiers([group]);
  return [...modifiers, ...modifiers.flatMap(sizedBelow)].map((modifier) =>
    sizedBelow(modifier).length > 0 ? { ...modifier, modifierGroups: undefined } : modifier,
  );
}

/** The selection without the product's fixed parts, which are worth a mention only when they have run out. */
export const getCustomerChoices = ({ base }: ModifiersCollection, selection: readonly SelectedModifierGroup[]) =>
  (isBrandIn(BRAND_IDS.ZAQ) ? selection.flatMap(openSizes) : getFlatModifiers(selection)).filter(
    ({ productId }) => !hasModifierInBase(base, productId) || hasUnavailableModifierInBase(base, productId),
  );

/** Nested prices are not multiplied by the parent's quantity. */
export const choicePrice = ({ price = 0, quantity, modifierGroups }: SelectedModifier): number =>
  (Number.isFinite(price) ? price * quantity : 0) + sumOf(getFlatModifiers(modifierGroups), choicePrice);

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

/** Of two items of one product the first counts. */
const byProductId = <Item extends FilledModifierItem>(items: readonly Item[]) =>
  new Map([...items].reverse().map((item) => [item.modifierProductId, item]));

export function listModifiers(
  collection: ModifiersCollection,
  choices: readonly SelectedModifier[],
  categoryName: string,
  shouldValidate: boolean,
): ListedModifier[] {
  const items = byProductId(collection.all);
  const intensities = byProductId(collection.intensityEditable);
  const isFavorite = isCategoryEqual(categoryName, FAVORITE_ITEMS_CATEGORY_NAME);
  const hiddenDefaults = byProductId(
    isBrandIn(BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG) ? collection.predefined : [],
  );
  const hidesAnyUnchosen = isBrandIn(BRAND_IDS.Nobix);
  const knowsWholeMenu = isBrandIn(BRAND_IDS.ZAQ);

  const goesWithoutSaying = (item: CollectedModifierItem, quantity: number) =>
    quantity === 0 ||
    (isFavorite && item.defaultQuantity === quantity) ||
    (!!item.isAvailable && hiddenDefaults.has(item.modifierProductId) && quantity <= (item.defaultQuantity ?? 0));

  return choices.flatMap((modifier): ListedModifier | [] => {
    const { productId, quantity } = modifier;
    const item = items.get(productId);
    if ((hidesAnyUnchosen && !quantity) || (item && goesWithoutSaying(item, quantity))) return [];

    const intensity = intensities.get(productId);
    if (intensity) {
      const calories = Number(intensity.nutritionData?.calories) || 0;
      const chargedUnits = comesFree(intensity.groupFreeQuantity) ? 0 : quantity;
      return { modifier, title: intensityTitle(intensity), calories, chargedUnits };
    }
    const known = item ?? (knowsWholeMenu ? collection.products?.[productId] : undefined);
    if (!known && shouldValidate) return [];
    // The product's own price and calories already cover what comes with it.
    const addedUnits = Math.max(0, quantity - (item?.defaultQuantity ?? 0));
    return {
      modifier,
      title: known ? modifierTitle(known, quantity) : (modifier.displayName ?? ''),
      calories: addedUnits > 0 ? modifierCalories({ ...modifier, quantity: addedUnits }, item) : 0,
      chargedUnits: comesFree(item?.groupFreeQuantity) ? 0 : addedUnits,
    };
  });
}
