import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';
import { isBaseModifier, isGroupItem } from './collections';
import { collectDefaultProductModifiers } from './defaultModifiers';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';
import { countUnits, getCountedModifiers, maximumOf } from './groupLimits';

// Two ways to carry a selection over to what a dish offers: all of it, if it was saved, or only what the customer has changed. What was
// taken off is named with quantity 0, and stays so even where the dish doesn't have it: the next restaurant or size may.

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

/**
 * Whether this is "No onions" or the like. Only the whole menu tells, as a dish that never has onions doesn't list it. Without the test, such
 * a choice would get lost there. So who needs none has to say so.
 */
export type RemovalModifierTest = ((modifierId: string) => boolean) | 'none';

const isEntryOf =
  ({ productId }: SelectedModifier) =>
  (other: SelectedModifier) =>
    other.productId === productId;

const itemIn = ({ modifierItems: items = [] }: AnyModifierGroup, id: string): FilledModifierItem | undefined =>
  [...items, ...items.flatMap((item) => item.modifierItems ?? [])].find((item) => item.modifierProductId === id);

/** How many more the group takes beside these choices. */
const roomBeside = (modifiers: SelectedModifier[], group: AnyModifierGroup) =>
  maximumOf(group) - countUnits(getCountedModifiers([{ productId: group.productGroupId, modifiers }], group));

/**
 * What comes with the dish besides these choices. A default for which they leave no place has been replaced by them; a fixed part
 * always comes.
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

/** What was chosen for a dish, and what was taken off there, with a mark on what differs from how the dish comes. */
function choicesFrom({ productId: chosenIn, modifiers = [] }: SelectedModifierGroup, previous: Groups): Choice[] {
  const group = previous.find(({ productGroupId }) => productGroupId === chosenIn) ?? { productGroupId: chosenIn };
  const defaults = collectDefaultProductModifiers(group.modifierItems);
  // A default that is not named is there all the same, unless its place was given to another choice.
  const contents = [...modifiers, ...defaultsBeside(modifiers, group)];
  const replaced = defaults.filter((own) => !contents.some(isEntryOf(own))).map((own) => ({ ...own, quantity: 0 }));
  const hasRoom = roomBeside(contents, group) > 0;
  return [...contents, ...replaced].map((modifier) => {
    const usual = defaults.find(isEntryOf(modifier))?.quantity ?? 0;
    const item = itemIn(group, modifier.productId);
    // In a full group, the 0 of what is offered there, but doesn't come with the dish, only says that another was chosen.
    const isTakenOff = modifier.quantity === 0 && (hasRoom || !item);
    return { modifier, chosenIn, isChanged: modifier.quantity !== usual || isTakenOff };
  });
}

/** Where a dish offers this choice: in the group in which it was chosen, or else in another one. */
const findPlace = (groups: Groups, chosenIn: string, id: string) =>
  [...groups.filter(({ productGroupId }) => productGroupId === chosenIn), ...groups].find((group) => itemIn(group, id));

function nearestAllowed(
  quantity: number,
  { minQuantity = 0, maxQuantity = Infinity }: FilledModifierItem,
  group: AnyModifierGroup,
) {
  return Math.min(Math.max(minQuantity, Math.min(quantity, maxQuantity)), maximumOf(group));
}

/** The group of a dish with the choices that have their place there. All else is as the dish comes. */
function fillGroup(group: AnyModifierGroup, choices: readonly Choice[]): SelectedModifierGroup {
  // The previous dish may have offered one thing in two groups. What was chosen in this one counts.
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
  // What was chosen for a default, such as the heat of a sauce, stays with it.
  const unchanged = defaultsBeside(changes, group).map((byDefault) => ({
    ...own.get(byDefault.productId)?.modifier,
    ...byDefault,
  }));
  const all = [...unchanged, ...changes];
  // What was chosen first stays the first to make way for another choice.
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
 * What the dish comes with now, and isn't among the choices of a group, was taken off or replaced, or didn't come with the dish when they
 * were made. The dish stays as it was chosen, so this names it with quantity 0. What the dish can't do without stays, and so does what was
 * chosen in a group that no longer has it.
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

/** Carries a saved selection over to what the product offers now, at its present prices. */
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
 * A saved selection as the kitchen has to hear it: it also names what the dish comes with now, and isn't in it. A group that the selection
 * doesn't name is as it comes, unless what was taken off is in that group now.
 */
export const withRemovedDefaults = (selection: Selection, groups: Groups): SelectedModifierGroup[] => [
  ...nameLeftOut(selection, groups),
  ...upgradeModifiers(selection, groups, 'none').filter(
    ({ productId, modifiers = [] }) =>
      !selection.some((saved) => saved.productId === productId) && modifiers.some(({ quantity }) => quantity === 0),
  ),
];

/**
 * Carries over to another dish, such as another size, only what the customer has changed about the `previous` one: what they took off,
 * added, or have more or less of than it comes with. All else is as the other dish comes.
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

/** A selection with the groups that it was chosen from. Of a saved one, nobody knows these. */
export type ModifierChoice = { selection: SelectedModifierGroup[]; offeredGroups?: Groups };

/** What fits these groups of a choice that was made at another restaurant, or before the menu changed. */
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
