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
import { withRoomFor } from './groupPress';

type Groups = readonly AnyModifierGroup[];

/** A chosen modifier, as its dish charges for it. */
export type PricedChoice = {
  modifier: SelectedModifier;
  /** The dish's entry for it, or for one of its intensities. Absent when the dish doesn't list it. */
  item?: FilledModifierItem;
  /** The units that cost something. */
  chargedUnits: number;
};

const unitPriceOf = ({ price }: SelectedModifier): number => (Number.isFinite(price) ? (price ?? 0) : 0);

/** The items of the groups and their intensities, by product id. */
const itemsIn = (groups: Groups) =>
  keyedBy(
    groups
      .flatMap(({ modifierItems = [] }) => modifierItems)
      .flatMap((item) => (item.modifierItems ? [item, ...item.modifierItems] : item)),
    ({ modifierProductId }) => modifierProductId,
  );

/**
 * Units that come with the dish cost nothing, and count among those that the group gives away. The cheapest of the others are
 * given away next: a back end may choose dearer ones, but then nobody pays more than was shown.
 */
function priceGroup(group: AnyModifierGroup | undefined, chosen: readonly SelectedModifier[], groups: Groups) {
  const ownItems = itemsIn(group ? [group] : []);
  const choices = chosen.map((modifier) => {
    // A past order may name a group that the dish no longer has, or that lacks the modifier now.
    const item = ownItems[modifier.productId] ?? itemsIn(groups)[modifier.productId];
    const includedUnits = Math.min(modifier.quantity, item?.defaultQuantity ?? 0);
    return { modifier, item, includedUnits, chargedUnits: modifier.quantity - includedUnits };
  });

  let freeUnits = Math.max(0, (group?.freeQuantity ?? 0) - sumOf(choices, ({ includedUnits }) => includedUnits));
  const cheapestFirst = [...choices].sort((a, b) => unitPriceOf(a.modifier) - unitPriceOf(b.modifier));
  for (const choice of cheapestFirst) {
    // Whoever takes the onions off has chosen nothing.
    if (choice.item?.actionCodes?.[0] === ActionCodes.NO) continue;
    const givenAway = Math.min(choice.chargedUnits, freeUnits);
    choice.chargedUnits -= givenAway;
    freeUnits -= givenAway;
  }
  return choices;
}

/** What is chosen for a dish, in order. `groups` are the dish's own. */
export const priceChoices = (groups: Groups = [], selection: readonly SelectedModifierGroup[] = []): PricedChoice[] =>
  selection.flatMap((chosen) => {
    const group = groups.find(({ productGroupId }) => productGroupId === chosen?.productId);
    return priceGroup(group, getFlatModifiers([chosen]), groups);
  });

/** What is chosen for a chosen modifier, such as the heat of a sauce. */
export const nestedChoicesOf = ({ modifier }: PricedChoice, products?: MenuProducts): PricedChoice[] =>
  modifier.quantity > 0 && modifier.modifierGroups?.length
    ? priceChoices(products?.[modifier.productId]?.modifiers, modifier.modifierGroups)
    : [];

/** What the choices add to the price of one dish. Their own choices are not multiplied by the quantity. */
export const costOfChoices = (choices: readonly PricedChoice[], products?: MenuProducts): number =>
  sumOf(
    choices,
    (choice) =>
      unitPriceOf(choice.modifier) * choice.chargedUnits + costOfChoices(nestedChoicesOf(choice, products), products),
  );

/**
 * The price that a page or a list names beside an item: what one costs while it is chosen, else what it would add to the dish.
 * `groups` are the dish's own, or only the item's.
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

  // Something has to leave a full group first, at the press itself or before it.
  const staying = group ? withRoomFor(chosen, group, item) : chosen;
  const added = { productId: item.modifierProductId, quantity: 1, price };
  const costWith = (...more: SelectedModifier[]) =>
    costOfChoices(priceChoices(groups, [{ productId: groupId, modifiers: [...getFlatModifiers(staying), ...more] }]));
  return roundToCents(costWith(added) - costWith());
}
