import type { FeatureList } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { isCurrentOrder, type OrderWithStatus } from '../../utils/orders/currentOrders';

/** Moves the orders in progress to the front, but only for these `brands`. */
export function useOrdersSortByStatus<Order extends OrderWithStatus>(brands: FeatureList, orders: Order[]): Order[] {
  const isGrouped = useBrandFlag(brands);
  return isGrouped ? [...orders.filter(isCurrentOrder), ...orders.filter((order) => !isCurrentOrder(order))] : orders;
}
