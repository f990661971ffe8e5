import type {
  AnyModifierGroup,
  ChildLine,
  ChildSlot,
  FilledChildSlot,
  MenuProducts,
  SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../bag/lineContents';
import { hasMainIngredient, isProductAvailable } from './availability';

type ChosenChild = Pick<ChildLine, 'productId' | 'modifierGroups'>;

/** Despite its name, true when NO chosen modifier is unavailable. */
export function checkForUnavailableModifiers(
  selection?: readonly SelectedModifierGroup[],
  groups: readonly AnyModifierGroup[] = [],
): boolean {
  const soldOut = groups.flatMap(({ modifierItems = [] }) => modifierItems).filter((item) => !item.isAvailable);
  return !getFlatModifiers(selection).some(
    ({ productId, quantity }) => quantity > 0 && soldOut.some((item) => item.modifierProductId === productId),
  );
}

function findInSlots({ productId }: ChosenChild, slots: readonly FilledChildSlot[]) {
  const choices = slots.find(
    ({ defaultProductId, products }) => defaultProductId === productId || products.some(({ id }) => id === productId),
  )?.products;
  return choices?.length === 1 ? choices[0] : choices?.find(({ id }) => id === productId);
}

/** Despite its name, true when a combo's chosen item, or a modifier chosen for one, is NOT available. */
export const checkChildProductsForAvailability = (
  children: readonly (ChosenChild | null | undefined)[] = [],
  slots: readonly FilledChildSlot[] = [],
): boolean =>
  children.some((child) => {
    const product = child && findInSlots(child, slots);
    if (!product) return false;
    return !product.isAvailable || !checkForUnavailableModifiers(child.modifierGroups, product.modifiers);
  });

/** Whether every slot of a combo can still be filled. A combo without slots cannot be sold. */
export const isChildItemsAvailable = (slots: readonly ChildSlot[] = [], products?: MenuProducts): boolean =>
  slots.length > 0 &&
  slots.every((slot) =>
    slot.products.some(({ id }) => isProductAvailable(id, products) && hasMainIngredient(id, products)),
  );

type AddButtonFacts = {
  isLimitReached: boolean;
  isProductAvailable: boolean;
  hasUnavailableChild?: boolean;
  isAnotherSizeAvailable: boolean;
  arePreselectedModifiersAvailable: boolean;
};

/** A product that is sold out in every size keeps its button, which then leads to another restaurant. */
export function shouldDisableButton(facts: AddButtonFacts): boolean {
  if (facts.isLimitReached) return true;
  if (!facts.isProductAvailable) return facts.isAnotherSizeAvailable;
  return !facts.arePreselectedModifiersAvailable || !!facts.hasUnavailableChild;
}
