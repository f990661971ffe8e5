import type { BrandList } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { isCurrentOrder, type OrderWithStatus } from '../../utils/orders/currentOrders';

/** For these `brands`, puts the orders in progress first. For other brands, returns `orders` unchanged. */
export function useOrdersSortByStatus<Order extends OrderWithStatus>(brands: BrandList, orders: Order[]): Order[] {
  const isGrouped = useBrandFlag(brands);
  return isGrouped ? [...orders.filter(isCurrentOrder), ...orders.filter((order) => !isCurrentOrder(order))] : orders;
}
