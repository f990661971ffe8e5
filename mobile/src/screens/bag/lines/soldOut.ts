import type { BagLine, DisplayItem, MenuProducts, RootState } from '@corvane/core';
import { select } from '../../../store/select/select';
import { choicesNotOffered, titleOfChoice } from '../../../utils/bag/choicesNotOffered';
import { checkIsAllRelatedModifiersAvailable, stockOf } from '../../../utils/bag/lineAvailability';
import { getMissingRequiredModifierGroups } from '../../../utils/product/groupsToChoose';
import { unfilledSlots } from '../../../utils/product/itemsInSlots';

/** The chosen restaurant sells on the spot only, so that another one is needed and not another dish. */
export const takesNoOrders = (state: RootState) =>
  !!select.user.store(state) && !select.user.orderAheadAvailable(state);

/** Whether the line's product can be made at all. Otherwise no modification helps, and the line has to go. */
export const canBeSold = (state: RootState, line: BagLine): boolean =>
  !takesNoOrders(state) && stockOf(line, select.menu.products(state)) !== 'soldOut';

/** The names of what still has to be chosen for the line, such as since the menu asks for it. */
export const missingChoicesOf = (state: RootState, line: BagLine): string =>
  [
    ...[line, ...(line.childItems ?? [])].flatMap(({ productId, modifierGroups }) => {
      const groups = select.product.filledModifiers(productId)(state);
      return getMissingRequiredModifierGroups(groups, modifierGroups).missingGroups;
    }),
    ...unfilledSlots(line, select.menu.products(state)).map(({ displayName }) => displayName),
  ].join(', ');

/** The rows under a line. A topping that its dish doesn't take here might have none, or one that looks as if it could be had. */
export function rowsOf(line: BagLine, rows: readonly DisplayItem[], products: MenuProducts): DisplayItem[] {
  const notTaken = choicesNotOffered(line, products).filter(
    (choice) => !line.childItems?.some((item) => item === choice),
  );
  return [
    ...rows.filter((row) => !notTaken.some(({ productId }) => productId === row.productId)),
    ...notTaken.map((choice) => ({
      string: titleOfChoice(choice, products),
      topLevelRow: false,
      price: 0,
      quantity: choice.quantity,
      isAvailable: false,
    })),
  ];
}

export const isRowSoldOut = ({ productId, isAvailable }: DisplayItem, products: MenuProducts): boolean =>
  productId ? !checkIsAllRelatedModifiersAvailable(productId, products) : isAvailable === false;
