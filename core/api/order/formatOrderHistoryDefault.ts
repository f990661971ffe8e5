import type { OrderHistory, OrderHistoryResponse } from '../../domain/records/order';

export function formatOrderHistoryDefault(response: OrderHistoryResponse): OrderHistory {
  const orders = Array.isArray(response) ? response : (response.orders ?? []);
  return { orders, totalElements: orders.length, totalPages: 1, page: 0 };
}
