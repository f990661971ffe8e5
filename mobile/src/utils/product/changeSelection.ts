import {
  type FilledModifierItem,
  priceOfItem,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';

type Selection = SelectedModifierGroup[];

const modifiersIn = (selection: Selection, groupId?: string): SelectedModifier[] | undefined => {
  const group = selection.find(({ productId }) => productId === groupId);
  return group && (group.modifiers ?? []);
};

/** An entry with quantity 0 is a removed modifier. */
export const findModifier = (selection: Selection, groupId?: string, modifierId?: string) =>
  modifiersIn(selection, groupId)?.find(({ productId }) => productId === modifierId);

/** Doesn't count the modifier `exceptId`. `undefined` if the selection doesn't contain the group. */
export function countChosenUnits(selection: Selection, groupId: string, exceptId?: string): number | undefined {
  const modifiers = modifiersIn(selection, groupId);
  return modifiers && sumOf(modifiers, ({ productId, quantity }) => (productId === exceptId ? 0 : quantity));
}

const withModifiers = (selection: Selection, groupId: string, modifiers: SelectedModifier[]): Selection => [
  ...selection.filter(({ productId }) => productId !== groupId),
  { ...selection.find(({ productId }) => productId === groupId), productId: groupId, modifiers },
];

export const appendModifier = (selection: Selection, groupId: string, modifier: SelectedModifier): Selection =>
  withModifiers(selection, groupId, [...(modifiersIn(selection, groupId) ?? []), modifier]);

/** If the group doesn't contain the modifier, the selection stays the same. */
export function changeModifier(
  selection: Selection,
  groupId: string,
  modifierId: string,
  fields: Partial<SelectedModifier>,
): Selection {
  const held = findModifier(selection, groupId, modifierId);
  if (!held) return selection;
  const modifiers = modifiersIn(selection, groupId) ?? [];
  return withModifiers(
    selection,
    groupId,
    modifiers.map((other) => (other === held ? { ...held, ...fields } : other)),
  );
}

function moveModifier(selection: Selection, groupId: string, modifierId: string, isFirst: boolean): Selection {
  const held = findModifier(selection, groupId, modifierId);
  if (!held) return selection;
  const others = (modifiersIn(selection, groupId) ?? []).filter((modifier) => modifier !== held);
  return withModifiers(selection, groupId, isFirst ? [held, ...others] : [...others, held]);
}

/** As if the modifier had been chosen last. */
export const moveToEnd = (selection: Selection, groupId: string, modifierId: string) =>
  moveModifier(selection, groupId, modifierId, false);

export const moveToFront = (selection: Selection, groupId: string, modifierId: string) =>
  moveModifier(selection, groupId, modifierId, true);

/** In a full group, the next choice then usually replaces this modifier. */
export function makeNextToBeReplaced(selection: Selection, groupId: string, modifierId: string): Selection {
  const rank = ({ productId, quantity }: SelectedModifier) => {
    if (productId === modifierId) return 0;
    // If removed modifiers weren't last, choosing one of them again could replace the latest choice instead.
    return quantity > 0 ? 1 : 2;
  };
  return withModifiers(
    selection,
    groupId,
    [...(modifiersIn(selection, groupId) ?? [])].sort((a, b) => rank(a) - rank(b)),
  );
}

/** Changes nothing if `oldId` isn't in the selection, or if `next` is already chosen. */
export function replaceModifier(
  selection: Selection,
  groupId: string,
  oldId: string,
  next: SelectedModifier,
): Selection {
  const held = findModifier(selection, groupId, next.productId);
  if (!findModifier(selection, groupId, oldId) || (held && held.quantity > 0)) return selection;
  const withoutOld = changeModifier(selection, groupId, oldId, { quantity: 0 });
  if (!held) return appendModifier(withoutOld, groupId, next);
  return changeModifier(withoutOld, groupId, next.productId, {
    quantity: next.quantity,
    modifierGroups: next.modifierGroups,
  });
}

/** The modifiers stay in the selection, because quantity 0 marks a removed default modifier. */
export const clearGroup = (selection: Selection, groupId: string): Selection =>
  selection.map((group) =>
    group.productId === groupId
      ? { ...group, modifiers: group.modifiers?.map((modifier) => ({ ...modifier, quantity: 0 })) }
      : group,
  );

/** Leaves out removed modifiers, which stay in the selection with quantity 0. */
export const chosenModifiersOf = (selection: Selection, groupId: string): SelectedModifier[] =>
  selection.find(({ productId }) => productId === groupId)?.modifiers?.filter(({ quantity }) => quantity > 0) ?? [];

/** Without an `item`, removes the group from the selection. */
export function withOnlyChoice(selection: Selection, groupId: string, item?: FilledModifierItem): Selection {
  const others = selection.filter(({ productId }) => productId !== groupId);
  if (!item) return others;
  const modifier = { productId: item.modifierProductId, quantity: 1, price: priceOfItem(item) };
  return [...others, { productId: groupId, modifiers: [modifier] }];
}

/** Keeps groups that become empty. */
export const filterModifiers = (
  selection: Selection,
  stays: (modifier: SelectedModifier, groupId: string) => boolean,
): Selection =>
  selection.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter((modifier) => stays(modifier, group.productId)),
  }));
