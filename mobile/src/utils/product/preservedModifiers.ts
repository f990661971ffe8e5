import {
  type AnyModifierGroup,
  type FilledModifierItem,
  isBaseModifier,
  isGroupItem,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/** Every item of the groups and every intensity of those, by product id. */
function aggregateAvailableModifiers(groups: Groups) {
  const offered = new Map<string, { item: FilledModifierItem; groupId: string }>();
  for (const { productGroupId: groupId, modifierItems = [] } of groups) {
    for (const item of modifierItems.flatMap((own) => [own, ...(own.modifierItems ?? [])])) {
      offered.set(item.modifierProductId, { item, groupId });
    }
  }
  return offered;
}

const getAppliedModifiersMap = (selection?: Selection) =>
  new Map<string, SelectedModifier>(getFlatModifiers(selection).map((modifier) => [modifier.productId, modifier]));

/** Carries the customer's removals and additions over to another product, at that product's prices. */
export function getPreservedModifiers(
  groups: Groups = [],
  selection: Selection = [],
  previous?: Selection,
): SelectedModifierGroup[] {
  const offered = aggregateAvailableModifiers(groups);
  const carried = getAppliedModifiersMap(previous);

  const preserved = selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).map((modifier) => {
      const before = carried.get(modifier.productId);
      carried.delete(modifier.productId);
      const item = offered.get(modifier.productId)?.item;
      const canChange = item && (isGroupItem(item) || !isBaseModifier(item));
      return before && canChange ? { ...modifier, quantity: before.quantity } : modifier;
    }),
  }));

  for (const modifier of carried.values()) {
    const place = offered.get(modifier.productId);
    if (!place) continue;
    const repriced = { ...modifier, price: place.item.defaultPrice ?? place.item.price };
    const group = preserved.find(({ productId }) => productId === place.groupId);
    if (group) group.modifiers.push(repriced);
    else preserved.push({ productId: place.groupId, modifiers: [repriced] });
  }
  return preserved;
}

export const getCustomizableModifierGroups = <Group extends AnyModifierGroup>(groups: readonly Group[] = []) =>
  groups.filter(({ modifierItems }) =>
    modifierItems?.some((item) => item.modifierItems?.length || !isBaseModifier(item)),
  );

export const getDefaultSelectedProduct = <Product extends { isSelectedByDefault?: boolean }>(
  products: readonly Product[] = [],
): Product | undefined => products.find(({ isSelectedByDefault }) => isSelectedByDefault) ?? products[0];
