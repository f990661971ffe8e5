import type { RouteParams } from '../../config/navigation/routeParams';
import { openTab } from '../navigation/openTab';

/** Opens the page of an order in the orders tab. */
export const openOrderDetails = (params: RouteParams['ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'ORDER_DETAILS', params }] });

export const openCompletedOrder = (params: RouteParams['COMPLETED_ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'COMPLETED_ORDER_DETAILS', params }] });
