import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';
import { isBaseModifier, isGroupItem } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';
import { countUnits, getCountedModifiers, getGroupMaximum } from './groupLimits';

// These functions apply the customer's choice of modifiers to another dish, size, restaurant or menu:
//
// - `upgradeModifiers` keeps the whole selection, as far as the dish offers it.
// - `getPreservedModifiers` keeps only what the customer has changed about the previous dish. All other modifiers are
//   the new dish's defaults.
//
// A removed modifier has the quantity 0. It is kept even if the dish doesn't offer it, because the next restaurant or
// size may.

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/**
 * Returns true if the modifier with this id stands for a removal, such as "No onions". If the customer has chosen such
 * a modifier, it is kept even if the new dish doesn't offer it. So look for the id in the whole menu, not only in the
 * dish. Pass 'none' if such modifiers needn't be kept.
 */
export type RemovalModifierTest = ((modifierId: string) => boolean) | 'none';

const isSameModifier =
  ({ productId }: SelectedModifier) =>
  (other: SelectedModifier) =>
    other.productId === productId;

const findItem = ({ modifierItems: items = [] }: AnyModifierGroup, id: string): FilledModifierItem | undefined =>
  [...items, ...items.flatMap((item) => item.modifierItems ?? [])].find((item) => item.modifierProductId === id);

/** Returns how many more units fit into the group. "Extra bacon" twice is two units. */
const countFreePlaces = (modifiers: SelectedModifier[], group: AnyModifierGroup) =>
  getGroupMaximum(group) - countUnits(getCountedModifiers([{ productId: group.productGroupId, modifiers }], group));

/**
 * Returns the default modifiers that stay on the dish in addition to the customer's choices. If the group is too small
 * for both, the choices replace defaults. But parts that the customer can't remove always stay.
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
      if (fixed.some(isSameModifier(defaultModifier))) return defaultModifier;
      const quantity = Math.min(defaultModifier.quantity, freePlaces);
      freePlaces -= Math.max(0, quantity);
      return quantity > 0 ? { ...defaultModifier, quantity } : [];
    });
}

type Choice = { modifier: SelectedModifier; originalGroupId: string; isChanged: boolean };

/**
 * Lists the modifiers that the previous dish had in this group. Defaults that the customer had removed or replaced are
 * included, with the quantity 0. `isChanged` is true if the modifier differs from that dish's defaults.
 */
function listChoices(
  { productId: originalGroupId, modifiers = [] }: SelectedModifierGroup,
  previous: Groups,
): Choice[] {
  const group = previous.find(({ productGroupId }) => productGroupId === originalGroupId) ?? {
    productGroupId: originalGroupId,
  };
  const defaults = collectDefaultProductModifiers(group.modifierItems);
  // The selection may not contain the defaults. So add those that no other choice has replaced.
  const present = [...modifiers, ...findRemainingDefaults(modifiers, group)];
  const replaced = defaults
    .filter((defaultModifier) => !present.some(isSameModifier(defaultModifier)))
    .map((defaultModifier) => ({ ...defaultModifier, quantity: 0 }));
  const hasFreePlaces = countFreePlaces(present, group) > 0;
  return [...present, ...replaced].map((modifier) => {
    const defaultQuantity = defaults.find(isSameModifier(modifier))?.quantity ?? 0;
    const item = findItem(group, modifier.productId);
    // The quantity 0 means that the customer has removed the modifier, so it must stay off the next dish, too. But if
    // the group is full and offers the modifier, another choice may just have replaced it.
    const isRemoved = modifier.quantity === 0 && (hasFreePlaces || !item);
    return { modifier, originalGroupId, isChanged: modifier.quantity !== defaultQuantity || isRemoved };
  });
}

/** Finds the group in which the dish offers this modifier, preferably the one in which it was chosen. */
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
 * Returns the selection for one group of the new dish: the customer's changes that belong there, and otherwise the
 * dish's defaults.
 */
function fillGroup(group: AnyModifierGroup, choices: readonly Choice[]): SelectedModifierGroup {
  // If the previous dish offered the same modifier in two groups, use the choice that was made in this group.
  const choicesById = new Map<string, Choice>();
  for (const choice of choices) {
    const { productId } = choice.modifier;
    if (!choicesById.has(productId) || choice.originalGroupId === group.productGroupId)
      choicesById.set(productId, choice);
  }
  const changes = [...choicesById.values()].flatMap(({ modifier, isChanged }) => {
    const item = findItem(group, modifier.productId);
    if (!isChanged || !item) return [];
    const quantity = nearestAllowed(modifier.quantity, item, group);
    return { ...modifier, quantity, price: priceOfItem(item) ?? modifier.price };
  });
  // A default modifier keeps the options that the customer has chosen for it, such as the heat of a sauce.
  const unchanged = findRemainingDefaults(changes, group).map((defaultModifier) => ({
    ...choicesById.get(defaultModifier.productId)?.modifier,
    ...defaultModifier,
  }));
  const all = [...unchanged, ...changes];
  // Keep the order in which the modifiers were chosen. If the group is full, the customer's next choice can replace the
  // modifier that was chosen first.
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
  const filled = groups.map((group) =>
    fillGroup(
      group,
      choicesWithTarget.filter(({ target }) => target === group),
    ),
  );
  const isRemoval = ({ productId, quantity }: SelectedModifier) =>
    quantity === 0 || (typeof isRemovalModifier === 'function' && isRemovalModifier(productId));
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
 * Adds the dish's default modifiers that a saved selection lacks, with the quantity 0 (removed). So the dish stays as
 * the customer has saved it, even if it comes with more modifiers now. Modifiers that can't be removed are not added.
 * Groups that the selection doesn't name keep their defaults.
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
 * Applies a saved selection, such as a favorite's, to the groups that the product has now. Modifiers get their present
 * prices. Those that are no longer offered are dropped, except for removals, such as "No onions".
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
 * Adds the default modifiers that a saved selection lacks, with the quantity 0, so that the kitchen leaves them out.
 * Groups that the selection doesn't contain are not added, unless the menu has moved a removed modifier into them.
 */
export const withRemovedDefaults = (selection: Selection, groups: Groups): SelectedModifierGroup[] => [
  ...addRemovedDefaults(selection, groups),
  ...upgradeModifiers(selection, groups, 'none').filter(
    ({ productId, modifiers = [] }) =>
      !selection.some((saved) => saved.productId === productId) && modifiers.some(({ quantity }) => quantity === 0),
  ),
];

/**
 * Returns the selection for another dish, such as another size. It contains what the customer has changed about the
 * `previous` dish, and otherwise the new dish's defaults.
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
 * The customer's selection, and the modifier groups from which it was made. For a saved selection, such as a
 * favorite's, these groups are unknown.
 */
export type ModifierChoice = { selection: SelectedModifierGroup[]; offeredGroups?: Groups };

/**
 * Adapts a selection to the modifier groups that the dish has now. Another restaurant or a new menu may offer other
 * modifiers.
 */
export function fitSelection(
  { selection, offeredGroups }: ModifierChoice,
  groups: Groups | undefined,
  isRemovalModifier: RemovalModifierTest,
): SelectedModifierGroup[] {
  if (!offeredGroups) return upgradeModifiers(selection, groups, isRemovalModifier);
  return isDeepEqual(offeredGroups, groups)
    ? selection
    : getPreservedModifiers(groups, selection, offeredGroups, isRemovalModifier);
}
