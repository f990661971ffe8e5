import type { RouteParams } from '../../config/navigation/routeParams';
import { openTab } from '../navigation/openTab';

/** For an order that is in progress or cancelled. */
export const openOrderDetails = (params: RouteParams['ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'ORDER_DETAILS', params }] });

/** For a fulfilled order. ZAQ's orders tab also uses this page for cancelled orders. */
export const openCompletedOrder = (params: RouteParams['COMPLETED_ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'COMPLETED_ORDER_DETAILS', params }] });
