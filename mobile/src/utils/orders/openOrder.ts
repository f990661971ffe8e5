import type { RouteParams } from '../../config/navigation/routeParams';
import { openTab } from '../navigation/openTab';

/** Opens the page of an order that is in progress or cancelled. */
export const openOrderDetails = (params: RouteParams['ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'ORDER_DETAILS', params }] });

/** Opens the page of a fulfilled order in the orders tab. ZAQ's orders tab also uses this page for cancelled orders. */
export const openCompletedOrder = (params: RouteParams['COMPLETED_ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'COMPLETED_ORDER_DETAILS', params }] });
