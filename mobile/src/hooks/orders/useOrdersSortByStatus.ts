import type { FeatureList } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { isCurrentOrder, type OrderWithStatus } from '../../utils/orders/currentOrders';

/**
 * For the listed brands, moves the orders in progress to the front. For all other brands, returns the orders unchanged.
 */
export function useOrdersSortByStatus<Order extends OrderWithStatus>(brands: FeatureList, orders: Order[]): Order[] {
  const isGrouped = useBrandFlag(brands);
  return isGrouped ? [...orders.filter(isCurrentOrder), ...orders.filter((order) => !isCurrentOrder(order))] : orders;
}
