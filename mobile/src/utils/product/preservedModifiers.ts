import {
  type AnyModifierGroup,
  isBaseModifier,
  isGroupItem,
  priceOfItem,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';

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

/** Carries the customer's removals and additions over to another product, at that product's prices. */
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

  const preserved = selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).map((modifier) => {
      const before = carried.find(
        (entry) => entry.groupId === group.productId && entry.modifier.productId === modifier.productId,
      );
      const canChange = before && (isGroupItem(before.item) || !isBaseModifier(before.item));
      return canChange ? { ...modifier, quantity: before.modifier.quantity } : modifier;
    }),
  }));

  for (const { modifier, item, groupId } of carried) {
    const group = preserved.find(({ productId }) => productId === groupId);
    if (group?.modifiers.some(({ productId }) => productId === modifier.productId)) continue;
    const repriced = { ...modifier, price: priceOfItem(item) };
    if (group) group.modifiers.push(repriced);
    else preserved.push({ productId: groupId, modifiers: [repriced] });
  }
  return preserved;
}
