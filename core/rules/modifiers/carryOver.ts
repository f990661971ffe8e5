import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';
import { isBaseModifier, isGroupItem } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';
import { countUnits, getCountedModifiers, getGroupMaximum } from './groupLimits';

// These functions apply the customer's choice of modifiers to another dish, size or restaurant:
//
// - `upgradeModifiers` applies the whole selection.
// - `getPreservedModifiers` applies only what the customer has changed about the previous dish.
//
// Both results contain removed default modifiers with the quantity 0. Otherwise, the next dish could get them again.

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/**
 * True for modifiers such as "No onions". They are kept even if the next dish doesn't offer them, unless you pass
 * `'none'`.
 */
export type RemovalModifierTest = ((modifierId: string) => boolean) | 'none';

const isSameModifier =
  ({ productId }: SelectedModifier) =>
  (other: SelectedModifier) =>
    other.productId === productId;

const findItem = ({ modifierItems: items = [] }: AnyModifierGroup, id: string): FilledModifierItem | undefined =>
  [...items, ...items.flatMap((item) => item.modifierItems ?? [])].find((item) => item.modifierProductId === id);

/** Returns how many more modifiers fit into the group. A modifier with the quantity 2 takes two places. */
const countFreePlaces = (modifiers: SelectedModifier[], group: AnyModifierGroup) =>
  getGroupMaximum(group) - countUnits(getCountedModifiers([{ productId: group.productGroupId, modifiers }], group));

/**
 * Returns the default modifiers that `choices` lacks. If the group is full, returns only those that customers can't
 * remove.
 */
function findRemainingDefaults(choices: SelectedModifier[], group: AnyModifierGroup): SelectedModifier[] {
  const { modifierItems = [] } = group;
  const isFixed = (item: FilledModifierItem) => isBaseModifier(item) && !isGroupItem(item);
  const isMissing = (defaultModifier: SelectedModifier) => !choices.some(isSameModifier(defaultModifier));
  const fixed = collectDefaultProductModifiers(modifierItems.filter(isFixed)).filter(isMissing);
  let freePlaces = countFreePlaces([...choices, ...fixed], group);

  return collectDefaultProductModifiers(modifierItems)
    .filter(isMissing)
    .flatMap((defaultModifier) => {
      // Keep the fixed parts of the dish, even if the group is already full. The customer can't remove these parts.
      if (fixed.some(isSameModifier(defaultModifier))) return defaultModifier;
      const quantity = Math.min(defaultModifier.quantity, freePlaces);
      freePlaces -= Math.max(0, quantity);
      return quantity > 0 ? { ...defaultModifier, quantity } : [];
    });
}

/**
 * A modifier of the previous dish, with its quantity there. If `isChanged` is true, the next dish uses this quantity
 * instead of its own default.
 */
type Choice = { modifier: SelectedModifier; originalGroupId: string; isChanged: boolean };

/**
 * Lists the modifiers that a group had before the change to another dish, size or restaurant. Removed defaults are
 * listed with the quantity 0.
 */
function listChoices(
  { productId: originalGroupId, modifiers = [] }: SelectedModifierGroup,
  previous: Groups,
): Choice[] {
  const group = previous.find(({ productGroupId }) => productGroupId === originalGroupId) ?? {
    productGroupId: originalGroupId,
  };
  const defaults = collectDefaultProductModifiers(group.modifierItems);
  // The selection may lack default modifiers that were sold out. Add them if the group has room, because the customer
  // hasn't removed them.
  const present = [...modifiers, ...findRemainingDefaults(modifiers, group)];
  const replaced = defaults
    .filter((defaultModifier) => !present.some(isSameModifier(defaultModifier)))
    .map((defaultModifier) => ({ ...defaultModifier, quantity: 0 }));
  const hasFreePlaces = countFreePlaces(present, group) > 0;
  return [...present, ...replaced].map((modifier) => {
    const defaultQuantity = defaults.find(isSameModifier(modifier))?.quantity ?? 0;
    // In a full group, another choice may have replaced this modifier. Then its quantity is 0, although the customer
    // hasn't removed it.
    const mayBeReplaced = !hasFreePlaces && !!findItem(group, modifier.productId);
    const isRemoved = modifier.quantity === 0 && !mayBeReplaced;
    // Check `isRemoved`, too. Otherwise, the app would forget "no onions" when the customer switches to a size without
    // onions and back.
    const isChanged = modifier.quantity !== defaultQuantity || isRemoved;
    return { modifier, originalGroupId, isChanged };
  });
}

/**
 * Finds the group in which the new dish offers this modifier. Prefers the group that contained the modifier on the
 * previous dish.
 */
const findTargetGroup = (groups: Groups, originalGroupId: string, id: string) =>
  [...groups.filter(({ productGroupId }) => productGroupId === originalGroupId), ...groups].find((group) =>
    findItem(group, id),
  );

function nearestAllowed(
  quantity: number,
  { minQuantity = 0, maxQuantity = Infinity }: FilledModifierItem,
  group: AnyModifierGroup,
) {
  return Math.min(Math.max(minQuantity, Math.min(quantity, maxQuantity)), getGroupMaximum(group));
}

/**
 * Returns the new dish's selection for this group. It contains the customer's changes (`isChanged`), and default
 * modifiers for everything else.
 */
function fillGroup(group: AnyModifierGroup, choices: readonly Choice[]): SelectedModifierGroup {
  // The previous dish may contain the same modifier in two groups. Prefer the choice from the group with the same id as
  // `group`. Otherwise, use the first choice.
  const choicesById = new Map<string, Choice>();
  for (const choice of choices) {
    const { productId } = choice.modifier;
    const isFromSameGroup = choice.originalGroupId === group.productGroupId;
    if (isFromSameGroup || !choicesById.has(productId)) choicesById.set(productId, choice);
  }
  const changes = [...choicesById.values()].flatMap(({ modifier, isChanged }) => {
    const item = findItem(group, modifier.productId);
    if (!isChanged || !item) return [];
    const quantity = nearestAllowed(modifier.quantity, item, group);
    return { ...modifier, quantity, price: priceOfItem(item) ?? modifier.price };
  });
  // For modifiers with an unchanged quantity, use the new dish's defaults. But keep the customer's options for these
  // modifiers, such as a sauce's spiciness.
  const unchanged = findRemainingDefaults(changes, group).map((defaultModifier) => ({
    ...choicesById.get(defaultModifier.productId)?.modifier,
    ...defaultModifier,
  }));
  const all = [...unchanged, ...changes];
  // List the oldest choice first. If the group is full, the customer's next choice can replace the first modifier in
  // this list.
  const inChosenOrder = [...choicesById.keys()].flatMap((id) => all.find(({ productId }) => productId === id) ?? []);
  return { productId: group.productGroupId, modifiers: [...new Set([...inChosenOrder, ...all])] };
}

function carryOver(
  choices: readonly Choice[],
  groups: Groups,
  isRemovalModifier: RemovalModifierTest,
): SelectedModifierGroup[] {
  const choicesWithTarget = choices.map((choice) => ({
    ...choice,
    target: findTargetGroup(groups, choice.originalGroupId, choice.modifier.productId),
  }));
  const filled = groups.map((group) => {
    const usual = collectDefaultProductModifiers(group.modifierItems);
    const own = choicesWithTarget.filter(({ target }) => target === group);
    // Several groups can contain the same default modifier. If the customer has removed it, remove it from all of them.
    const removed = choicesWithTarget.filter(
      ({ modifier, isChanged }) => isChanged && modifier.quantity === 0 && usual.some(isSameModifier(modifier)),
    );
    return fillGroup(group, [...own, ...removed]);
  });
  // True if the customer has removed the modifier (quantity 0), or if the modifier removes something, such as "No
  // onions".
  const isRemoval = ({ productId, quantity }: SelectedModifier) =>
    quantity === 0 || (typeof isRemovalModifier === 'function' && isRemovalModifier(productId));
  // Keep removals such as "No onions" even if this dish has no onions. The next size or restaurant may have some.
  const unplacedRemovals = choicesWithTarget.filter(
    ({ target, modifier, isChanged }) => !target && isChanged && isRemoval(modifier),
  );
  const ids = new Set([
    ...groups.map(({ productGroupId }) => productGroupId),
    ...unplacedRemovals.map(({ originalGroupId }) => originalGroupId),
  ]);
  return [...ids].map((productId) => ({
    productId,
    modifiers: [
      ...(filled.find((group) => group.productId === productId)?.modifiers ?? []),
      ...unplacedRemovals.flatMap(({ originalGroupId, modifier }) => (originalGroupId === productId ? modifier : [])),
    ],
  }));
}

/**
 * Adds an entry with quantity 0 for each default modifier that the customer has removed. Without this entry, another
 * size of the dish could contain the modifier again.
 */
const addRemovedDefaults = (selection: Selection, groups: Groups): SelectedModifierGroup[] =>
  selection.map((chosen) => {
    const group = groups.find(({ productGroupId }) => productGroupId === chosen.productId);
    if (!group) return chosen;
    const movedModifiers = selection.flatMap(({ productId, modifiers = [] }) =>
      modifiers.filter(
        (modifier) => modifier.quantity > 0 && findTargetGroup(groups, productId, modifier.productId) === group,
      ),
    );
    const listed = [...(chosen.modifiers ?? []), ...movedModifiers];
    // Find the defaults that the customer has removed: `listed` doesn't contain them. Skip required modifiers, because
    // they can't be removed.
    const missingDefaults = collectDefaultProductModifiers(
      group.modifierItems?.filter(({ minQuantity }) => !minQuantity),
    ).filter((defaultModifier) => !listed.some(isSameModifier(defaultModifier)));
    if (missingDefaults.length === 0) return chosen;
    return {
      ...chosen,
      modifiers: [
        ...(chosen.modifiers ?? []),
        ...missingDefaults.map((defaultModifier) => ({ ...defaultModifier, quantity: 0 })),
      ],
    };
  });

/**
 * Applies the whole selection to `groups`, for example the modifier groups of another size. Also updates the prices. To
 * apply only the customer's changes, use `getPreservedModifiers`.
 */
export function upgradeModifiers(
  selection: Selection = [],
  groups: Groups = [],
  isRemovalModifier: RemovalModifierTest,
): SelectedModifierGroup[] {
  const choices = addRemovedDefaults(selection, groups).flatMap(({ productId, modifiers = [] }) =>
    modifiers.map((modifier): Choice => ({ modifier, originalGroupId: productId, isChanged: true })),
  );
  return carryOver(choices, groups, isRemovalModifier).filter(
    ({ productId, modifiers = [] }) => modifiers.length > 0 || selection.some((saved) => saved.productId === productId),
  );
}

/**
 * Returns the selection plus the default modifiers that the customer has removed. Their quantity 0 tells the kitchen to
 * leave them out.
 */
export const withRemovedDefaults = (selection: Selection, groups: Groups): SelectedModifierGroup[] => [
  ...addRemovedDefaults(selection, groups),
  // If the menu now lists a removed modifier in another group, add this group, too. Otherwise, the dish could still
  // contain the modifier.
  ...upgradeModifiers(selection, groups, 'none').filter(
    ({ productId, modifiers = [] }) =>
      !selection.some((saved) => saved.productId === productId) && modifiers.some(({ quantity }) => quantity === 0),
  ),
];

/**
 * Returns the modifiers for another dish or size: the new dish's defaults, with the customer's changes to the previous
 * dish.
 */
export const getPreservedModifiers = (
  groups: Groups = [],
  selection: Selection = [],
  previous: Groups = [],
  isRemovalModifier: RemovalModifierTest,
): SelectedModifierGroup[] =>
  carryOver(
    selection.flatMap((chosen) => listChoices(chosen, previous)),
    groups,
    isRemovalModifier,
  ).filter(({ modifiers = [] }) => modifiers.length > 0);

/**
 * The modifiers that the customer has chosen, and the modifier groups that were offered. For a saved selection, such as
 * a favorite's, these groups are unknown.
 */
export type SelectionWithGroups = { selection: SelectedModifierGroup[]; offeredGroups?: Groups };

/**
 * Adapts a selection to the modifier groups that the dish has now. Another restaurant or a new menu may offer other
 * modifiers.
 */
export function fitSelection(
  { selection, offeredGroups }: SelectionWithGroups,
  groups: Groups | undefined,
  isRemovalModifier: RemovalModifierTest,
): SelectedModifierGroup[] {
  if (!offeredGroups) return upgradeModifiers(selection, groups, isRemovalModifier);
  return isDeepEqual(offeredGroups, groups)
    ? selection
    : getPreservedModifiers(groups, selection, offeredGroups, isRemovalModifier);
}
