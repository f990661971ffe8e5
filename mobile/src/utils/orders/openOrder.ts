import type { AppParamList } from '../../config/navigation/routeParams';
import { openTab } from '../openTab';

// `initial: false` puts the orders list beneath the details when the tab has not been opened yet.
const ON_THE_LIST = { initial: false, pop: true };

const openOrdersTab = (params: AppParamList['ORDERS_STACK']) => openTab({ screen: 'ORDERS_STACK', params });

export const openOrderDetails = (params: AppParamList['ORDER_DETAILS']) =>
  openOrdersTab({ screen: 'ORDER_DETAILS', params, ...ON_THE_LIST });

export const openCompletedOrder = (params: AppParamList['COMPLETED_ORDER_DETAILS']) =>
  openOrdersTab({ screen: 'COMPLETED_ORDER_DETAILS', params, ...ON_THE_LIST });
