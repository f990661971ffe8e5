import type { RootState } from '../store/RootState';
import { derive } from './derive';
import { products } from './menu';

export const recommendation = (state: RootState) => state.suggestedSell;
export const correlationId = (state: RootState) => recommendation(state).correlationId;
export const recommendedItems = (state: RootState) => recommendation(state).recommendedItems;

export const recommendedProducts = derive([recommendedItems, products], (ids, menu) =>
  (ids ?? []).flatMap((id) => menu[id] ?? []).map(({ id, displayName }) => ({ id, displayName })),
);
