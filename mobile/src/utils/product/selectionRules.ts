import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  type MenuProducts,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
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

/** Whether a chosen item still asks for a choice of its own, as when that has run out, or something chosen for it does. */
export function lacksChoice(chosen: SelectedModifier, products?: MenuProducts): boolean {
  // A choice of a choice need not be a product of the menu, so one that is missing there can still be had.
  const isInStock = ({ productId }: SelectedModifier) => products?.[productId]?.isAvailable !== false;
  const ownChoices = keepingModifiers(chosen.modifierGroups ?? [], isInStock);
  return (
    chosen.quantity > 0 &&
    (getMissingRequiredModifierGroups(products?.[chosen.productId]?.modifiers, ownChoices)
      .isRequiredSelectionIncomplete ||
      getFlatModifiers(ownChoices).some((nested) => lacksChoice(nested, products)))
  );
}

/** The first group with an item that lacks a choice of its own, or a required one with too few items that are there. */
export function firstUnmetGroup(groups: readonly AnyModifierGroup[], selection: Selection, products: MenuProducts) {
  return groups.find(({ productGroupId, minQuantity = 0 }) => {
    const chosen = chosenIn(selection, productGroupId);
    const inStock = chosen.filter(({ productId }) => isProductAvailable(productId, products));
    const isShort = sumOf(chosen, ({ quantity }) => quantity) < minQuantity || inStock.length < chosen.length;
    return (minQuantity > 0 && isShort) || inStock.some((item) => lacksChoice(item, products));
  });
}

/** The selection with one unit of this item as all that the group holds, or without the group. */
export function withOnlyChoice(selection: Selection, groupId: string, item?: FilledModifierItem): Selection {
  const others = selection.filter(({ productId }) => productId !== groupId);
  if (!item) return others;
  const modifier = { productId: item.modifierProductId, quantity: 1, price: item.defaultPrice };
  return [...others, { productId: groupId, modifiers: [modifier] }];
}

/**
 * The selection without what has run out. A topping that comes with the dish is recorded as taken off, or the next edit would
 * bring it back. What the dish can't do without stays, and so does what it no longer lists: no burger is sold without its meat.
 */
export const withoutSoldOut = (dishId: string, selection: Selection, products: MenuProducts): Selection =>
  selection.map((chosen) => {
    const group = products[dishId]?.modifiers?.find(({ productGroupId }) => productGroupId === chosen.productId);
    const modifiers = chosen.modifiers?.flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      if (!item || item.minQuantity || isProductAvailable(modifier.productId, products)) return modifier;
      return item.defaultQuantity && !group?.minQuantity ? { ...modifier, quantity: 0 } : [];
    });
    return { ...chosen, modifiers };
  });

export const keepingModifiers = (
  selection: Selection,
  stays: (modifier: SelectedModifier, groupId: string) => boolean,
): Selection =>
  selection.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter((modifier) => stays(modifier, group.productId)),
  }));
