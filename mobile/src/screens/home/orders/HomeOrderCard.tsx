import { EOrderStatuses } from '@corvane/core';
import { ParagraphSmallStrong, SecondaryButton, SecondaryLink } from '@corvane/ui-kit';
import { StyleSheet, type ViewStyle } from 'react-native';
import { OrderStatus } from '../../../components/orders/OrderStatus';
import { useItemNames } from '../../../components/orders/useItemNames';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  BRANDS_WITH_HAVE_A_QUESTION_CTA,
  BRANDS_WITH_VIEW_DETAILS,
  DEFAULT_ORDER_STATUSES,
  ORDER_STALL_NUMBER_ENABLED,
  ORDER_STATUS_DEFAULT,
  ORDER_STATUS_MAPPING_ENABLED,
} from '../../../config/features/orders';
import { FEATURE_TOGGLER, useFeatureTogglerFlag } from '../../../config/featureToggler';
import { useCancelOrder } from '../../../hooks/orders/useCancelOrder';
import { useCheckInOrder } from '../../../hooks/orders/useCheckInOrder';
import { useOpenOrderStoreInfo } from '../../../hooks/orders/useOpenOrderStoreInfo';
import { useReorder } from '../../../hooks/orders/useReorder';
import { useStartCheckIn } from '../../../hooks/orders/useStartCheckIn';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { openOrderDetails } from '../../../utils/orders/openOrder';
import {
  displayedStatusOf,
  isDeliveryOrder,
  itemsQuantityOf,
  orderIdOf,
  stageOf,
  timeZoneOf,
} from '../../../utils/orders/orderFacts';
import {
  ActionRow,
  HomeOrderCardFrame,
  type HomeOrderCardProps,
  HomeOrderDetails,
  HomeOrderStatusRow,
  ItemsRow,
  useIsReorderEmphasized,
} from './orderCardParts';

/** For orders that are in progress or cancelled. `OrderItem` shows fulfilled orders. */
export function HomeOrderCard({ order }: HomeOrderCardProps) {
  const orderId = orderIdOf(order);
  const names = useItemNames(order);
  const isPrerelease = useFeatureTogglerFlag(FEATURE_TOGGLER.PRERELEASE);

  // For an order in progress, Mervos shows "Placed 3:05 PM" (`POS_SUBMITTED`) instead of the current status.
  const showsPlacedTime = isBrandIn(ORDER_STATUS_DEFAULT) && stageOf(order) !== 'cancelled';
  const status = showsPlacedTime ? EOrderStatuses.POS_SUBMITTED : displayedStatusOf(order);

  const count = itemsQuantityOf(order);
  const cardTestID = `orderContainer - ${names} - ${orderId}`;
  const open = () => openOrderDetails({ orderId, isOrderHistory: true, isFromForYou: true });

  return (
    <HomeOrderCardFrame order={order} testID={cardTestID} onPress={open} style={styles.card}>
      <HomeOrderStatusRow
        order={order}
        badge={<OrderStatus status={status} createdAt={order.created} timezone={timeZoneOf(order)} />}
      >
        <HomeOrderDetails
          fulfillmentText={isDeliveryOrder(order) ? t('orders.delivery') : t('orders.pickup')}
          itemsQuantity={count}
          quantityTestID={`Quantity - ${count}`}
        />
      </HomeOrderStatusRow>
      <ItemsRow order={order} names={names} text={names} onPress={open} />
      {isBrandIn(DEFAULT_ORDER_STATUSES) && !isPrerelease ? (
        <ActionRow>
          {isBrandIn(BRANDS_WITH_HAVE_A_QUESTION_CTA) ? <QuestionLink order={order} names={names} /> : null}
          {isBrandIn(BRANDS_WITH_VIEW_DETAILS) ? (
            <UnderlinedButton testID={cardTestID} text={t('common.viewDetails')} onPress={open} />
          ) : null}
        </ActionRow>
      ) : null}
      {isBrandIn(ORDER_STATUS_MAPPING_ENABLED) ? <OrderActions order={order} /> : null}
    </HomeOrderCardFrame>
  );
}

function QuestionLink({ order, names }: HomeOrderCardProps & { names: string }) {
  const askQuestion = useOpenOrderStoreInfo(order);

  return (
    <UnderlinedButton
      testID={`Have a Question? - ${names}`}
      text={t('orders.actions.haveQuestion')}
      onPress={askQuestion}
    />
  );
}

function OrderActions({ order }: HomeOrderCardProps) {
  const orderId = orderIdOf(order);
  const { shouldShowCheckIn, stallNumber } = useCheckInOrder(orderId);
  const { shouldShowCancelOrderCTA, handleCancelOrder } = useCancelOrder(orderId);
  const startCheckIn = useStartCheckIn(orderId);
  const reorder = useReorder('homeCancelledCard');
  const isEmphasized = useIsReorderEmphasized();
  const ReorderControl = isEmphasized ? SecondaryButton : SecondaryLink;

  return (
    <ActionRow>
      {stallNumber && isBrandIn(ORDER_STALL_NUMBER_ENABLED) ? (
        <ParagraphSmallStrong testID="stallNumberValue" color="primary.main">
          {t('orders.orderDetails.stallNumber', { stallNumber })}
        </ParagraphSmallStrong>
      ) : null}
      {shouldShowCheckIn ? (
        <SecondaryLink testID="Check In Order" text={t('orders.actions.checkin')} hitSlop={8} onPress={startCheckIn} />
      ) : null}
      {shouldShowCancelOrderCTA ? (
        <SecondaryLink
          testID="Cancel Order"
          text={t('orders.orderDetails.cancelOrder')}
          hitSlop={8}
          onPress={handleCancelOrder}
          textStyle={styles.cancel}
        />
      ) : null}
      {stageOf(order) === 'cancelled' ? (
        <ReorderControl
          testID="Reorder"
          text={t('common.reorder')}
          hitSlop={8}
          isDisabled={order.isMBDP}
          onPress={() => reorder(order)}
          style={isEmphasized && styles.emphasized}
        />
      ) : null}
    </ActionRow>
  );
}

const styles = StyleSheet.create({
  card: byBrand<ViewStyle>(
    {
      [BRAND_IDS.Mervos]: { borderLeftWidth: 4, borderLeftColor: palette.primary.light },
      [BRAND_IDS.Nobix]: shadows.secondaryShadow,
    },
    {},
  ),
  cancel: { color: palette.primary.main },
  emphasized: { height: 36, paddingHorizontal: 20 },
});
