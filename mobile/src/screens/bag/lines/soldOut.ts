import type { BagLine, DisplayItem, MenuProducts, RootState } from '@corvane/core';
import { select } from '../../../store/select/select';
import { checkIsAllRelatedModifiersAvailable, stockOf } from '../../../utils/bag/lineAvailability';
import { getMissingRequiredModifierGroups } from '../../../utils/product/groupsToChoose';

/** The chosen restaurant sells on the spot only, so that another one is needed and not another dish. */
export const takesNoOrders = (state: RootState) =>
  !!select.user.store(state) && !select.user.orderAheadAvailable(state);

/** Whether the line's product can be made at all. Otherwise no modification helps, and the line has to go. */
export const canBeSold = (state: RootState, line: BagLine): boolean =>
  !takesNoOrders(state) && stockOf(line, select.menu.products(state)) !== 'soldOut';

/** The names of what still has to be chosen for the line, such as since the menu asks for it. */
export const missingChoicesOf = (state: RootState, line: BagLine): string =>
  [line, ...(line.childItems ?? [])]
    .flatMap(({ productId, modifierGroups }) => {
      const groups = select.product.filledModifiers(productId)(state);
      return getMissingRequiredModifierGroups(groups, modifierGroups).missingGroups;
    })
    .join(', ');

export const isRowSoldOut = ({ productId, isAvailable }: DisplayItem, products: MenuProducts): boolean =>
  productId ? !checkIsAllRelatedModifiersAvailable(productId, products) : isAvailable === false;
