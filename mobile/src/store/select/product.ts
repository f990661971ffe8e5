import {
  collectProductChildItems,
  collectProductSelectedModifiers,
  coreSelect,
  derive,
  getFlatProducts,
  getLowestPrice,
  memoizeByArguments,
  type NewBagLine,
} from '@corvane/core';
import { collectFilledChildGroups, collectFilledChildProducts } from '../../utils/product/childSlots';
import { fillModifiersWithModifiers } from '../../utils/product/modifierGroups';
import { isHappyHour } from './menu';

const { byId, filledModifiers } = coreSelect.product;
const { products, productGroups, itemGroups } = coreSelect.menu;

/** Promotion and happy-hour prices have a `type`, regular prices don't. */
export const lowestPrice = memoizeByArguments((productId?: string) =>
  derive([byId(productId), isHappyHour], getLowestPrice),
);

/** Each modifier also contains its own modifier groups, such as a sauce's spiciness. */
export const filledModifiersWithModifiers = memoizeByArguments((productId?: string) =>
  derive([byId(productId), products, productGroups], fillModifiersWithModifiers),
);

/** If a combo's slot offers groups, such as all sizes of a cola, use `filledChildProductsWithGroups`. */
export const filledChildProducts = memoizeByArguments((productId?: string) =>
  derive([byId(productId), products, productGroups], collectFilledChildProducts),
);

/** Here, a product's `defaultPrice` is only what the product adds to the combo's price. */
export const filledChildProductsWithGroups = memoizeByArguments((productId?: string) =>
  derive([byId(productId), products, productGroups, itemGroups], collectFilledChildGroups),
);

/** The choices that come with the product if the customer changes nothing. */
export const defaultChoices = memoizeByArguments((productId?: string) =>
  derive(
    [filledChildProductsWithGroups(productId), filledModifiers(productId)],
    (slots, groups): Pick<NewBagLine, 'childItems' | 'modifierGroups'> => {
      if (slots.length === 0) return { modifierGroups: collectProductSelectedModifiers(groups) };
      // Look inside groups, such as a cola's sizes, because the default product can be there.
      const ungrouped = slots.map((slot) => ({ ...slot, products: getFlatProducts([slot]) }));
      return { childItems: collectProductChildItems(ungrouped, undefined, 'none').filter((child) => child !== null) };
    },
  ),
);
