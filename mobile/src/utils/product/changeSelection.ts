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

export const findModifier = (selection: Selection, groupId?: string, modifierId?: string) =>
  modifiersIn(selection, groupId)?.find(({ productId }) => productId === modifierId);

/** The units chosen in a group, leaving out those of one modifier if it is named. Undefined for a group not chosen. */
export function groupTotal(selection: Selection, groupId: string, exceptId?: string): number | undefined {
  const modifiers = modifiersIn(selection, groupId);
  return modifiers && sumOf(modifiers, ({ productId, quantity }) => (productId === exceptId ? 0 : quantity));
}

/** A changed group moves to the end of the selection. */
const withModifiers = (selection: Selection, groupId: string, modifiers: SelectedModifier[]): Selection => [
  ...selection.filter(({ productId }) => productId !== groupId),
  { ...selection.find(({ productId }) => productId === groupId), productId: groupId, modifiers },
];

export const appendModifier = (selection: Selection, groupId: string, modifier: SelectedModifier): Selection =>
  withModifiers(selection, groupId, [...(modifiersIn(selection, groupId) ?? []), modifier]);

/** Changes nothing when the group does not hold the modifier. */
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

/** As if the modifier had been chosen first. */
export const moveToFront = (selection: Selection, groupId: string, modifierId: string) =>
  moveModifier(selection, groupId, modifierId, true);

/** Makes a chosen modifier the next to go. What made way for another one no longer stands right before that, and so can't come back. */
export function makeNextToBeReplaced(selection: Selection, groupId: string, modifierId: string): Selection {
  const rank = ({ productId, quantity }: SelectedModifier) => (productId === modifierId ? 0 : quantity > 0 ? 1 : 2);
  return withModifiers(
    selection,
    groupId,
    [...(modifiersIn(selection, groupId) ?? [])].sort((a, b) => rank(a) - rank(b)),
  );
}

/** Moves the choice from one modifier to another, unless the other is chosen already. */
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

/** The modifiers stay in the group with quantity 0, which records that a default was taken away. */
export const clearGroup = (selection: Selection, groupId: string): Selection =>
  selection.map((group) =>
    group.productId === groupId
      ? { ...group, modifiers: group.modifiers?.map((modifier) => ({ ...modifier, quantity: 0 })) }
      : group,
  );

/** An item that was chosen and dropped stays in the selection with quantity 0; this leaves it out. */
export const chosenModifiersOf = (selection: Selection, groupId: string): SelectedModifier[] =>
  selection.find(({ productId }) => productId === groupId)?.modifiers?.filter(({ quantity }) => quantity > 0) ?? [];

/** The selection with one unit of this item as all that the group holds, or without the group. */
export function withOnlyChoice(selection: Selection, groupId: string, item?: FilledModifierItem): Selection {
  const others = selection.filter(({ productId }) => productId !== groupId);
  if (!item) return others;
  const modifier = { productId: item.modifierProductId, quantity: 1, price: priceOfItem(item) };
  return [...others, { productId: groupId, modifiers: [modifier] }];
}

export const filterModifiers = (
  selection: Selection,
  stays: (modifier: SelectedModifier, groupId: string) => boolean,
): Selection =>
  selection.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter((modifier) => stays(modifier, group.productId)),
  }));
