import { formatOrderHistoryDefault, type OrderHistory, type OrderHistoryResponse } from '@corvane/core';
import { ORDER_ITEMS_PAGE_SIZE } from '../config/constants/orders';

const pagesFor = (count: number) => Math.ceil(count / ORDER_ITEMS_PAGE_SIZE);

/** `page` is the last loaded page, counted from 0. */
export function formatOrderHistory(response: OrderHistoryResponse): OrderHistory {
  if (Array.isArray(response)) return formatOrderHistoryDefault(response);
  const { orders, totalElements = 0 } = response;
  return {
    orders: orders ?? [],
    totalElements,
    totalPages: pagesFor(totalElements),
    // `getOrders` loads several pages at once, and `loadMoreOrders` continues after the last one.
    page: orders ? pagesFor(orders.length) - 1 : 0,
  };
}
