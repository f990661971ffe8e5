import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';
import { isBaseModifier, isGroupItem } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';
import { countUnits, getCountedModifiers, getGroupMaximum } from './groupLimits';

// For another dish, size or restaurant, `upgradeModifiers` applies the whole selection, and `getPreservedModifiers`
// only the customer's changes. Both list removed defaults with the quantity 0, so that they stay removed.

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/** True for modifiers such as "No onions", which stay even if the next dish lacks them. `'none'` keeps none of them. */
export type RemovalModifierTest = ((modifierId: string) => boolean) | 'none';

const isSameModifier =
  ({ productId }: SelectedModifier) =>
  (other: SelectedModifier) =>
    other.productId === productId;

const findItem = ({ modifierItems: items = [] }: AnyModifierGroup, id: string): FilledModifierItem | undefined =>
  [...items, ...items.flatMap((item) => item.modifierItems ?? [])].find((item) => item.modifierProductId === id);

/** A modifier with the quantity 2 takes two places. */
const countFreePlaces = (modifiers: SelectedModifier[], group: AnyModifierGroup) =>
  getGroupMaximum(group) - countUnits(getCountedModifiers([{ productId: group.productGroupId, modifiers }], group));

/** If the group is full, returns only the defaults that customers can't remove. */
function findRemainingDefaults(choices: SelectedModifier[], group: AnyModifierGroup): SelectedModifier[] {
  const { modifierItems = [] } = group;
  const isFixed = (item: FilledModifierItem) => isBaseModifier(item) && !isGroupItem(item);
  const isMissing = (defaultModifier: SelectedModifier) => !choices.some(isSameModifier(defaultModifier));
  const fixed = collectDefaultProductModifiers(modifierItems.filter(isFixed)).filter(isMissing);
  let freePlaces = countFreePlaces([...choices, ...fixed], group);

  return collectDefaultProductModifiers(modifierItems)
    .filter(isMissing)
    .flatMap((defaultModifier) => {
      // Fixed parts of the dish stay, even if the group is already full.
      if (fixed.some(isSameModifier(defaultModifier))) return defaultModifier;
      const quantity = Math.min(defaultModifier.quantity, freePlaces);
      freePlaces -= Math.max(0, quantity);
      return quantity > 0 ? { ...defaultModifier, quantity } : [];
    });
}

/** The quantity is that of the previous dish. The next dish only keeps it if `isChanged` is true. */
type Choice = { modifier: SelectedModifier; originalGroupId: string; isChanged: boolean };

/** Includes the defaults that the customer has removed, with the quantity 0. */
function listChoices(
  { productId: originalGroupId, modifiers = [] }: SelectedModifierGroup,
  previous: Groups,
): Choice[] {
  const group = previous.find(({ productGroupId }) => productGroupId === originalGroupId) ?? {
    productGroupId: originalGroupId,
  };
  const defaults = collectDefaultProductModifiers(group.modifierItems);
  // A missing default modifier may have been sold out. If the group has room, the customer hasn't removed it.
  const present = [...modifiers, ...findRemainingDefaults(modifiers, group)];
  const replaced = defaults
    .filter((defaultModifier) => !present.some(isSameModifier(defaultModifier)))
    .map((defaultModifier) => ({ ...defaultModifier, quantity: 0 }));
  const hasFreePlaces = countFreePlaces(present, group) > 0;
  return [...present, ...replaced].map((modifier) => {
    const defaultQuantity = defaults.find(isSameModifier(modifier))?.quantity ?? 0;
    // In a full group, the quantity can be 0 because another choice has replaced this modifier.
    const mayBeReplaced = !hasFreePlaces && !!findItem(group, modifier.productId);
    const isRemoved = modifier.quantity === 0 && !mayBeReplaced;
    // Without `isRemoved`, a switch to a size without onions and back would forget "no onions".
    const isChanged = modifier.quantity !== defaultQuantity || isRemoved;
    return { modifier, originalGroupId, isChanged };
  });
}

/** Prefers the group that contained the modifier on the previous dish. */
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

/** Returns the customer's changes (`isChanged`), and default modifiers for everything else. */
function fillGroup(group: AnyModifierGroup, choices: readonly Choice[]): SelectedModifierGroup {
  // If the previous dish had the modifier in two groups, prefer the choice from the group with the same id.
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
  // Unchanged modifiers get the new dish's quantity, but keep the customer's options, such as a sauce's spiciness.
  const unchanged = findRemainingDefaults(changes, group).map((defaultModifier) => ({
    ...choicesById.get(defaultModifier.productId)?.modifier,
    ...defaultModifier,
  }));
  const all = [...unchanged, ...changes];
  // The oldest choice comes first, because the customer's next choice can replace it in a full group.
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
    // If several groups contain a default modifier that the customer has removed, remove it from all of them.
    const removed = choicesWithTarget.filter(
      ({ modifier, isChanged }) => isChanged && modifier.quantity === 0 && usual.some(isSameModifier(modifier)),
    );
    return fillGroup(group, [...own, ...removed]);
  });
  // True for removed modifiers (quantity 0), and for modifiers such as "No onions".
  const isRemoval = ({ productId, quantity }: SelectedModifier) =>
    quantity === 0 || (typeof isRemovalModifier === 'function' && isRemovalModifier(productId));
  // Keep removals such as "No onions" even if this dish has no onions. The next size or restaurant may have onions.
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

/** Without an entry with the quantity 0, another size of the dish could contain a removed default modifier again. */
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
    // Skip required modifiers, because the customer can't have removed them.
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

/** Applies the whole selection, for example to another size. Also updates the prices. */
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

/** The quantity 0 of a removed default modifier tells the kitchen to leave it out. */
export const withRemovedDefaults = (selection: Selection, groups: Groups): SelectedModifierGroup[] => [
  ...addRemovedDefaults(selection, groups),
  // The menu may now list a removed modifier in another group. Without this group, the dish could still contain it.
  ...upgradeModifiers(selection, groups, 'none').filter(
    ({ productId, modifiers = [] }) =>
      !selection.some((saved) => saved.productId === productId) && modifiers.some(({ quantity }) => quantity === 0),
  ),
];

/** Returns the new dish's defaults, with the customer's changes to the previous dish. */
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

/** `offeredGroups` is unknown for a saved selection, such as a favorite's. */
export type SelectionWithGroups = { selection: SelectedModifierGroup[]; offeredGroups?: Groups };

/** Another restaurant or a new menu may offer other modifiers than those in the selection. */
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
