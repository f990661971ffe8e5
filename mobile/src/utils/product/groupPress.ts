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
 * `add`: in a full group, the item replaces another one. `chooseAlone`: the item replaces all others. `goFirst`: the
 * next choice will replace the item. `refuse`: the group is full. `nothing`: the item stays, because the group needs it
 * for its minimum.
 */
export type PressOutcome = 'add' | 'remove' | 'chooseAlone' | 'goFirst' | 'refuse' | 'nothing';

/** Amounts such as "extra" have ids of their own. */
const idsOf = (item: FilledModifierItem) => [item.modifierProductId, ...intensityIdsOf(item)];

/** "Extra onions" don't count as onions, because they have an id of their own. */
export const quantityOf = (selection: Selection, group: GroupLimits, item: FilledModifierItem) =>
  findModifier(selection, group.productGroupId, item.modifierProductId)?.quantity ?? 0;

/** At some brands, customers can't add an item that requires a further choice. */
export const canChooseOrRemove = (
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  products: MenuProducts,
) =>
  // These brands have a page for further choices, such as a sauce's heat.
  isBrandIn(BRANDS_WITH_MODIFIERS_OF_MODIFIERS) ||
  quantityOf(selection, group, item) > 0 ||
  !lacksChoice({ productId: item.modifierProductId }, products);

const isGroupFull = (selection: Selection, group: GroupLimits) =>
  countUnits(getCountedModifiers(selection, group)) >= (group.maxQuantity ?? Infinity);

function canSpare(selection: Selection, group: GroupLimits, units: number) {
  const taken = countUnits(getCountedModifiers(selection, group));
  const isBelowMinimum = taken < getGroupMinimum(group);
  return isBelowMinimum || taken - units >= getGroupMinimum(group);
}

function findModifierToReplace(selection: Selection, group: GroupLimits, next: FilledModifierItem) {
  const itemOf = (id?: string) => group.modifierItems?.find((item) => !!id && idsOf(item).includes(id));
  const nextItem = itemOf(next.modifierProductId);
  const places = getCountedModifiers(selection, group).filter(({ productId }) => {
    const item = itemOf(productId);
    return item && item !== nextItem && !isBaseModifier(item);
  });
  const soldOut = places.find(({ productId }) => itemOf(productId)?.isAvailable === false);

  const last = places.at(-1);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  // The latest choice usually follows the modifier that it replaced, which now has quantity 0.
  const replaced = last && entries[entries.indexOf(last) - 1];
  // For example, mustard has just replaced mayo, and now the customer chooses mayo again.
  const comesBack = !soldOut && replaced?.quantity === 0 && !!nextItem && itemOf(replaced.productId) === nextItem;
  return { first: soldOut ?? (comesBack ? last : places[0]), isSoldOut: !!soldOut, comesBack };
}

/** If the group is full, other modifiers lose units. */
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

/** In a full group with a fixed number of units, a new choice replaces another item. */
const makesRoomItself = ({ minQuantity, maxQuantity }: GroupLimits) => !!maxQuantity && maxQuantity === minQuantity;

/** If false, the customer must first remove an item. */
function canReplaceFirst(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const { first, isSoldOut } = findModifierToReplace(selection, group, item);
  return !!first && (isSoldOut || makesRoomItself(group));
}

function canBeReplacedNext(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const { first, isSoldOut } = findModifierToReplace(selection, group, item);
  return !!first && !isSoldOut && makesRoomItself(group) && !isBaseModifier(item);
}

/** Usually the modifier's default quantity. Less if the group has less room, but at least 1. */
export function unitsToAdd(selection: Selection, group: GroupLimits, { defaultQuantity = 1 }: FilledModifierItem) {
  const room = (group.maxQuantity ?? Infinity) - countUnits(getCountedModifiers(selection, group));
  return Math.max(1, Math.min(defaultQuantity, room));
}

export const hasRadioButtons = ({ minQuantity, maxQuantity }: GroupLimits) =>
  // If the menu sets `maxQuantity` to 0, customers couldn't choose anything with checkboxes.
  maxQuantity === 0 || (minQuantity === 1 && maxQuantity === 1);

/** If the group's minimum doesn't allow a removal, a chosen item stays chosen. */
export function outcomeOfPressCheckingMinimum(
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
    // Without "+" and "-", a press removes all units. One spare unit is enough, because customers can choose again.
    const unitsToSpare = hasStepper ? quantity : 1;
    if (canSpare(selection, group, unitsToSpare)) return 'remove';
    return canBeReplacedNext(selection, group, item) ? 'goFirst' : 'nothing';
  }
  return !isGroupFull(selection, group) || canReplaceFirst(selection, group, item) ? 'add' : 'refuse';
}

/** Ignores the group's minimum, which the app checks later. */
export function outcomeOfPressIgnoringMinimum(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  isSingleChoice: boolean,
): PressOutcome {
  if (isSingleChoice) return 'chooseAlone';
  if (quantityOf(selection, group, item) > 0) return 'remove';
  return isGroupFull(selection, group) ? 'refuse' : 'add';
}

const mostOf = (group: GroupLimits, item: FilledModifierItem) =>
  Math.min(item.maxQuantity ?? Infinity, group.maxQuantity ?? Infinity);

export const canChooseSeveral = (group: GroupLimits, item: FilledModifierItem) => mostOf(group, item) > 1;

/** With `keepsMinimum`, "-" is disabled if the group would fall below its minimum. */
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
    // If a group needs exactly 2 units, `keepsMinimum` disables every "-". So let "+" replace another item.
    (keepsMinimum && canReplaceFirst(selection, group, item));
  return {
    canDecrease: quantity > (item.minQuantity ?? 0) && (!keepsMinimum || canSpare(selection, group, 1)),
    canIncrease: item.isAvailable !== false && quantity < mostOf(group, item) && hasPlace,
  };
}
