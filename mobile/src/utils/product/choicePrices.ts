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

export type PricedChoice = {
  modifier: SelectedModifier;
  /** `undefined` if the menu doesn't offer this modifier for the dish. */
  item?: FilledModifierItem;
  chargedUnits: number;
};

const unitPriceOf = ({ price }: SelectedModifier): number => (Number.isFinite(price) ? (price ?? 0) : 0);

/** Keyed by product id. Variants such as "extra onions" have entries of their own. */
const itemsIn = (groups: Groups) =>
  keyedBy(
    groups
      .flatMap(({ modifierItems = [] }) => modifierItems)
      .flatMap((item) => (item.modifierItems ? [item, ...item.modifierItems] : item)),
    ({ modifierProductId }) => modifierProductId,
  );

function priceGroup(group: AnyModifierGroup | undefined, chosen: readonly SelectedModifier[], groups: Groups) {
  const ownItems = itemsIn(group ? [group] : []);
  const choices = chosen.map((modifier) => {
    // The menu may now list a past order's modifier in a different group.
    const item = ownItems[modifier.productId] ?? itemsIn(groups)[modifier.productId];
    const includedUnits = Math.min(modifier.quantity, item?.defaultQuantity ?? 0);
    return { modifier, item, includedUnits, chargedUnits: modifier.quantity - includedUnits };
  });

  // If 2 toppings are free and 1 is a default, only 1 more is free.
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

/** Includes removed modifiers (quantity 0). */
export const getPricedChoices = (
  groups: Groups = [],
  selection: readonly SelectedModifierGroup[] = [],
): PricedChoice[] =>
  selection.flatMap((chosen) => {
    const group = groups.find(({ productGroupId }) => productGroupId === chosen?.productId);
    return priceGroup(group, getFlatModifiers([chosen]), groups);
  });

/** For example, the heat of a sauce. */
export const nestedChoicesOf = ({ modifier }: PricedChoice, products?: MenuProducts): PricedChoice[] =>
  modifier.quantity > 0 && modifier.modifierGroups?.length
    ? getPricedChoices(products?.[modifier.productId]?.modifiers, modifier.modifierGroups)
    : [];

/** A nested choice, such as a sauce's heat, is charged once, even for two units of the sauce. */
export const costOfChoices = (choices: readonly PricedChoice[], products?: MenuProducts): number =>
  sumOf(
    choices,
    (choice) =>
      unitPriceOf(choice.modifier) * choice.chargedUnits + costOfChoices(nestedChoicesOf(choice, products), products),
  );

/** 0 if the customer gets the item for free. */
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

  // In a full group, the new item may replace another item, so calculate without that one.
  const staying = group ? makeRoomFor(chosen, group, item) : chosen;
  const added = { productId: item.modifierProductId, quantity: 1, price };
  // Some of the group's items may be free, so compare the costs with and without this item.
  const costWith = (...more: SelectedModifier[]) =>
    costOfChoices(
      getPricedChoices(groups, [{ productId: groupId, modifiers: [...getFlatModifiers(staying), ...more] }]),
    );
  return roundToCents(costWith(added) - costWith());
}
