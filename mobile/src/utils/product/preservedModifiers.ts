import {
  type AnyModifierGroup,
  type FilledModifierItem,
  isBaseModifier,
  isGroupItem,
  priceOfItem,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { maximumOf, placesTaken, unitsOf } from './groupPlaces';

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/** Where a product offers this modifier or intensity: in the group in which it was chosen, or else in another one. */
function findPlace(groups: Groups, chosenIn: string, modifierId: string) {
  const places = groups.flatMap(({ productGroupId: groupId, modifierItems = [] }) =>
    modifierItems
      .flatMap((own) => [own, ...(own.modifierItems ?? [])])
      .filter((item) => item.modifierProductId === modifierId)
      .map((item) => ({ item, groupId })),
  );
  return places.find(({ groupId }) => groupId === chosenIn) ?? places[0];
}

const isFixed = (item?: FilledModifierItem) => !!item && isBaseModifier(item) && !isGroupItem(item);

/** Whether these choices leave the group no room for a default. */
function isFilledBy(choices: SelectedModifier[], groupId: string, groups: Groups): boolean {
  const group = groups.find(({ productGroupId }) => productGroupId === groupId);
  return !!group && unitsOf(placesTaken([{ productId: groupId, modifiers: choices }], group)) >= maximumOf(group);
}

/**
 * Carries the customer's removals and additions over to another product, at that product's prices. A default that the previous
 * selection doesn't name comes along, unless the group is full without it: then it was replaced.
 */
export function getPreservedModifiers(
  groups: Groups = [],
  selection: Selection = [],
  previous: Selection = [],
): SelectedModifierGroup[] {
  const carried = previous.flatMap((group) =>
    getFlatModifiers([group]).flatMap((modifier) => {
      const place = findPlace(groups, group.productId, modifier.productId);
      return place ? { modifier, ...place } : [];
    }),
  );

  const preserved = selection.map((group) => {
    const choices = carried.flatMap(({ groupId, modifier }) => (groupId === group.productId ? modifier : []));
    const isFull = isFilledBy(choices, group.productId, groups);
    const modifiers = (group.modifiers ?? []).flatMap((modifier) => {
      if (isFixed(findPlace(groups, group.productId, modifier.productId)?.item)) return modifier;
      const choice = choices.find(({ productId }) => productId === modifier.productId);
      if (choice) return { ...modifier, quantity: choice.quantity };
      return isFull ? [] : modifier;
    });
    return { ...group, modifiers };
  });

  for (const { modifier, item, groupId } of carried) {
    const group = preserved.find(({ productId }) => productId === groupId);
    if (group?.modifiers.some(({ productId }) => productId === modifier.productId)) continue;
    const repriced = { ...modifier, price: priceOfItem(item) };
    if (group) group.modifiers.push(repriced);
    else preserved.push({ productId: groupId, modifiers: [repriced] });
  }
  return preserved;
}
