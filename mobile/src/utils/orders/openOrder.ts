import type { AppParamList } from '../../config/navigation/routeParams';
import { openTab } from '../navigation/openTab';

export const openOrderDetails = (params: AppParamList['ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'ORDER_DETAILS', params }] });

export const openCompletedOrder = (params: AppParamList['COMPLETED_ORDER_DETAILS']) =>
  openTab({ tab: 'ORDERS_STACK', pages: [{ name: 'COMPLETED_ORDER_DETAILS', params }] });
