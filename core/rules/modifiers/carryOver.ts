import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';
import { isBaseModifier, isGroupItem } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';
import { countUnits, getCountedModifiers, maximumOf } from './groupLimits';

// These functions apply the customer's selection to another dish, size, restaurant or menu. `upgradeModifiers` applies
// a saved selection completely. For another dish or size, `getPreservedModifiers` applies only what the customer has
// changed. Removed modifiers have the quantity 0. They are kept even if the new dish doesn't offer them, because the
// next restaurant or size may.

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/**
 * Returns true for a modifier that means a removal, such as "No onions". Such a choice is kept even if the dish doesn't
 * offer it. This function needs the whole menu, because a dish without onions doesn't list "No onions". Pass 'none' if
 * such choices needn't be kept.
 */
export type RemovalModifierTest = ((modifierId: string) => boolean) | 'none';

const isEntryOf =
  ({ productId }: SelectedModifier) =>
  (other: SelectedModifier) =>
    other.productId === productId;

const itemIn = ({ modifierItems: items = [] }: AnyModifierGroup, id: string): FilledModifierItem | undefined =>
  [...items, ...items.flatMap((item) => item.modifierItems ?? [])].find((item) => item.modifierProductId === id);

/** Returns how many more modifiers fit into the group. */
const roomBeside = (modifiers: SelectedModifier[], group: AnyModifierGroup) =>
  maximumOf(group) - countUnits(getCountedModifiers([{ productId: group.productGroupId, modifiers }], group));

/**
 * Returns the default modifiers that the dish still has beside these choices. If the choices fill the group, they
 * replace defaults. Fixed parts always stay.
 */
function defaultsBeside(choices: SelectedModifier[], group: AnyModifierGroup): SelectedModifier[] {
  const { modifierItems = [] } = group;
  const isFixed = (item: FilledModifierItem) => isBaseModifier(item) && !isGroupItem(item);
  const isUnnamed = (own: SelectedModifier) => !choices.some(isEntryOf(own));
  const fixed = collectDefaultProductModifiers(modifierItems.filter(isFixed)).filter(isUnnamed);
  let room = roomBeside([...choices, ...fixed], group);

  return collectDefaultProductModifiers(modifierItems)
    .filter(isUnnamed)
    .flatMap((own) => {
      if (fixed.some(isEntryOf(own))) return own;
      const quantity = Math.min(own.quantity, room);
      room -= Math.max(0, quantity);
      return quantity > 0 ? { ...own, quantity } : [];
    });
}

type Choice = { modifier: SelectedModifier; chosenIn: string; isChanged: boolean };

/**
 * Lists what the previous dish had in this group, and with quantity 0 what was removed or replaced there. `isChanged`
 * marks the differences from the dish's defaults.
 */
function choicesFrom({ productId: chosenIn, modifiers = [] }: SelectedModifierGroup, previous: Groups): Choice[] {
  const group = previous.find(({ productGroupId }) => productGroupId === chosenIn) ?? { productGroupId: chosenIn };
  const defaults = collectDefaultProductModifiers(group.modifierItems);
  // The selection needn't name the defaults, so add those that no other choice has replaced.
  const contents = [...modifiers, ...defaultsBeside(modifiers, group)];
  const replaced = defaults.filter((own) => !contents.some(isEntryOf(own))).map((own) => ({ ...own, quantity: 0 }));
  const hasRoom = roomBeside(contents, group) > 0;
  return [...contents, ...replaced].map((modifier) => {
    const usual = defaults.find(isEntryOf(modifier))?.quantity ?? 0;
    const item = itemIn(group, modifier.productId);
    // A quantity of 0 means that the customer has removed the modifier. But in a full group, an offered modifier may
    // have 0 only because another choice has replaced it.
    const isTakenOff = modifier.quantity === 0 && (hasRoom || !item);
    return { modifier, chosenIn, isChanged: modifier.quantity !== usual || isTakenOff };
  });
}

/** Finds the group in which the dish offers this modifier, preferably the one in which it was chosen. */
const findPlace = (groups: Groups, chosenIn: string, id: string) =>
  [...groups.filter(({ productGroupId }) => productGroupId === chosenIn), ...groups].find((group) => itemIn(group, id));

function nearestAllowed(
  quantity: number,
  { minQuantity = 0, maxQuantity = Infinity }: FilledModifierItem,
  group: AnyModifierGroup,
) {
  return Math.min(Math.max(minQuantity, Math.min(quantity, maxQuantity)), maximumOf(group));
}

/**
 * Returns the selection for one group of the new dish: the customer's changes that belong there, and otherwise the
 * dish's defaults.
 */
function fillGroup(group: AnyModifierGroup, choices: readonly Choice[]): SelectedModifierGroup {
  // The previous dish may have offered the same modifier in two groups. Then the choice in this group counts.
  const own = new Map<string, Choice>();
  for (const choice of choices) {
    const { productId } = choice.modifier;
    if (!own.has(productId) || choice.chosenIn === group.productGroupId) own.set(productId, choice);
  }
  const changes = [...own.values()].flatMap(({ modifier, isChanged }) => {
    const item = itemIn(group, modifier.productId);
    if (!isChanged || !item) return [];
    const quantity = nearestAllowed(modifier.quantity, item, group);
    return { ...modifier, quantity, price: priceOfItem(item) ?? modifier.price };
  });
  // A default keeps what was chosen for it, such as the heat of a sauce.
  const unchanged = defaultsBeside(changes, group).map((byDefault) => ({
    ...own.get(byDefault.productId)?.modifier,
    ...byDefault,
  }));
  const all = [...unchanged, ...changes];
  // Keep the order of the choices, because in a full group, the first choice is the first to be replaced.
  const carried = [...own.keys()].flatMap((id) => all.find(({ productId }) => productId === id) ?? []);
  return { productId: group.productGroupId, modifiers: [...new Set([...carried, ...all])] };
}

function carryOver(
  choices: readonly Choice[],
  groups: Groups,
  isRefusal: RemovalModifierTest,
): SelectedModifierGroup[] {
  const placed = choices.map((choice) => ({
    ...choice,
    place: findPlace(groups, choice.chosenIn, choice.modifier.productId),
  }));
  const filled = groups.map((group) =>
    fillGroup(
      group,
      placed.filter(({ place }) => place === group),
    ),
  );
  const isTakenOff = ({ productId, quantity }: SelectedModifier) =>
    quantity === 0 || (typeof isRefusal === 'function' && isRefusal(productId));
  const lacking = placed.filter(({ place, modifier, isChanged }) => !place && isChanged && isTakenOff(modifier));
  const ids = new Set([
    ...groups.map(({ productGroupId }) => productGroupId),
    ...lacking.map(({ chosenIn }) => chosenIn),
  ]);
  return [...ids].map((productId) => ({
    productId,
    modifiers: [
      ...(filled.find((group) => group.productId === productId)?.modifiers ?? []),
      ...lacking.flatMap(({ chosenIn, modifier }) => (chosenIn === productId ? modifier : [])),
    ],
  }));
}

/**
 * Adds the dish's defaults that are missing in a saved selection, with quantity 0. So the dish stays as the customer
 * has chosen it, even if more modifiers come with it now. Defaults that the dish must have are not added. Groups that
 * the selection doesn't name keep their defaults.
 */
const nameLeftOut = (selection: Selection, groups: Groups): SelectedModifierGroup[] =>
  selection.map((chosen) => {
    const group = groups.find(({ productGroupId }) => productGroupId === chosen.productId);
    if (!group) return chosen;
    const movedHere = selection.flatMap(({ productId, modifiers = [] }) =>
      modifiers.filter(
        (modifier) => modifier.quantity > 0 && findPlace(groups, productId, modifier.productId) === group,
      ),
    );
    const named = [...(chosen.modifiers ?? []), ...movedHere];
    const leftOut = collectDefaultProductModifiers(
      group.modifierItems?.filter(({ minQuantity }) => !minQuantity),
    ).filter((own) => !named.some(isEntryOf(own)));
    if (leftOut.length === 0) return chosen;
    return { ...chosen, modifiers: [...(chosen.modifiers ?? []), ...leftOut.map((own) => ({ ...own, quantity: 0 }))] };
  });

/** Applies a saved selection to what the product offers now, with the present prices. */
export function upgradeModifiers(
  selection: Selection = [],
  groups: Groups = [],
  isRefusal: RemovalModifierTest,
): SelectedModifierGroup[] {
  const choices = nameLeftOut(selection, groups).flatMap(({ productId, modifiers = [] }) =>
    modifiers.map((modifier): Choice => ({ modifier, chosenIn: productId, isChanged: true })),
  );
  return carryOver(choices, groups, isRefusal).filter(
    ({ productId, modifiers = [] }) => modifiers.length > 0 || selection.some((saved) => saved.productId === productId),
  );
}

/**
 * Returns a saved selection that also names the dish's missing defaults, with quantity 0, so that the kitchen leaves
 * them out. Groups that the selection doesn't name keep their defaults, unless a removed modifier now belongs there.
 */
export const withRemovedDefaults = (selection: Selection, groups: Groups): SelectedModifierGroup[] => [
  ...nameLeftOut(selection, groups),
  ...upgradeModifiers(selection, groups, 'none').filter(
    ({ productId, modifiers = [] }) =>
      !selection.some((saved) => saved.productId === productId) && modifiers.some(({ quantity }) => quantity === 0),
  ),
];

/**
 * Applies to another dish, such as another size, only what the customer has changed about the `previous` one.
 * Everything else is as the new dish comes by default.
 */
export const getPreservedModifiers = (
  groups: Groups = [],
  selection: Selection = [],
  previous: Groups = [],
  isRefusal: RemovalModifierTest,
): SelectedModifierGroup[] =>
  carryOver(
    selection.flatMap((chosen) => choicesFrom(chosen, previous)),
    groups,
    isRefusal,
  ).filter(({ modifiers = [] }) => modifiers.length > 0);

/** A selection, and the groups that were offered when it was made. For a saved selection, these are unknown. */
export type ModifierChoice = { selection: SelectedModifierGroup[]; offeredGroups?: Groups };

/** Applies a selection to the groups that the dish has now. They may have changed with the restaurant or the menu. */
export function fitSelection(
  { selection, offeredGroups }: ModifierChoice,
  groups: Groups | undefined,
  isRefusal: RemovalModifierTest,
): SelectedModifierGroup[] {
  if (!offeredGroups) return upgradeModifiers(selection, groups, isRefusal);
  return isDeepEqual(offeredGroups, groups)
    ? selection
    : getPreservedModifiers(groups, selection, offeredGroups, isRefusal);
}
