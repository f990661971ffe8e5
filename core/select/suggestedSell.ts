import type { RootState } from '../store/RootState';
import { derive } from './derive';
import { products } from './menu';

/**
 * The whole `suggestedSell` slice, with the back end's latest recommendation. To get only the products' ids, use
 * `recommendedItems`.
 */
export const recommendation = (state: RootState) => state.suggestedSell;
/** An id that the app sends with requests for prices and recommendations, so that the back end can connect them. */
export const correlationId = (state: RootState) => recommendation(state).correlationId;
/**
 * The ids of the recommended products. The menu may lack some of them, so use `recommendedProducts` to show
 * recommendations.
 */
export const recommendedItems = (state: RootState) => recommendation(state).recommendedItems;

/** The recommended products that are on the menu, with their ids and names. */
export const recommendedProducts = derive([recommendedItems, products], (ids, menu) =>
  (ids ?? []).flatMap((id) => menu[id] ?? []).map(({ id, displayName }) => ({ id, displayName })),
);
