import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  type MenuProducts,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { isProductAvailable } from './availability';
import { getMissingRequiredModifierGroups } from './pageRules';

type Selection = SelectedModifierGroup[];

const { SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE } = EModifierGroupType;
const INLINE_MODIFIER_GROUP_TYPES = [SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE];

export const groupsOfType = <Group extends AnyModifierGroup>(groups: readonly Group[], types: EModifierGroupType[]) =>
  groups.filter(({ modifierGroupType }) => modifierGroupType && types.includes(modifierGroupType));

/** The groups that are chosen on the page itself. */
export const inlineGroupsOf = <Group extends AnyModifierGroup>(groups: readonly Group[]) =>
  groupsOfType(groups, INLINE_MODIFIER_GROUP_TYPES);

/** An item that was chosen and dropped stays in the selection with quantity 0; this leaves it out. */
export const chosenIn = (selection: Selection, groupId: string): SelectedModifier[] =>
  selection.find(({ productId }) => productId === groupId)?.modifiers?.filter(({ quantity }) => quantity > 0) ?? [];

/** The first required group with too few items, with one that has run out, or with one that lacks a choice of its own. */
export function firstUnmetGroup(groups: readonly AnyModifierGroup[], selection: Selection, products: MenuProducts) {
  const canBeMade = ({ productId, modifierGroups }: SelectedModifier) =>
    isProductAvailable(productId, products) &&
    !getMissingRequiredModifierGroups(products[productId]?.modifiers, modifierGroups).isRequiredSelectionIncomplete;

  return groups.find(({ productGroupId, minQuantity = 0 }) => {
    const chosen = chosenIn(selection, productGroupId);
    return minQuantity > 0 && (sumOf(chosen, ({ quantity }) => quantity) < minQuantity || !chosen.every(canBeMade));
  });
}

/** The selection with one unit of this item as all that the group holds, or without the group. */
export function withOnlyChoice(selection: Selection, groupId: string, item?: FilledModifierItem): Selection {
  const others = selection.filter(({ productId }) => productId !== groupId);
  if (!item) return others;
  const modifier = { productId: item.modifierProductId, quantity: 1, price: item.defaultPrice };
  return [...others, { productId: groupId, modifiers: [modifier] }];
}

export const keepingModifiers = (
  selection: Selection,
  stays: (modifier: SelectedModifier, groupId: string) => boolean,
): Selection =>
  selection.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter((modifier) => stays(modifier, group.productId)),
  }));
