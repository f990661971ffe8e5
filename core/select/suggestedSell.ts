import type { RootState } from '../store/RootState';
import { derive } from './derive';
import { products } from './menu';

/** The products that the back end recommends to add to the bag. */
export const recommendation = (state: RootState) => state.suggestedSell;
export const correlationId = (state: RootState) => recommendation(state).correlationId;
/** The ids of the recommended products. */
export const recommendedItems = (state: RootState) => recommendation(state).recommendedItems;

export const recommendedProducts = derive([recommendedItems, products], (ids, menu) =>
  (ids ?? []).flatMap((id) => menu[id] ?? []).map(({ id, displayName }) => ({ id, displayName })),
);
