/*
 * Converts the table's choice groups into modifier groups, and adds the products that their items
 * refer to. `itemsOf` sends each name down one of four routes: a dish in its sizes, a sauce in
 * three variants, an ingredient with intensities, or a plain item. The last three add their
 * products through `addIngredient`, which calls back into `modifierGroupsOf` when an ingredient
 * has groups of its own. Product ids are derived from the ingredient's name, so dishes that share
 * an ingredient refer to the same ids.
 */
import {
  ActionCodes,
  EModifierGroupType,
  EProductKind,
  type MenuProduct,
  type ModifierGroup,
  type ModifierItem,
  SauceModType,
} from '@corvane/core/domain';
import { toCents, toDollars } from '../../money';
import { type Draft, idOf } from './Draft';
import type { ChoiceGroup } from './MenuTable';
import { nutritionOf } from './nutrition';

/**
 * The factors multiply the ingredient's price and calories, and `sequence` is passed on with the
 * item.
 */
type Level = [code: ActionCodes, sequence: number, priceFactor: number, calorieFactor: number];

// Amounts of an ingredient that the dish already contains. The app itself adds the choice "regular".
const INCLUDED_LEVELS: Level[] = [
  [ActionCodes.EASY, 0, 0, 0],
  [ActionCodes.EXTRA, 2, 1, 1],
  // The factor -1 subtracts the ingredient's calories from the dish's calories.
  [ActionCodes.NO, 3, 0, -1],
];

/**
 * Amounts of an ingredient that the dish doesn't contain. For one at 0.50 with 40 calories, "easy"
 * still costs 0.50 but has 20 calories, and "extra" costs 1.00 and has 80.
 */
const ADDED_LEVELS: Level[] = [
  [ActionCodes.EASY, 0, 1, 0.5],
  [ActionCodes.ADD, 1, 1, 1],
  [ActionCodes.EXTRA, 2, 2, 2],
];

const OPTIONAL = { defaultQuantity: 0, minQuantity: 0, maxQuantity: 1 };

/**
 * Such a name stands for leaving something out. Its product is marked `withoutAnything`, and it
 * gets no sauce variants.
 */
const isPlainChoice = (name: string) => name.startsWith('No ');

/**
 * `more` is spread last, so callers can replace the id, price or kind. This can call itself
 * through `ingredientGroups`, so an ingredient's own groups must not lead back to that ingredient,
 * or the calls would never end.
 */
function addIngredient(draft: Draft, name: string, more: Partial<MenuProduct> = {}, calorieFactor = 1): string {
  const { image, price, calories, allergens } = draft.ingredient(name);
  const ownGroups = draft.table.ingredientGroups?.[name];
  const product = {
    id: idOf('with', name),
    displayName: name,
    defaultPrice: price,
    productKind: EProductKind.ADD_TOPPINGS,
    withoutAnything: isPlainChoice(name),
    nutritionData: nutritionOf(calories * calorieFactor, 'Ingredient', [allergens]),
    modifiers: ownGroups && modifierGroupsOf(draft, ownGroups),
    ...more,
  };
  return draft.add(product, image).id;
}

/**
 * A single number applies to the whole group, and an object only to the names it lists. Otherwise
 * the ingredient's own price applies. `??` lets a price of 0 count as free instead of falling
 * through.
 */
const priceIn = ({ prices }: ChoiceGroup, draft: Draft, name: string) =>
  (typeof prices === 'number' ? prices : prices?.[name]) ?? draft.ingredient(name).price;

/**
 * Fixed ingredients can't go below 1, while preset ones start selected but can go down to 0. A
 * preset ingredient with `units` 2 and `each` 3 starts at 2 and can range from 0 to 3.
 */
function plainItem(draft: Draft, name: string, group: ChoiceGroup): ModifierItem {
  const isFixed = group.fixed?.includes(name);
  const isIncluded = isFixed || group.preset?.includes(name);
  const kind = group.type === EModifierGroupType.SAUCES ? { productKind: EProductKind.ADD_SAUCES } : {};
  return {
    modifierProductId: addIngredient(draft, name, kind),
    // If the dish contains the ingredient by default, the customer only pays this price for additional units.
    price: priceIn(group, draft, name),
    defaultQuantity: isIncluded ? (group.units ?? 1) : 0,
    minQuantity: isFixed ? 1 : 0,
    maxQuantity: group.each ?? 1,
  };
}

/** Intensities are the amounts that customers can choose, such as "extra". */
function itemWithIntensities(draft: Draft, name: string, group: ChoiceGroup): ModifierItem {
  const isFixed = group.fixed?.includes(name);
  const isIncluded = isFixed || group.preset?.includes(name);
  // `ownLevels` narrows the amounts for one ingredient. Without an entry for this name, all of
  // them are offered.
  const offered = (isIncluded ? INCLUDED_LEVELS : ADDED_LEVELS).filter(
    ([code]) => group.ownLevels?.[name]?.includes(code) ?? true,
  );
  // The ingredient's product id is also the id of its group, and the amounts below are products of
  // their own.
  const id = draft.nameGroup(name, addIngredient(draft, name));
  const levels = offered.map(([code, sequence, priceFactor, calorieFactor]) => {
    const priced = (price: number) => toDollars(toCents(price) * priceFactor);
    // Included and added amounts need different ids, because the same code means different values:
    // an included "easy" is free, and an added one costs the full price.
    const product = {
      id: idOf(isIncluded ? code : `add ${code === ActionCodes.ADD ? '' : code}`, name),
      defaultPrice: priced(draft.ingredient(name).price),
    };
    const modifierProductId = addIngredient(draft, name, product, calorieFactor);
    // The item uses the group's price, which can differ from the ingredient's own price on the
    // product above.
    const price = priced(priceIn(group, draft, name));
    return { modifierProductId, price, sequence, actionCodes: [code], ...OPTIONAL };
  });
  // A fixed ingredient keeps its minimum of 1. For others, the outer item is free and optional,
  // and only the chosen amount has a price.
  const item = isFixed ? plainItem(draft, name, group) : { modifierProductId: id, price: 0, ...OPTIONAL };
  return { ...item, modifierItems: levels };
}

function sauceVariants(draft: Draft, name: string, maxQuantity = 1): ModifierItem[] {
  const heats = Object.entries(draft.table.heat ?? {});
  // A sauce that no heat lists gives -1 here, so its `heatIndex` is 0 and it has no
  // `heatIndexName`. A sauce in the third heat gets 3.
  const heat = heats.findIndex(([, sauces]) => sauces.includes(name));
  const sauce = {
    defaultPrice: 0,
    productKind: EProductKind.SAUCE,
    heatIndex: heat + 1,
    heatIndexName: heats[heat]?.[0],
  };
  const variantId = (marker: SauceModType) => `${idOf(name)}-${marker}`;
  const reg = variantId(SauceModType.RG);
  const onSide = variantId(SauceModType.OS);
  const extra = variantId(SauceModType.EX);
  // `relatedItems` contains only the other two variants. The app recognizes each variant by the missing key.
  return [
    addIngredient(draft, name, { ...sauce, id: reg, relatedItems: { onSide, extra } }),
    addIngredient(draft, name, { ...sauce, id: onSide, relatedItems: { reg, extra } }),
    addIngredient(draft, name, { ...sauce, id: extra, relatedItems: { reg, onSide } }, 2),
  ].map((modifierProductId) => ({ modifierProductId, price: 0, ...OPTIONAL, maxQuantity }));
}

function itemsOf(draft: Draft, name: string, group: ChoiceGroup): ModifierItem[] {
  // Extras can name whole dishes. A name that isn't among the ingredients is looked up as a dish
  // and offered at that dish's own price.
  if (group.type === EModifierGroupType.EXTRAS && !draft.table.ingredients[name]) {
    const limits = { ...OPTIONAL, maxQuantity: group.each ?? 1 };
    // The default size goes first, and the `Set` drops its second appearance among the sizes.
    const sizes = new Set([draft.dish(name), ...draft.sizesOf(name)]);
    return [...sizes].map(({ id, defaultPrice }) => ({ modifierProductId: id, price: defaultPrice, ...limits }));
  }
  if (group.levels === 'sauce' && !isPlainChoice(name)) return sauceVariants(draft, name, group.each);
  // An entry in `ownLevels` decides by its length. An empty list gives 0 and so a plain item, even
  // in an "intensity" group, while a filled list gives intensities even to a fixed ingredient.
  const hasIntensities =
    group.ownLevels?.[name]?.length ?? (group.levels === 'intensity' && !group.fixed?.includes(name));
  return [hasIntensities ? itemWithIntensities(draft, name, group) : plainItem(draft, name, group)];
}

/** By default, customers see each ingredient only once, in the first group that lists it. */
export function modifierGroupsOf(draft: Draft, groups: ChoiceGroup[]): ModifierGroup[] {
  return groups.map((group, index) => {
    const standsApart = group.repeats || group.type === EModifierGroupType.EXTRAS;
    // Choices of all earlier groups count as taken, including groups that stand apart themselves,
    // so the order of the groups decides where an ingredient appears.
    const taken = standsApart ? [] : groups.slice(0, index).flatMap(({ choices }) => choices);
    const choices = group.choices.filter((name) => !taken.includes(name));
    // Without `max`, five choices with `each` 2 allow 10 units, and a single choice still allows
    // 2.
    return {
      productGroupId: draft.nameGroup(group.name),
      modifierGroupType: group.type,
      minQuantity: group.min ?? 0,
      // With a maximum of 1, some pages show radio buttons, so customers can't deselect a choice.
      maxQuantity: group.max ?? Math.max(2, choices.length * (group.each ?? 1)),
      freeQuantity: group.free ?? 0,
      modifierItems: choices.flatMap((name) => itemsOf(draft, name, group)),
    };
  });
}
