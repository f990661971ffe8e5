import {
  countUnits,
  type FilledModifierItem,
  type GroupLimits,
  getCountedModifiers,
  getGroupMinimum,
  intensityIdsOf,
  isBaseModifier,
  type MenuProducts,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_MODIFIERS_OF_MODIFIERS } from '../../config/features/menu';
import { changeModifier, findModifier, moveToEnd, moveToFront } from './changeSelection';
import { lacksChoice } from './groupsToChoose';

type Selection = SelectedModifierGroup[];

/**
 * What a press on an item does. In a full group, `add` puts it in the place of the first that can go. `goFirst` makes a chosen item
 * the one that the next choice replaces. `refuse` means that its group is full.
 */
export type PressOutcome = 'add' | 'remove' | 'chooseAlone' | 'goFirst' | 'refuse' | 'nothing';

/** An item is chosen itself, or in one of its intensities. */
const idsOf = (item: FilledModifierItem) => [item.modifierProductId, ...intensityIdsOf(item)];

export const quantityOf = (selection: Selection, group: GroupLimits, item: FilledModifierItem) =>
  findModifier(selection, group.productGroupId, item.modifierProductId)?.quantity ?? 0;

/** Most brands have no page for the dressing of a salad, so there it can't be chosen, only taken off. */
export const isOffered = (selection: Selection, group: GroupLimits, item: FilledModifierItem, products: MenuProducts) =>
  isBrandIn(BRANDS_WITH_MODIFIERS_OF_MODIFIERS) ||
  quantityOf(selection, group, item) > 0 ||
  !lacksChoice({ productId: item.modifierProductId }, products);

const isGroupFull = (selection: Selection, group: GroupLimits) =>
  countUnits(getCountedModifiers(selection, group)) >= (group.maxQuantity ?? Infinity);

/** A group with enough items keeps them. One that has too few anyway can lose more. */
function canSpare(selection: Selection, group: GroupLimits, units: number) {
  const taken = countUnits(getCountedModifiers(selection, group));
  return taken < getGroupMinimum(group) || taken - units >= getGroupMinimum(group);
}

/**
 * What makes way for another item: first what has run out, and then what was chosen first. But an item that has just made way itself
 * comes back in place of what replaced it. A fixed part never goes.
 */
function firstToGo(selection: Selection, group: GroupLimits, next: FilledModifierItem) {
  const itemOf = (id?: string) => group.modifierItems?.find((item) => !!id && idsOf(item).includes(id));
  const nextItem = itemOf(next.modifierProductId);
  const places = getCountedModifiers(selection, group).filter(({ productId }) => {
    const item = itemOf(productId);
    return item && item !== nextItem && !isBaseModifier(item);
  });
  // A topping with intensities needs no product of its own, which would say whether it is there.
  const soldOut = places.find(({ productId }) => itemOf(productId)?.isAvailable === false);

  const last = places.at(-1);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  // What has made way for a choice stands right before it.
  const replaced = last && entries[entries.indexOf(last) - 1];
  const comesBack = !soldOut && replaced?.quantity === 0 && !!nextItem && itemOf(replaced.productId) === nextItem;
  return { first: soldOut ?? (comesBack ? last : places[0]), isSoldOut: !!soldOut, comesBack };
}

/** The selection with a place for one more of the item, which will be the last chosen, or as before if it comes back. */
export function withRoomFor(selection: Selection, group: GroupLimits, item: FilledModifierItem): Selection {
  const { first, comesBack } = firstToGo(selection, group, item);
  if (!first || !isGroupFull(selection, group)) return selection;
  const { productGroupId } = group;
  const quantity = first.quantity - 1;
  const withPlace = changeModifier(selection, productGroupId, first.productId, { quantity });
  if (comesBack) return withRoomFor(moveToFront(withPlace, productGroupId, item.modifierProductId), group, item);
  const inOrder = quantity > 0 ? withPlace : moveToEnd(withPlace, productGroupId, first.productId);
  return withRoomFor(moveToEnd(inOrder, productGroupId, item.modifierProductId), group, item);
}

/** In a group that takes an exact number, nothing can go before another item comes, so the press itself makes room. */
const makesRoomItself = ({ minQuantity, maxQuantity }: GroupLimits) => !!maxQuantity && maxQuantity === minQuantity;

/** In other groups only what has run out makes way by itself. The customer can take off the rest. */
function canReplaceFirst(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const { first, isSoldOut } = firstToGo(selection, group, item);
  return !!first && (isSoldOut || makesRoomItself(group));
}

/** Whether a press can choose what the next choice replaces. */
function canGoFirst(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const { first, isSoldOut } = firstToGo(selection, group, item);
  return !!first && !isSoldOut && makesRoomItself(group) && !isBaseModifier(item);
}

/** How many a press adds: as many as come with the dish, if there is room for them, or one. */
export function unitsToAdd(selection: Selection, group: GroupLimits, { defaultQuantity = 1 }: FilledModifierItem) {
  const room = (group.maxQuantity ?? Infinity) - countUnits(getCountedModifiers(selection, group));
  return Math.max(1, Math.min(defaultQuantity, room));
}

/** In the lists of a modifier's own options, these groups have radio buttons and all others check boxes. */
export const hasRadioButtons = ({ minQuantity, maxQuantity }: GroupLimits) =>
  maxQuantity === 0 || (minQuantity === 1 && maxQuantity === 1);

/**
 * A press on a page that keeps the group's minimum. An item that was chosen several times goes as a whole. Without a stepper
 * it may leave too few behind: it could never make way for another item otherwise, and the dish's page then asks for one.
 */
export function outcomeOfTogglePress(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  { hasStepper = false } = {},
): PressOutcome {
  const ownIds = idsOf(item);
  const quantity = countUnits(
    getCountedModifiers(selection, group).filter(({ productId }) => ownIds.includes(productId)),
  );
  if (quantity > 0) {
    if (canSpare(selection, group, hasStepper ? quantity : 1)) return 'remove';
    return canGoFirst(selection, group, item) ? 'goFirst' : 'nothing';
  }
  return !isGroupFull(selection, group) || canReplaceFirst(selection, group, item) ? 'add' : 'refuse';
}

/** A press in a list that lets the group fall below its minimum. */
export function outcomeOfListPress(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  isSingleChoice: boolean,
): PressOutcome {
  if (isSingleChoice) return 'chooseAlone';
  if (quantityOf(selection, group, item) > 0) return 'remove';
  return isGroupFull(selection, group) ? 'refuse' : 'add';
}

/** An item without a maximum of its own may fill its group. */
const mostOf = (group: GroupLimits, item: FilledModifierItem) =>
  Math.min(item.maxQuantity ?? Infinity, group.maxQuantity ?? Infinity);

export const canBeTakenTwice = (group: GroupLimits, item: FilledModifierItem) => mostOf(group, item) > 1;

/**
 * Which of a stepper's two buttons can be pressed. In a full group, "+" puts the item in the place of what has run out. With
 * `keepsMinimum` the group never loses what it needs, so in one of an exact number any other can make way.
 */
export function stepperState(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  { keepsMinimum = false } = {},
) {
  const quantity = quantityOf(selection, group, item);
  const hasPlace =
    !isGroupFull(selection, group) ||
    firstToGo(selection, group, item).isSoldOut ||
    (keepsMinimum && canReplaceFirst(selection, group, item));
  return {
    canDecrease: quantity > (item.minQuantity ?? 0) && (!keepsMinimum || canSpare(selection, group, 1)),
    canIncrease: item.isAvailable !== false && quantity < mostOf(group, item) && hasPlace,
  };
}
