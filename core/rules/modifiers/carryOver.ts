import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isBaseModifier, isGroupItem } from './collections';
import { collectDefaultProductModifiers, collectProductSelectedModifiers } from './defaultModifiers';
import { type AnyModifierGroup, type FilledModifierItem, priceOfItem } from './fillModifiers';
import { maximumOf, placesTaken, unitsOf } from './groupPlaces';

// Two ways to carry a selection over to what a dish offers. In both, whatever else comes with the dish is added to it.

type Groups = readonly AnyModifierGroup[];
type Selection = readonly SelectedModifierGroup[];

const isEntryOf =
  ({ productId }: SelectedModifier) =>
  (other: SelectedModifier) =>
    other.productId === productId;

const itemIn = ({ modifierItems: items = [] }: AnyModifierGroup, id: string): FilledModifierItem | undefined =>
  [...items, ...items.flatMap((item) => item.modifierItems ?? [])].find((item) => item.modifierProductId === id);

/**
 * What comes with the dish besides these choices. A default for which they leave no place has been replaced by them; a fixed part
 * always comes.
 */
function defaultsBeside(choices: SelectedModifier[], group: AnyModifierGroup): SelectedModifier[] {
  const { productGroupId: productId, modifierItems = [] } = group;
  const isFixed = (item: FilledModifierItem) => isBaseModifier(item) && !isGroupItem(item);
  const isUnnamed = (own: SelectedModifier) => !choices.some(isEntryOf(own));
  const fixed = collectDefaultProductModifiers(modifierItems.filter(isFixed)).filter(isUnnamed);
  let room = maximumOf(group) - unitsOf(placesTaken([{ productId, modifiers: [...choices, ...fixed] }], group));

  return collectDefaultProductModifiers(modifierItems)
    .filter(isUnnamed)
    .flatMap((own) => {
      if (fixed.some(isEntryOf(own))) return own;
      const quantity = Math.min(own.quantity, room);
      room -= Math.max(0, quantity);
      return quantity > 0 ? { ...own, quantity } : [];
    });
}

function fitToGroup(saved: readonly SelectedModifier[], group: AnyModifierGroup): SelectedModifier[] {
  const kept = saved.flatMap((modifier): SelectedModifier | [] => {
    const item = itemIn(group, modifier.productId);
    if (!item) return [];
    const { minQuantity = 0, maxQuantity = Infinity, defaultQuantity = 0 } = item;
    const isAllowed = minQuantity <= modifier.quantity && modifier.quantity <= maxQuantity;
    const price = priceOfItem(item) ?? modifier.price;
    return { ...modifier, price, quantity: isAllowed ? modifier.quantity : defaultQuantity };
  });
  return [...kept, ...defaultsBeside(kept, group)];
}

/** Carries a saved selection over to what the product offers now, at its present prices. */
export function upgradeModifiers(selection: Selection = [], groups: Groups = []): SelectedModifierGroup[] {
  return groups.flatMap((group) => {
    const saved = selection.find(({ productId }) => productId === group.productGroupId);
    if (!saved) return collectProductSelectedModifiers([group]);
    return { ...saved, modifiers: fitToGroup(saved.modifiers ?? [], group) };
  });
}

/** What was chosen in a group of a dish, and what was taken off there, with a mark on what differs from how the dish comes. */
function markChanges(modifiers: SelectedModifier[], group: AnyModifierGroup = { productGroupId: '' }) {
  const defaults = collectDefaultProductModifiers(group.modifierItems);
  // A default that is not named is there all the same, unless its place was given to another choice.
  const contents = [...modifiers, ...defaultsBeside(modifiers, group)];
  const replaced = defaults.filter((own) => !contents.some(isEntryOf(own))).map((own) => ({ ...own, quantity: 0 }));
  return [...contents, ...replaced].map((modifier) => ({
    modifier,
    isChanged: modifier.quantity !== (defaults.find(isEntryOf(modifier))?.quantity ?? 0),
  }));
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

/**
 * Carries over to another dish, such as another size, only what the customer has changed about the `previous` one: what they took off,
 * added, or have more or less of than it comes with. All else is as the other dish comes.
 */
export function getPreservedModifiers(
  groups: Groups = [],
  selection: Selection = [],
  previous: Groups = [],
): SelectedModifierGroup[] {
  const choices = selection.flatMap(({ productId: chosenIn, modifiers = [] }) =>
    markChanges(
      modifiers,
      previous.find(({ productGroupId }) => productGroupId === chosenIn),
    ).map((choice) => ({ ...choice, chosenIn, place: findPlace(groups, chosenIn, choice.modifier.productId) })),
  );

  return groups.flatMap((group) => {
    // The previous dish may have offered one thing in two groups. What was chosen in this one counts.
    const own = new Map<string, (typeof choices)[number]>();
    for (const choice of choices.filter(({ place }) => place === group)) {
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
    return all.length > 0 ? { productId: group.productGroupId, modifiers: [...new Set([...carried, ...all])] } : [];
  });
}
