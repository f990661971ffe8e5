import { type MenuProducts, type SelectedModifierGroup, sumOf } from '@corvane/core';
import type { ChildSelection } from '../../../../hooks/product/useChildProducts';
import { getFlatModifiers } from '../../../../utils/bag/lineContents';
import { calculateSodiumContent } from '../../../../utils/product/sodium';

/** In milligrams. By design, each modifier counts once, even in a double portion. */
export const sodiumOfModifiers = (selection: readonly SelectedModifierGroup[] | undefined, products: MenuProducts) =>
  calculateSodiumContent(
    getFlatModifiers(selection)
      .filter(({ quantity }) => quantity > 0)
      .map(({ productId }) => products[productId]),
  );

/** In milligrams. */
export const sodiumOfChildren = (children: ChildSelection, products: MenuProducts) =>
  sumOf(children, (child) =>
    child ? calculateSodiumContent([products[child.productId]]) + sodiumOfModifiers(child.modifierGroups, products) : 0,
  );
