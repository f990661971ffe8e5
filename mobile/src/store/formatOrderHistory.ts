import { formatOrderHistoryDefault, type OrderHistory, type OrderHistoryResponse } from '@corvane/core';
import { ORDER_ITEMS_PAGE_SIZE } from '../config/constants/orders';

const pagesFor = (count: number) => Math.ceil(count / ORDER_ITEMS_PAGE_SIZE);

/**
 * Returns the response's orders, with the total number of orders and pages. `page` is the last loaded page, counted
 * from 0.
 */
export function formatOrderHistory(response: OrderHistoryResponse): OrderHistory {
  if (Array.isArray(response)) return formatOrderHistoryDefault(response);
  const { orders, totalElements = 0 } = response;
  return {
    orders: orders ?? [],
    totalElements,
    totalPages: pagesFor(totalElements),
    // `loadMoreOrders` continues after this page of the history. `getOrders` loads several pages at once, so calculate
    // which page came last.
    page: orders ? pagesFor(orders.length) - 1 : 0,
  };
}
