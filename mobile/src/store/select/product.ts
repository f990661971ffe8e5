import { coreSelect, derive, perArgument } from '@corvane/core';
import { collectFilledChildGroups, collectFilledChildProducts } from '../../utils/product/childSlots';
import { fillModifiersWithModifiers } from '../../utils/product/modifierGroups';

const { byId } = coreSelect.product;
const { products, productGroups, itemGroups } = coreSelect.menu;

export const filledModifiersWithModifiers = perArgument((productId?: string) =>
  derive([byId(productId), products, productGroups], fillModifiersWithModifiers),
);

export const filledChildProducts = perArgument((productId?: string) =>
  derive([byId(productId), products, productGroups], collectFilledChildProducts),
);

export const filledChildProductsWithGroups = perArgument((productId?: string) =>
  derive([byId(productId), products, productGroups, itemGroups], collectFilledChildGroups),
);
