import {
  ActionCodes,
  type AnyModifierGroup,
  type FilledModifierItem,
  keyedBy,
  type MenuProducts,
  priceOfItem,
  roundToCents,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { makeRoomFor } from './groupPress';

type Groups = readonly AnyModifierGroup[];

/** A chosen modifier, and how much of it the customer pays for. */
export type PricedChoice = {
  modifier: SelectedModifier;
  /** The menu's entry for this modifier, or `undefined` if the menu doesn't offer it for the dish. */
  item?: FilledModifierItem;
  /** The number of units that cost something. */
  chargedUnits: number;
};

const unitPriceOf = ({ price }: SelectedModifier): number => (Number.isFinite(price) ? (price ?? 0) : 0);

/** Returns the items of the groups and their intensities, by product id. */
const itemsIn = (groups: Groups) =>
  keyedBy(
    groups
      .flatMap(({ modifierItems = [] }) => modifierItems)
      .flatMap((item) => (item.modifierItems ? [item, ...item.modifierItems] : item)),
    ({ modifierProductId }) => modifierProductId,
  );

/**
 * Calculates how many units of each choice the customer pays for. Units that come with the dish are free, but they use
 * up the group's free quantity. What is left of it goes to the cheapest other units. If the back end makes more
 * expensive units free instead, the customer pays less than the app has shown.
 */
function priceGroup(group: AnyModifierGroup | undefined, chosen: readonly SelectedModifier[], groups: Groups) {
  const ownItems = itemsIn(group ? [group] : []);
  const choices = chosen.map((modifier) => {
    // Also search the other groups, because the group of a past order may not exist any more, or may no longer contain
    // the modifier.
    const item = ownItems[modifier.productId] ?? itemsIn(groups)[modifier.productId];
    const includedUnits = Math.min(modifier.quantity, item?.defaultQuantity ?? 0);
    return { modifier, item, includedUnits, chargedUnits: modifier.quantity - includedUnits };
  });

  let freeUnits = Math.max(0, (group?.freeQuantity ?? 0) - sumOf(choices, ({ includedUnits }) => includedUnits));
  const cheapestFirst = [...choices].sort((a, b) => unitPriceOf(a.modifier) - unitPriceOf(b.modifier));
  for (const choice of cheapestFirst) {
    // A choice such as "No onions" doesn't use up the free quantity.
    if (choice.item?.actionCodes?.[0] === ActionCodes.NO) continue;
    const givenAway = Math.min(choice.chargedUnits, freeUnits);
    choice.chargedUnits -= givenAway;
    freeUnits -= givenAway;
  }
  return choices;
}

/**
 * Returns the modifiers of the `selection`, each with the number of units that the customer pays for. `groups` are the
 * dish's modifier groups.
 */
export const priceChoices = (groups: Groups = [], selection: readonly SelectedModifierGroup[] = []): PricedChoice[] =>
  selection.flatMap((chosen) => {
    const group = groups.find(({ productGroupId }) => productGroupId === chosen?.productId);
    return priceGroup(group, getFlatModifiers([chosen]), groups);
  });

/** Returns the nested choices of a chosen modifier, such as the heat of a sauce. */
export const nestedChoicesOf = ({ modifier }: PricedChoice, products?: MenuProducts): PricedChoice[] =>
  modifier.quantity > 0 && modifier.modifierGroups?.length
    ? priceChoices(products?.[modifier.productId]?.modifiers, modifier.modifierGroups)
    : [];

/**
 * Returns what the choices add to the price of one dish. Nested choices are charged once, whatever the quantity of
 * their modifier is.
 */
export const costOfChoices = (choices: readonly PricedChoice[], products?: MenuProducts): number =>
  sumOf(
    choices,
    (choice) =>
      unitPriceOf(choice.modifier) * choice.chargedUnits + costOfChoices(nestedChoicesOf(choice, products), products),
  );

/**
 * Returns the price to show beside an item. For a chosen item, this is the price of one unit, or 0 if all of its units
 * are free. For any other item, it is how much the dish's price would change. `groups` are the dish's groups, or only
 * the item's group.
 */
export function displayedItemPrice(
  groups: Groups | undefined,
  selection: readonly SelectedModifierGroup[],
  groupId: string,
  item: FilledModifierItem,
): number {
  const price = priceOfItem(item) ?? 0;
  const group = groups?.find(({ productGroupId }) => productGroupId === groupId);
  const chosen = selection.filter(({ productId }) => productId === groupId);
  const own = priceChoices(groups, chosen).find(
    ({ modifier }) => modifier.productId === item.modifierProductId && modifier.quantity > 0,
  );
  if (own) return own.chargedUnits > 0 ? price : 0;

  // If the group is full, another item has to be removed for this one, so calculate without that item.
  const staying = group ? makeRoomFor(chosen, group, item) : chosen;
  const added = { productId: item.modifierProductId, quantity: 1, price };
  const costWith = (...more: SelectedModifier[]) =>
    costOfChoices(priceChoices(groups, [{ productId: groupId, modifiers: [...getFlatModifiers(staying), ...more] }]));
  return roundToCents(costWith(added) - costWith());
}
