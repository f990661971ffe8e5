import type { RootState } from '../store/RootState';
import { derive } from './derive';
import { products } from './menu';

export const recommendation = (state: RootState) => state.suggestedSell;
/** By this id, the back end connects the app's requests for prices and recommendations. */
export const correlationId = (state: RootState) => recommendation(state).correlationId;
/** The menu may lack some of these products. To show recommendations, use `recommendedProducts`. */
export const recommendedItems = (state: RootState) => recommendation(state).recommendedItems;

export const recommendedProducts = derive([recommendedItems, products], (ids, menu) =>
  (ids ?? []).flatMap((id) => menu[id] ?? []).map(({ id, displayName }) => ({ id, displayName })),
);
