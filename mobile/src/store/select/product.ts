import { coreSelect, derive, getLowestPrice, perArgument } from '@corvane/core';
import { collectFilledChildGroups, collectFilledChildProducts } from '../../utils/product/childSlots';
import { fillModifiersWithModifiers } from '../../utils/product/modifierGroups';
import { isHappyHour } from './menu';

const { byId } = coreSelect.product;
const { products, productGroups, itemGroups } = coreSelect.menu;

/** The price at which the product is sold now. */
export const lowestPrice = perArgument((productId?: string) => derive([byId(productId), isHappyHour], getLowestPrice));

export const filledModifiersWithModifiers = perArgument((productId?: string) =>
  derive([byId(productId), products, productGroups], fillModifiersWithModifiers),
);

export const filledChildProducts = perArgument((productId?: string) =>
  derive([byId(productId), products, productGroups], collectFilledChildProducts),
);

export const filledChildProductsWithGroups = perArgument((productId?: string) =>
  derive([byId(productId), products, productGroups, itemGroups], collectFilledChildGroups),
);
