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

/**
 * The product's lowest price for this order, as `{ price, type }`. Promotion and happy-hour prices have a `type`,
 * regular prices don't.
 */
export const lowestPrice = memoizeByArguments((productId?: string) =>
  derive([byId(productId), isHappyHour], getLowestPrice),
);

/**
 * The product's modifier groups, filled with names and prices from the menu. Each modifier also contains its own
 * modifier groups, such as a sauce's spiciness.
 */
export const filledModifiersWithModifiers = memoizeByArguments((productId?: string) =>
  derive([byId(productId), products, productGroups], fillModifiersWithModifiers),
);

/**
 * A combo's slots ("child products"), such as the drink, with the menu data of their products. If a slot offers groups,
 * such as all sizes of a cola, use `filledChildProductsWithGroups`.
 */
export const filledChildProducts = memoizeByArguments((productId?: string) =>
  derive([byId(productId), products, productGroups], collectFilledChildProducts),
);

/**
 * A combo's slots, such as the drink, filled with the menu data of their products and product groups. A group contains,
 * for example, all sizes of a cola. Here, a product's `defaultPrice` is only what it adds to the combo's price.
 */
export const filledChildProductsWithGroups = memoizeByArguments((productId?: string) =>
  derive([byId(productId), products, productGroups, itemGroups], collectFilledChildGroups),
);

/** The modifiers and combo items with which a product is ordered if the customer changes nothing. */
export const defaultChoices = memoizeByArguments((productId?: string) =>
  derive(
    [filledChildProductsWithGroups(productId), filledModifiers(productId)],
    (slots, groups): Pick<NewBagLine, 'childItems' | 'modifierGroups'> => {
      if (slots.length === 0) return { modifierGroups: collectProductSelectedModifiers(groups) };
      // Replace each group, such as a cola's sizes, with its products. Otherwise, a default product inside a group
      // isn't found.
      const ungrouped = slots.map((slot) => ({ ...slot, products: getFlatProducts([slot]) }));
      return { childItems: collectProductChildItems(ungrouped, undefined, 'none').filter((child) => child !== null) };
    },
  ),
);
