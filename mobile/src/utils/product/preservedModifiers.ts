import {
  type AnyModifierGroup,
  type FilledModifierItem,
  isBaseModifier,
  isGroupItem,
  type SelectedModifierGroup,
} from '@corvane/core';
import { appendModifier, changeModifier, findModifier } from './changeSelection';

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

type Place = { groupId: string; item: FilledModifierItem };

/** Every item of the groups, and every intensity of those. */
const placesIn = (groups: Groups): Place[] =>
  groups.flatMap(({ productGroupId: groupId, modifierItems = [] }) =>
    modifierItems.flatMap((own) => [own, ...(own.modifierItems ?? [])]).map((item) => ({ groupId, item })),
  );

/** Where each choice belongs on the other product. The same dip may be offered in two groups, of which it keeps its own. */
function carryOver(previous: Selection, places: Place[]) {
  return previous.flatMap(({ productId: groupId, modifiers = [] }) =>
    modifiers.flatMap((modifier) => {
      const offers = places.filter(({ item }) => item.modifierProductId === modifier.productId);
      const place = offers.find((offer) => offer.groupId === groupId) ?? offers[0];
      return place ? { modifier, ...place } : [];
    }),
  );
}

/** Carries the customer's removals and additions over to another product, at that product's prices. */
export function getPreservedModifiers(
  groups: Groups = [],
  selection: Selection = [],
  previous: Selection = [],
): SelectedModifierGroup[] {
  let preserved = [...selection];
  for (const { modifier, groupId, item } of carryOver(previous, placesIn(groups))) {
    const { productId, quantity } = modifier;
    if (!findModifier(preserved, groupId, productId)) {
      preserved = appendModifier(preserved, groupId, { ...modifier, price: item.defaultPrice ?? item.price });
    } else if (isGroupItem(item) || !isBaseModifier(item)) {
      preserved = changeModifier(preserved, groupId, productId, { quantity });
    }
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
