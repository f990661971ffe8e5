import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

export function useOrderStoreTimezone(orderId?: string): string | undefined {
  return useAppSelector((state) => select.order.byId(orderId)(state)?.storeData?.storeTimezone);
}
