import { ParagraphHint, SecondaryLink, SecondarySmallButton } from '@corvane/ui-kit';
import { OrderStatus } from '../../../components/orders/OrderStatus';
import { useItemNames } from '../../../components/orders/useItemNames';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_VIEW_DETAILS } from '../../../config/features/orders';
import { useReorder } from '../../../hooks/orders/useReorder';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isBagItemUnavailable } from '../../../utils/bag/lineAvailability';
import { openCompletedOrder } from '../../../utils/orders/openOrder';
import { displayedStatusOf, itemsQuantityOf, orderIdOf, timeZoneOf } from '../../../utils/orders/orderFacts';
import {
  ActionRow,
  HomeOrderCardFrame,
  type HomeOrderCardProps,
  HomeOrderDetails,
  HomeOrderStatusRow,
  ItemsRow,
  useIsReorderEmphasized,
} from './orderCardParts';

const isNobix = isBrandIn(BRAND_IDS.Nobix);

const UnavailableNote = ({ testID }: { testID: string }) => (
  <ParagraphHint testID={testID} color="error.main" numberOfLines={1}>
    {t('orders.someItemsUnavailable')}
  </ParagraphHint>
);

/** Despite the name, home's card for a whole fulfilled order. */
export function OrderItem({ order }: HomeOrderCardProps) {
  const items = order.items ?? [];
  const orderId = orderIdOf(order);
  const names = useItemNames(order);
  const reorder = useReorder('homeCompletedCard');
  const isEmphasized = useIsReorderEmphasized();
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const isComplete = useAppSelector(
    (state) => !items.some((item) => isBagItemUnavailable(item, select.menu.products(state))),
  );
  // Until the menu has loaded, all items seem unavailable.
  const lacksItems = useAppSelector(select.menu.hasProducts) && !isComplete;

  const cardTestID = `orderContainer - ${names} - ${orderId}`;
  const descriptions = items.map(({ quantity, description }) => `${quantity}x ${description}`).join(', ');

  const open = () => openCompletedOrder({ orderId, isFromForYou: true });

  const ReorderControl = isEmphasized ? SecondarySmallButton : SecondaryLink;
  const reorderControl = isComplete ? (
    <ReorderControl
      testID={`recentOrdersButton - ${names}`}
      text={t('common.reorder')}
      hitSlop={8}
      isDisabled={order.isMBDP}
      onPress={() => reorder(order)}
    />
  ) : null;
  const detailsLink = isBrandIn(BRANDS_WITH_VIEW_DETAILS) ? (
    <SecondaryLink testID={cardTestID} text={t('common.viewDetails')} hitSlop={8} onPress={open} />
  ) : null;

  return (
    <HomeOrderCardFrame order={order} testID={cardTestID} onPress={open}>
      <HomeOrderStatusRow
        order={order}
        badge={
          <OrderStatus
            status={displayedStatusOf(order)}
            createdAt={order.created || order.pickupTime}
            timezone={timeZoneOf(order)}
          />
        }
      >
        <HomeOrderDetails
          fulfillmentText={order.fulfillment?.fulfillmentType}
          itemsQuantity={itemsQuantityOf(order)}
          quantityTestID={`Quantity - ${names}`}
        />
      </HomeOrderStatusRow>
      <ItemsRow
        order={order}
        names={names}
        text={items.every((item) => item.description) ? descriptions : names}
        onPress={open}
      >
        {lacksItems && !isNobix ? <UnavailableNote testID="some items unavailable" /> : null}
      </ItemsRow>
      <ActionRow isSpread={isEmphasized}>
        {isEmphasized ? detailsLink : null}
        {isNobix && hasStore && lacksItems ? <UnavailableNote testID={t('orders.someItemsUnavailable')} /> : null}
        {reorderControl}
        {!isEmphasized && detailsLink}
      </ActionRow>
    </HomeOrderCardFrame>
  );
}
