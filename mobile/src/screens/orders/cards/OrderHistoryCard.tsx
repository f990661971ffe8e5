import { type OrderRecord, trackingUrlOf } from '@corvane/core';
import { Divider, Icon, ParagraphHint, ParagraphSmall, ParagraphSmallStrong, PrimaryButton } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { CheckInOrderButton } from '../../../components/orders/CheckInOrderButton';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_ASAP_TEXT_AND_TIME } from '../../../config/features/hours';
import { useCancelOrder } from '../../../hooks/orders/useCancelOrder';
import { useCheckInOrder } from '../../../hooks/orders/useCheckInOrder';
import { useStartCheckIn } from '../../../hooks/orders/useStartCheckIn';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { openLink } from '../../../utils/navigation/openLink';
import { openOrderDetails } from '../../../utils/orders/openOrder';
import { isAsapOrder, isDeliveryOrder, orderIdOf } from '../../../utils/orders/orderFacts';
import { CancelOrderButton } from '../shared/CancelOrderButton';
import { DeliveryAddressCard } from '../shared/DeliveryAddressCard';
import { DropOffInstructions } from '../shared/DropOffInstructions';
import { OrderPickupOption, PickupOptionLabel } from '../shared/OrderPickupOption';
import { OrderTypeHeading } from '../shared/OrderTypeHeading';
import { StoreLocation } from '../shared/StoreLocation';
import { useOrderPickupTime } from '../shared/useOrderPickupTime';
import {
  CardLinks,
  FulfillmentLine,
  OrderCardItems,
  OrderCardSummary,
  OrderListCardFrame,
  StatusRow,
} from './cardParts';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
const HelpText = byBrand({ [Nobix]: ParagraphHint }, ParagraphSmall);

type Props = { order: OrderRecord };

function useTimeText(order: OrderRecord): string {
  const time = useOrderPickupTime(order);
  if (!isAsapOrder(order)) return time;
  return isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME) ? `${t('common.ASAP')} ${time}`.trim() : t('common.ASAP');
}

/** Despite the name, the card of an order in progress. Past orders have `OrderCard` or `CancelledOrderCard`. */
export function OrderHistoryCard({ order }: Props) {
  const [showMore, setShowMore] = useState(false);
  const time = useTimeText(order);
  const isDelivery = isDeliveryOrder(order);
  const open = () => openOrderDetails({ orderId: orderIdOf(order), isOrderHistory: true });

  return (
    <OrderListCardFrame order={order} onPress={open}>
      <StatusRow order={order} badgeStyle={styles.badge} />
      {isBrandIn(ZAQ) ? <OrderTypeHeading order={order} /> : null}
      {isBrandIn(Nobix) && isDelivery ? <DeliveryAddressCard order={order} /> : null}
      <StoreLocation order={order} isDelivery={isDelivery} />
      {isBrandIn(Nobix) ? <HandOver order={order} time={time} /> : null}
      {isBrandIn(ZAQ) ? <FulfillmentLine order={order} time={time} /> : null}
      {isBrandIn(Mervos) ? <OrderPickupOption order={order} time={time} /> : null}
      {showMore ? null : <OrderCardSummary order={order} />}
      <CardLinks order={order} showMore={showMore} onToggle={() => setShowMore(!showMore)} onOpen={open} />
      {showMore ? (
        <>
          <Divider color="grey.4" />
          <OrderCardItems order={order} />
          <OrderCardSummary order={order} showsTotalLabel totalTestID="orderTotal" />
        </>
      ) : null}
      {isDelivery ? null : (
        <HelpText textAlign="center" testID="orderNotification">
          {t('orders.orderHelp')}
        </HelpText>
      )}
      {isBrandIn(Nobix) ? <Actions order={order} /> : null}
    </OrderListCardFrame>
  );
}

function HandOver({ order, time }: Props & { time: string }) {
  const { stallNumber } = useCheckInOrder(orderIdOf(order));
  const isDelivery = isDeliveryOrder(order);
  const label = isDelivery ? t('orders.delivery') : t('orders.pickup');

  return (
    <>
      <View testID={`PickupType - ${label}`} style={styles.row}>
        <Icon name="pickup" size={16} color="common.black" />
        <ParagraphSmall testID="pickingUpLabel">{`${label}${time ? ':' : ''}`}</ParagraphSmall>
        <ParagraphSmallStrong testID="pickUpTimeValue">{time}</ParagraphSmallStrong>
        {stallNumber ? (
          <ParagraphSmallStrong color="primary.main" testID="stallNumberValue" style={styles.stall}>
            {t('orders.orderDetails.stallNumber', { stallNumber })}
          </ParagraphSmallStrong>
        ) : null}
      </View>
      {isDelivery ? <DropOffInstructions order={order} /> : <PickupOptionLabel order={order} />}
    </>
  );
}

function Actions({ order }: Props) {
  const orderId = orderIdOf(order);
  const { shouldShowCheckIn } = useCheckInOrder(orderId);
  const { shouldShowCancelOrderCTA, handleCancelOrder } = useCancelOrder(orderId);
  const startCheckIn = useStartCheckIn(orderId);
  const trackingPage = isDeliveryOrder(order) ? trackingUrlOf(order) : undefined;

  return (
    <>
      {trackingPage ? (
        <PrimaryButton
          text={t('orders.trackUrOrder')}
          testID="Track Your Order"
          onPress={() => void openLink(trackingPage)}
        />
      ) : null}
      {shouldShowCheckIn ? <CheckInOrderButton testID="Check In Order" onCheckInOrderPress={startCheckIn} /> : null}
      {shouldShowCancelOrderCTA ? (
        <CancelOrderButton testID="CancelOrderButton" onCancelOrderPress={handleCancelOrder} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  badge: byBrand<TextStyle>({ [ZAQ]: { backgroundColor: palette.secondary.redDark, color: colors.white } }, {}),
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  stall: { marginLeft: 'auto' },
});
