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

/** A modifier of the selection, and how many of its units the customer pays for. */
export type PricedChoice = {
  modifier: SelectedModifier;
  /** The menu's entry for this modifier, or `undefined` if the menu doesn't offer it for the dish. */
  item?: FilledModifierItem;
  chargedUnits: number;
};

const unitPriceOf = ({ price }: SelectedModifier): number => (Number.isFinite(price) ? (price ?? 0) : 0);

/**
 * Returns an object with the groups' items, keyed by product id. Variants such as "extra onions" have entries of their
 * own.
 */
const itemsIn = (groups: Groups) =>
  keyedBy(
    groups
      .flatMap(({ modifierItems = [] }) => modifierItems)
      .flatMap((item) => (item.modifierItems ? [item, ...item.modifierItems] : item)),
    ({ modifierProductId }) => modifierProductId,
  );

/**
 * Returns a group's modifiers from the selection, each with the number of units that the customer pays for
 * (`chargedUnits`).
 */
function priceGroup(group: AnyModifierGroup | undefined, chosen: readonly SelectedModifier[], groups: Groups) {
  const ownItems = itemsIn(group ? [group] : []);
  const choices = chosen.map((modifier) => {
    // Also search the other groups, because the menu may now list a past order's modifier in a different group.
    const item = ownItems[modifier.productId] ?? itemsIn(groups)[modifier.productId];
    const includedUnits = Math.min(modifier.quantity, item?.defaultQuantity ?? 0);
    return { modifier, item, includedUnits, chargedUnits: modifier.quantity - includedUnits };
  });

  // Subtract default units from the free quantity. If 2 toppings are free and 1 is a default, only 1 more is free.
  let freeUnits = Math.max(0, (group?.freeQuantity ?? 0) - sumOf(choices, ({ includedUnits }) => includedUnits));
  // Make the cheapest units free. Otherwise, the app could show a lower price than the back end charges.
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
 * Returns the selection's modifiers, each with the number of units that the customer pays for. Includes removed
 * modifiers (quantity 0).
 */
export const getPricedChoices = (
  groups: Groups = [],
  selection: readonly SelectedModifierGroup[] = [],
): PricedChoice[] =>
  selection.flatMap((chosen) => {
    const group = groups.find(({ productGroupId }) => productGroupId === chosen?.productId);
    return priceGroup(group, getFlatModifiers([chosen]), groups);
  });

/** Returns the nested choices of a chosen modifier, such as the heat of a sauce. */
export const nestedChoicesOf = ({ modifier }: PricedChoice, products?: MenuProducts): PricedChoice[] =>
  modifier.quantity > 0 && modifier.modifierGroups?.length
    ? getPricedChoices(products?.[modifier.productId]?.modifiers, modifier.modifierGroups)
    : [];

/**
 * Returns what the choices add to one dish's price. A nested choice, such as a sauce's heat, is charged once, even if
 * the customer takes two units of the sauce.
 */
export const costOfChoices = (choices: readonly PricedChoice[], products?: MenuProducts): number =>
  sumOf(
    choices,
    (choice) =>
      unitPriceOf(choice.modifier) * choice.chargedUnits + costOfChoices(nestedChoicesOf(choice, products), products),
  );

/** Returns the price to show beside an item, or 0 if the customer gets it for free. */
export function displayedItemPrice(
  groups: Groups | undefined,
  selection: readonly SelectedModifierGroup[],
  groupId: string,
  item: FilledModifierItem,
): number {
  const price = priceOfItem(item) ?? 0;
  const group = groups?.find(({ productGroupId }) => productGroupId === groupId);
  const chosen = selection.filter(({ productId }) => productId === groupId);
  const own = getPricedChoices(groups, chosen).find(
    ({ modifier }) => modifier.productId === item.modifierProductId && modifier.quantity > 0,
  );
  if (own) return own.chargedUnits > 0 ? price : 0;

  // In a full group, the new item may replace another item. So calculate without the replaced item.
  const staying = group ? makeRoomFor(chosen, group, item) : chosen;
  const added = { productId: item.modifierProductId, quantity: 1, price };
  // Don't just return `price`, because the customer may get some of the group's items for free. Compare the costs with
  // and without this item.
  const costWith = (...more: SelectedModifier[]) =>
    costOfChoices(
      getPricedChoices(groups, [{ productId: groupId, modifiers: [...getFlatModifiers(staying), ...more] }]),
    );
  return roundToCents(costWith(added) - costWith());
}
