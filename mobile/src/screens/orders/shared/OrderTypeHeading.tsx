import type { OrderRecord } from '@corvane/core';
import { Subheader2 } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { isDeliveryOrder } from '../../../utils/orders/orderFacts';

/** Only `ZAQ` shows this heading. */
export function OrderTypeHeading({ order }: { order: OrderRecord }) {
  return (
    <Subheader2 color="secondary.brown" transform="uppercase">
      {isDeliveryOrder(order) ? t('storesList.deliveryOrder') : t('storesList.pickupOrder')}
    </Subheader2>
  );
}
