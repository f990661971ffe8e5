import {
  ActionCodes,
  type AnyModifierGroup,
  collectDefaultProductModifiers,
  type FilledModifierItem,
  isBaseModifier,
  isPredefinedModifier,
  type MenuProducts,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_ASKING_ABOUT_ALL_SOLD_OUT, BRANDS_WITH_CHOICES_OF_CHOICES } from '../../config/features/menu';
import { isProductAvailable } from './availability';
import { changeModifier, findModifier, moveToEnd } from './changeSelection';
import { isInline } from './groupKinds';
import { getIntensityModifierByActionCode } from './modifierItems';

// What a group of modifiers still asks for, and what a press on one of its items does. Pages, lists, deals, bag and
// favourites all ask here. A minimum that the menu leaves out is 0, and such a maximum is no limit.

type Selection = SelectedModifierGroup[];

export type GroupLimits = {
  productGroupId: string;
  minQuantity?: number;
  maxQuantity?: number;
  modifierItems?: readonly FilledModifierItem[];
};

const unitsOf = (modifiers: readonly SelectedModifier[]) => sumOf(modifiers, ({ quantity }) => quantity);

/** Such as onions that can be had easy or extra. They are never chosen themselves, and are there while nothing is said of them. */
const isIncludedInLevels = (item: FilledModifierItem) => isPredefinedModifier(item) && !!item.modifierItems?.length;

const levelIdsOf = ({ modifierItems = [] }: FilledModifierItem) =>
  modifierItems.map((level) => level.modifierProductId);

/** An item is chosen itself, or in one of its levels. */
const idsOf = (item: FilledModifierItem) => [item.modifierProductId, ...levelIdsOf(item)];

/** What is chosen and takes a place in the group. Extra onions take none where onions come with the dish. */
function placesTaken(selection: readonly SelectedModifierGroup[], group: GroupLimits): SelectedModifier[] {
  const withoutPlace = (group.modifierItems ?? []).filter(isIncludedInLevels).flatMap(levelIdsOf);
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers ?? [];
  return entries.filter(({ productId, quantity }) => quantity > 0 && !withoutPlace.includes(productId));
}

/** How many the selection has to name. */
const minimumOf = ({ minQuantity = 0, modifierItems = [] }: GroupLimits) =>
  minQuantity - sumOf(modifierItems.filter(isIncludedInLevels), ({ defaultQuantity }) => defaultQuantity ?? 0);

/** As in a line from before the menu's last change. A dish can always be had as it comes, and without any part of that. */
function hasTooMany({ maxQuantity = Infinity, modifierItems = [] }: AnyModifierGroup, contents: SelectedModifier[]) {
  const refusals = modifierItems.map((item) => getIntensityModifierByActionCode(item.modifierItems, ActionCodes.NO));
  const had = contents.filter(({ productId }) => !refusals.some((level) => level?.modifierProductId === productId));
  return unitsOf(had) > Math.max(maxQuantity, unitsOf(collectDefaultProductModifiers(modifierItems)));
}

/** What the customer gets. A group that the selection doesn't name is as the dish comes. */
const contentsOf = (selection: readonly SelectedModifierGroup[], group: AnyModifierGroup) =>
  selection.some(({ productId }) => productId === group.productGroupId)
    ? placesTaken(selection, group)
    : collectDefaultProductModifiers(group.modifierItems);

type Stock = (modifier: SelectedModifier) => boolean;

function isUnfinished(
  group: AnyModifierGroup,
  selection: readonly SelectedModifierGroup[],
  isInStock: Stock,
  products?: MenuProducts,
): boolean {
  // Where the menu lists nothing, nothing can be chosen.
  if (!group.modifierItems?.length) return false;
  const contents = contentsOf(selection, group);
  const inStock = contents.filter(isInStock);
  if (unitsOf(inStock) < minimumOf(group) || hasTooMany(group, contents)) return true;
  // A recipe without tiles goes without what has run out, like an optional group.
  const asksForAnother = !!group.minQuantity && isInline(group) && isBrandIn(BRANDS_ASKING_ABOUT_ALL_SOLD_OUT);
  return (asksForAnother && inStock.length < contents.length) || inStock.some((item) => lacksChoice(item, products));
}

/**
 * The groups that still ask the customer for something: for more items, or fewer, since the menu has changed; for another
 * in place of one that has run out; or for a choice that an item needs, such as the heat of a sauce. Without `products`
 * only the numbers count.
 */
export function groupsToChoose<Group extends AnyModifierGroup>(
  groups: readonly Group[] = [],
  selection: readonly SelectedModifierGroup[] = [],
  products?: MenuProducts,
): Group[] {
  const isInStock: Stock = ({ productId }) => !products || isProductAvailable(productId, products);
  return groups.filter((group) => isUnfinished(group, selection, isInStock, products));
}

/** Whether a dish, or something chosen for one, still asks for a choice. */
export function lacksChoice(
  { productId, modifierGroups = [] }: { productId: string; modifierGroups?: readonly SelectedModifierGroup[] },
  products?: MenuProducts,
): boolean {
  // A choice of a choice need not be a product of the menu, so one that is missing there can still be had.
  const isInStock: Stock = (modifier) => products?.[modifier.productId]?.isAvailable !== false;
  return !!products?.[productId]?.modifiers?.some((group) => isUnfinished(group, modifierGroups, isInStock, products));
}

/** The names of the groups that ask for more items, or for fewer. */
export function getMissingRequiredModifierGroups(
  groups?: readonly AnyModifierGroup[],
  selection?: readonly SelectedModifierGroup[],
) {
  const missingGroups = groupsToChoose(groups, selection).map(({ displayName = '' }) => displayName);
  return { missingGroups, isRequiredSelectionIncomplete: missingGroups.length > 0 };
}

/** What a press on an item does. `replaceFirst` puts it in the place of what was chosen first; `refuse` means that its group is full. */
export type PressOutcome = 'add' | 'remove' | 'chooseAlone' | 'replaceFirst' | 'refuse' | 'nothing';

export const quantityOf = (selection: Selection, group: GroupLimits, item: FilledModifierItem) =>
  findModifier(selection, group.productGroupId, item.modifierProductId)?.quantity ?? 0;

/** Most brands have no page for the dressing of a salad, so there it can't be chosen, only taken off. */
export const isOffered = (selection: Selection, group: GroupLimits, item: FilledModifierItem, products: MenuProducts) =>
  isBrandIn(BRANDS_WITH_CHOICES_OF_CHOICES) ||
  quantityOf(selection, group, item) > 0 ||
  !lacksChoice({ productId: item.modifierProductId }, products);

const isGroupFull = (selection: Selection, group: GroupLimits) =>
  unitsOf(placesTaken(selection, group)) >= (group.maxQuantity ?? Infinity);

/** A group with enough items keeps them. One that has too few anyway can lose more. */
function canSpare(selection: Selection, group: GroupLimits, units: number) {
  const taken = unitsOf(placesTaken(selection, group));
  return taken < minimumOf(group) || taken - units >= minimumOf(group);
}

/** What was chosen first of all that can make way for another item. */
function firstToGo(selection: Selection, group: GroupLimits, next: FilledModifierItem): SelectedModifier | undefined {
  const canGo = (item: FilledModifierItem) => !isBaseModifier(item) && !idsOf(item).includes(next.modifierProductId);
  const others = (group.modifierItems ?? []).filter(canGo).flatMap(idsOf);
  return placesTaken(selection, group).find(({ productId }) => others.includes(productId));
}

/** The selection with a place for one more of the item, which will be the last chosen. */
export function withRoomFor(selection: Selection, group: GroupLimits, item: FilledModifierItem): Selection {
  const first = isGroupFull(selection, group) ? firstToGo(selection, group, item) : undefined;
  if (!first) return selection;
  const { productGroupId } = group;
  const quantity = first.quantity - 1;
  const withPlace = changeModifier(selection, productGroupId, first.productId, { quantity });
  return withRoomFor(moveToEnd(withPlace, productGroupId, item.modifierProductId), group, item);
}

/** In a group that takes an exact number, nothing can go before another item comes, so the press itself makes room. */
const makesRoomItself = ({ minQuantity, maxQuantity }: GroupLimits) => !!maxQuantity && maxQuantity === minQuantity;

/** The same for a press, which makes room only in such a group. */
export const withPlaceFor = (selection: Selection, group: GroupLimits, item: FilledModifierItem): Selection =>
  makesRoomItself(group) ? withRoomFor(selection, group, item) : selection;

const canReplaceFirst = (selection: Selection, group: GroupLimits, item: FilledModifierItem) =>
  makesRoomItself(group) && !!firstToGo(selection, group, item);

/** In the lists of a modifier's own options, these groups have radio buttons and all others check boxes. */
export const hasRadioButtons = ({ minQuantity, maxQuantity }: GroupLimits) =>
  maxQuantity === 0 || (minQuantity === 1 && maxQuantity === 1);

/**
 * A press on a page that keeps the group's minimum. An item that was chosen several times goes as a whole. Without a stepper
 * it may leave too few behind: it could never make way for another item otherwise, and the dish's page then asks for one.
 */
export function togglePress(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  { hasStepper = false } = {},
): PressOutcome {
  const ownIds = idsOf(item);
  const quantity = unitsOf(placesTaken(selection, group).filter(({ productId }) => ownIds.includes(productId)));
  if (quantity > 0) return canSpare(selection, group, hasStepper ? quantity : 1) ? 'remove' : 'nothing';
  if (!isGroupFull(selection, group)) return 'add';
  return canReplaceFirst(selection, group, item) ? 'replaceFirst' : 'refuse';
}

/** A press in a list that lets the group fall below its minimum. */
export function listPress(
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

/** Which of a stepper's two buttons can be pressed. With `keepsMinimum` the group never loses what it needs. */
export function stepperState(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  { keepsMinimum = false } = {},
) {
  const quantity = quantityOf(selection, group, item);
  const hasPlace = !isGroupFull(selection, group) || (keepsMinimum && canReplaceFirst(selection, group, item));
  return {
    canDecrease: quantity > (item.minQuantity ?? 0) && (!keepsMinimum || canSpare(selection, group, 1)),
    canIncrease: quantity < mostOf(group, item) && hasPlace,
  };
}
