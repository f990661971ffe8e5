/*
 * Renders the details page of one order, found by the id in the route parameters. The outer
 * component resolves the order and renders nothing while there is none, so the sections of the
 * inner one can rely on an order. The inner component hands that same order down to its sections
 * and connects the pull gesture to the refetch hook. Calls that are still running appear as one
 * loader beside the screen, not inside its scrolling content.
 */
import type { OrderRecord } from '@corvane/core';
import { Icon, Loader, ParagraphHint, ParagraphSmall, ParagraphSmallStrong, PullToRefresh } from '@corvane/ui-kit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { DOWNLOAD_RECEIPT_ENABLED } from '../../../config/features/orders';
import type { RouteParams, ScreenProps } from '../../../config/navigation/routeParams';
import { useIsCancellingOrder, useOrderHistoryCall } from '../../../hooks/orders/orderCalls';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { underlined } from '../../../theme/textStyle';
import { isDeliveryOrder, stageOf } from '../../../utils/orders/orderFacts';
import { DownloadReceiptSection } from '../shared/DownloadReceiptSection';
import { openOrderStoreDetails } from '../shared/openOrderStoreDetails';
import { useOrderPickupTime } from '../shared/useOrderPickupTime';
import { useShownOrder } from '../shared/useShownOrder';
import { JoinBanner } from './JoinBanner';
import { LocationCards } from './LocationCards';
import { MainSection } from './MainSection';
import { OrderDetailsFooter } from './OrderDetailsFooter';
import { TopSection } from './TopSection';
import { useOrderRefresh, useReportOrderShown } from './useOrderRefresh';

/** Also shown right after ordering. The orders tab opens fulfilled orders in `CompletedOrderDetails` instead. */
export function OrderDetailsScreen({ route: { params } }: ScreenProps<'ORDER_DETAILS'>) {
  const order = useShownOrder(params.orderId);
  // For another order, the effects must run again, and the page must start at the top.
  return order ? <OrderDetails key={params.orderId} order={order} params={params} /> : null;
}

function OrderDetails({ order, params }: { order: OrderRecord; params: RouteParams['ORDER_DETAILS'] }) {
  // Marks the part of the page that `DownloadReceiptSection` receives: the `View` with the title,
  // the cards, the hand-over time and the main section. Anything placed outside that `View`, such
  // as the join banner or the mail note, is not part of it. `collapsable={false}` keeps React
  // Native from flattening the wrapper away, which would leave this ref without a native view.
  const receipt = useRef<View>(null);
  // Needed for more than the pull gesture: the hook also loads the order on focus and sets up the
  // timer for orders that wait for check-in.
  const pull = useOrderRefresh(order);
  useReportOrderShown();

  const refreshControl = <PullToRefresh {...pull} />;

  return (
    <>
      <Screen
        scroll={{ refreshControl, showsVerticalScrollIndicator: false, contentContainerStyle: styles.page }}
        footer={<OrderDetailsFooter order={order} />}
      >
        <View ref={receipt} collapsable={false} style={styles.receipt}>
          <TopSection order={order} isOrderHistory={params.isOrderHistory} />
          <LocationCards order={order} />
          {stageOf(order) === 'cancelled' ? <HandOverTime order={order} /> : null}
          <MainSection order={order} />
        </View>
        {isBrandIn(DOWNLOAD_RECEIPT_ENABLED) && !isDeliveryOrder(order) ? (
          <DownloadReceiptSection viewShotRef={receipt} />
        ) : null}
        {params.isOrderHistory ? null : <JoinBanner order={order} />}
        <MailNote order={order} />
      </Screen>
      <PendingCallsLoader />
    </>
  );
}

/** The time at which a cancelled order would have been handed over. */
function HandOverTime({ order }: { order: OrderRecord }) {
  // For a cancelled order, `TopSection` shows the number and the time of ordering but not the
  // planned time, so it is added here. Without a time the whole row goes, so that no label stands
  // alone.
  const time = useOrderPickupTime(order);
  if (!time) return null;

  // The test id is the same for pickups and deliveries. Only the label follows the type of the
  // order.
  return (
    <View testID="PickupType - Delivery" style={styles.handOver}>
      <Icon name="car" size={16} color="common.black" style={styles.car} />
      <ParagraphSmall testID="pickingUpLabel">
        {isDeliveryOrder(order) ? t('checkout.deliveryTime') : t('checkout.pickupTime')}
      </ParagraphSmall>
      <ParagraphSmallStrong testID="pickUpTimeValue">{`: ${time}`}</ParagraphSmallStrong>
    </View>
  );
}

function MailNote({ order }: { order: OrderRecord }) {
  return (
    <ParagraphHint testID="mailConfirmation-text" style={styles.mailNote}>
      {t('orders.orderDetails.mailConfirmation')}
      <ParagraphHint
        role="link"
        testID="selectedLocation-text"
        onPress={() => openOrderStoreDetails(order.storeData)}
        style={underlined}
      >
        {t('orders.orderDetails.selectedLocation')}
      </ParagraphHint>
    </ParagraphHint>
  );
}

function PendingCallsLoader() {
  const history = useOrderHistoryCall();
  const isCancelling = useIsCancellingOrder();
  return <Loader isActive={isCancelling || history.isLoading} />;
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  receipt: { backgroundColor: colors.white, paddingBottom: 24 },
  handOver: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  car: { marginRight: 8 },
  mailNote: { marginTop: 24, paddingHorizontal: 20 },
});
