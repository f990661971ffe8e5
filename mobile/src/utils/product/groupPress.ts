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
 * What happens when the customer presses an item:
 *
 * - `add`: the item is chosen. If its group is full, another item is replaced.
 * - `chooseAlone`: the item becomes the group's only choice.
 * - `goFirst`: the item stays chosen, but the next choice replaces it.
 * - `refuse`: the item can't be chosen, because its group is full.
 */
export type PressOutcome = 'add' | 'remove' | 'chooseAlone' | 'goFirst' | 'refuse' | 'nothing';

/** Returns the ids under which an item can be chosen: its own id, and those of its intensities. */
const idsOf = (item: FilledModifierItem) => [item.modifierProductId, ...intensityIdsOf(item)];

/** Returns how many units of the item are chosen. Its intensities, such as "extra", aren't counted. */
export const quantityOf = (selection: Selection, group: GroupLimits, item: FilledModifierItem) =>
  findModifier(selection, group.productGroupId, item.modifierProductId)?.quantity ?? 0;

/**
 * True if the customer can choose or remove the item. Most brands have no page for nested choices, such as the dressing
 * of a salad. At these brands, a modifier that requires a nested choice can only be removed, but not chosen.
 */
export const canChooseOrRemove = (
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  products: MenuProducts,
) =>
  isBrandIn(BRANDS_WITH_MODIFIERS_OF_MODIFIERS) ||
  quantityOf(selection, group, item) > 0 ||
  !lacksChoice({ productId: item.modifierProductId }, products);

const isGroupFull = (selection: Selection, group: GroupLimits) =>
  countUnits(getCountedModifiers(selection, group)) >= (group.maxQuantity ?? Infinity);

/**
 * True if this number of units can be removed from the group, because its minimum is still met afterwards, or isn't met
 * anyway.
 */
function canSpare(selection: Selection, group: GroupLimits, units: number) {
  const taken = countUnits(getCountedModifiers(selection, group));
  return taken < getGroupMinimum(group) || taken - units >= getGroupMinimum(group);
}

/**
 * Finds the modifier that `next` replaces in a full group: a sold-out one, or else the one that was chosen first. There
 * is one exception: if the latest choice has replaced `next` before, `next` takes its place back. Fixed parts of the
 * dish are never replaced.
 */
function findModifierToReplace(selection: Selection, group: GroupLimits, next: FilledModifierItem) {
  const itemOf = (id?: string) => group.modifierItems?.find((item) => !!id && idsOf(item).includes(id));
  const nextItem = itemOf(next.modifierProductId);
  const places = getCountedModifiers(selection, group).filter(({ productId }) => {
    const item = itemOf(productId);
    return item && item !== nextItem && !isBaseModifier(item);
  });
  // Check the menu entry and not the product, because a topping with intensities may have no product of its own.
  const soldOut = places.find(({ productId }) => itemOf(productId)?.isAvailable === false);

  const last = places.at(-1);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  // A replaced modifier stays in the selection with quantity 0, right before the modifier that has replaced it.
  const replaced = last && entries[entries.indexOf(last) - 1];
  const comesBack = !soldOut && replaced?.quantity === 0 && !!nextItem && itemOf(replaced.productId) === nextItem;
  return { first: soldOut ?? (comesBack ? last : places[0]), isSoldOut: !!soldOut, comesBack };
}

/** Makes room for one more unit of the item. If the group is full, other modifiers lose units. */
export function makeRoomFor(selection: Selection, group: GroupLimits, item: FilledModifierItem): Selection {
  const { first, comesBack } = findModifierToReplace(selection, group, item);
  if (!first || !isGroupFull(selection, group)) return selection;
  const { productGroupId } = group;
  const quantity = first.quantity - 1;
  const withPlace = changeModifier(selection, productGroupId, first.productId, { quantity });
  if (comesBack) return makeRoomFor(moveToFront(withPlace, productGroupId, item.modifierProductId), group, item);
  const inOrder = quantity > 0 ? withPlace : moveToEnd(withPlace, productGroupId, first.productId);
  return makeRoomFor(moveToEnd(inOrder, productGroupId, item.modifierProductId), group, item);
}

/**
 * True if the group requires an exact number of units. Then the customer can't remove an item before they choose
 * another one, so pressing another item replaces one.
 */
const makesRoomItself = ({ minQuantity, maxQuantity }: GroupLimits) => !!maxQuantity && maxQuantity === minQuantity;

/**
 * True if pressing this item can replace another one. In groups without an exact number, only sold-out items are
 * replaced, because the customer can remove the others.
 */
function canReplaceFirst(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const { first, isSoldOut } = findModifierToReplace(selection, group, item);
  return !!first && (isSoldOut || makesRoomItself(group));
}

/**
 * True if a press on a chosen item can mark it for replacement. The next item that the customer chooses then takes its
 * place.
 */
function canBeReplacedNext(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const { first, isSoldOut } = findModifierToReplace(selection, group, item);
  return !!first && !isSoldOut && makesRoomItself(group) && !isBaseModifier(item);
}

/**
 * Returns how many units a press adds. This is the item's default quantity, or less if there isn't enough room, but at
 * least 1.
 */
export function unitsToAdd(selection: Selection, group: GroupLimits, { defaultQuantity = 1 }: FilledModifierItem) {
  const room = (group.maxQuantity ?? Infinity) - countUnits(getCountedModifiers(selection, group));
  return Math.max(1, Math.min(defaultQuantity, room));
}

/**
 * True if the group has radio buttons, and false if it has checkboxes. This applies to the screens where the customer
 * edits a single modifier, such as a sauce.
 */
export const hasRadioButtons = ({ minQuantity, maxQuantity }: GroupLimits) =>
  maxQuantity === 0 || (minQuantity === 1 && maxQuantity === 1);

/**
 * Returns what a press on an item does on a page that keeps the group's minimum: an item can't be removed if the group
 * needs it. There is one exception. Without a stepper, the customer can't remove single units. So an item with several
 * units can be removed as soon as the group can spare one of them. The dish's page then asks for the missing choice.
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
    return canBeReplacedNext(selection, group, item) ? 'goFirst' : 'nothing';
  }
  return !isGroupFull(selection, group) || canReplaceFirst(selection, group, item) ? 'add' : 'refuse';
}

/**
 * Returns what a press on an item does in a list where the customer may choose fewer items than the group's minimum.
 */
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

/**
 * Returns how many units of the item can be chosen. This is limited by the item's own maximum and by that of its group.
 */
const mostOf = (group: GroupLimits, item: FilledModifierItem) =>
  Math.min(item.maxQuantity ?? Infinity, group.maxQuantity ?? Infinity);

/** True if the customer can choose more than one unit of the item. */
export const canChooseSeveral = (group: GroupLimits, item: FilledModifierItem) => mostOf(group, item) > 1;

/**
 * Returns which buttons of a stepper are enabled. In a full group, "+" is enabled if it can replace a sold-out item.
 * With `keepsMinimum`, "-" is disabled if the group needs the unit. If the group requires an exact number of units, "+"
 * can then also replace an item that isn't sold out.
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
    findModifierToReplace(selection, group, item).isSoldOut ||
    (keepsMinimum && canReplaceFirst(selection, group, item));
  return {
    canDecrease: quantity > (item.minQuantity ?? 0) && (!keepsMinimum || canSpare(selection, group, 1)),
    canIncrease: item.isAvailable !== false && quantity < mostOf(group, item) && hasPlace,
  };
}
