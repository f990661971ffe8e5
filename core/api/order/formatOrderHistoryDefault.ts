import type { OrderHistory, OrderHistoryResponse } from '../../domain/records/order';

/** Returns all orders as a single page. The default for `formatOrderHistory` in `CoreConfig`. */
export function formatOrderHistoryDefault(response: OrderHistoryResponse): OrderHistory {
  const orders = Array.isArray(response) ? response : (response.orders ?? []);
  return { orders, totalElements: orders.length, totalPages: 1, page: 0 };
}
