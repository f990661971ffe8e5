import { NoticeStrip } from '../../../components/notices/NoticeStrip';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { createOrderProductsQuantityNameString } from '../../../utils/orders/orderSummary';

/** Keeps the customer from ordering again while the app checks whether the last order was placed. */
export function PendingOrderNotice() {
  const dishes = useAppSelector((state) => {
    const { pending } = select.order.orders(state);
    return pending && createOrderProductsQuantityNameString(select.menu.products(state), pending.tally.items);
  });
  if (dishes === undefined) return null;

  return <NoticeStrip text={t('orders.stillChecking', { dishes })} />;
}
