/*
 * Shows a finished order as a receipt: heading, times, place, items and, for some brands, payments
 * and a reorder button. The page looks up the order by the id in the route and hands the same
 * record to its sections, which pick their parts by brand and by delivery or pickup. The receipt
 * stands in a view of its own, whose ref goes to the download section, so what lies outside that
 * view isn't part of the receipt.
 */
import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import {
  Divider,
  HeaderOne,
  LARGEST_SCALE_OF_NAMES,
  SecondaryLink,
  Subheader2,
  UniversalSubheader6,
} from '@corvane/ui-kit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  DATE_FORMAT_WITH_DOT_IN_MONTH,
  DATE_FORMAT_WITH_FULL_MONTH_NAME_AND_DATE,
} from '../../../config/constants/dateFormats';
import { TIME_FORMAT } from '../../../config/constants/time';
import {
  BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED,
  BRANDS_WITH_DIVIDER_IN_ORDER_DETAILS,
  BRANDS_WITH_ONLY_REORDER,
  BRANDS_WITH_SELECT_LOCATION,
  DOWNLOAD_RECEIPT_ENABLED,
  ORDER_DETAILS_DIRECTIONS_ENABLED,
} from '../../../config/features/orders';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { isAsapOrder, isDeliveryOrder, orderIdOf, stageOf, timeZoneOf } from '../../../utils/orders/orderFacts';
import { dateAndTimeText } from '../../../utils/orders/orderTexts';
import { DeliveryAddressCard } from '../shared/DeliveryAddressCard';
import { DownloadReceiptSection } from '../shared/DownloadReceiptSection';
import { OrderPickupField } from '../shared/OrderPickupField';
import { OrderPickupOption } from '../shared/OrderPickupOption';
import { OrderPayments, OrderSummary } from '../shared/OrderSummary';
import { OrderTypeHeading } from '../shared/OrderTypeHeading';
import { showOrderStoreOnMap } from '../shared/openOrderStoreDetails';
import { StoreLocation } from '../shared/StoreLocation';
import { useSelectedPickUpOption } from '../shared/useSelectedPickUpOption';
import { useShownOrder } from '../shared/useShownOrder';
import { InlineReorderButton, ReorderButton } from './ReorderButton';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
/**
 * The brand checks run once, when the module loads, and the sections below share the results.
 */
const isNobix = isBrandIn(Nobix);
const isZaq = isBrandIn(ZAQ);

type Props = { order: OrderRecord };

/** At ZAQ, also shows cancelled orders. */
export function CompletedOrderDetails({ route: { params } }: ScreenProps<'COMPLETED_ORDER_DETAILS'>) {
  const order = useShownOrder(params.orderId);
  // Points to the view that holds the receipt. `collapsable={false}` on that view keeps Android
  // from optimising it away, which would leave the ref without a native view.
  const receipt = useRef<View>(null);
  // Without an order the page stays empty. The check has to follow the hooks, which must run in
  // the same order at each render.
  if (!order) return null;

  // The order's id is the key, so switching to another order mounts the page anew and doesn't keep
  // the old scroll position.
  return (
    <Screen
      key={params.orderId}
      scroll={{ showsVerticalScrollIndicator: false, contentContainerStyle: styles.page }}
      footer={isBrandIn(BRANDS_WITH_SELECT_LOCATION) ? <ReorderButton order={order} /> : null}
    >
      <View ref={receipt} collapsable={false} style={styles.receipt}>
        <Heading order={order} />
        <Times order={order} />
        {isBrandIn(BRANDS_WITH_DIVIDER_IN_ORDER_DETAILS) ? <Divider /> : null}
        <Place order={order} />
        {isBrandIn(BRANDS_WITH_ONLY_REORDER) ? <InlineReorderButton order={order} /> : null}
        <Divider />
        <OrderSummary order={order} />
        {isNobix ? <OrderPayments order={order} /> : <Divider />}
      </View>
      {isBrandIn(DOWNLOAD_RECEIPT_ENABLED) ? <DownloadReceiptSection viewShotRef={receipt} /> : null}
    </Screen>
  );
}

/**
 * At Nobix the title is a general text and the id follows below it as "#" and the number. For the
 * other brands the id is part of the title and a badge names the state.
 */
function Heading({ order }: Props) {
  // Only Mervos uses the result, but a hook can't be called conditionally, so it runs for all
  // brands.
  const hasPickupOption = !!useSelectedPickUpOption(order);
  const id = orderIdOf(order);

  return (
    <View style={styles.group}>
      <HeaderOne role="heading" testID="completedOrderTitle" style={styles.mainHeader}>
        {isNobix ? t('orders.orderDetails.completedOrder') : t('orders.orderDetails.id', { id })}
      </HeaderOne>
      {isNobix ? <Subheader2>{`#${id}`}</Subheader2> : null}
      {isBrandIn([Mervos, ZAQ]) ? <Divider /> : null}
      {isNobix ? null : <Badge order={order} />}
      {isBrandIn(Mervos) && hasPickupOption ? <OrderPickupOption order={order} /> : null}
    </View>
  );
}

/**
 * The stage matters only for brands that reuse this page for cancelled orders. There a cancelled
 * order gets the grey badge and its own text, and other stages get the black "completed" badge.
 * For the remaining brands the badge doesn't depend on the stage.
 */
function Badge({ order }: Props) {
  const takesCancelled = isBrandIn(BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED);
  const isCancelled = takesCancelled && stageOf(order) === 'cancelled';
  const completed = takesCancelled ? t('orders.completed') : t('orders.categories.completed');
  const text = isCancelled ? t('orders.canceled') : completed;

  return (
    <View style={[styles.badge, isCancelled && styles.cancelledBadge]}>
      <UniversalSubheader6
        maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
        color="common.white"
        size={isZaq ? 18 : 16}
        transform={isZaq ? 'uppercase' : 'capitalize'}
      >
        {text}
      </UniversalSubheader6>
    </View>
  );
}

function Times({ order }: Props) {
  // Shared by both rows, so that the time of the order and the time of the handover use the same
  // format and time zone and can be compared.
  const patterns = {
    date: isNobix ? DATE_FORMAT_WITH_FULL_MONTH_NAME_AND_DATE : DATE_FORMAT_WITH_DOT_IN_MONTH,
    time: TIME_FORMAT,
    zone: timeZoneOf(order),
  };

  // The second row is labelled as delivery or pickup to suit the order. Its value is marked as
  // soon-as-possible only outside ZAQ, so ZAQ passes `isAsap: false` even for such an order.
  return (
    <View style={styles.group}>
      <OrderPickupField
        label={t('orders.orderPlaced')}
        value={dateAndTimeText(order.created, patterns)}
        labelTestID="orderPlacedLabel"
        valueTestID="orderPlacedTime"
      />
      <OrderPickupField
        label={isDeliveryOrder(order) ? t('orders.delivery') : t('orders.pickup')}
        value={dateAndTimeText(handOverTimeOf(order), { ...patterns, isAsap: !isZaq && isAsapOrder(order) })}
        labelTestID="pickUpOderLabel"
        valueTestID="pickUpOderTime"
      />
    </View>
  );
}

/**
 * The restaurant is shown for pickup and delivery alike; what stands above it varies. Nobix puts
 * the customer's address first for a delivery and then labels the restaurant separately. Mervos
 * and Nobix label it as the pickup location otherwise, and ZAQ shows the order type instead.
 */
function Place({ order }: Props) {
  const isDelivery = isDeliveryOrder(order);

  return (
    <View style={styles.group}>
      {isBrandIn([Mervos, Nobix]) && !isDelivery ? (
        <Subheader2 color={LABEL_COLOR} testID="pickingUpLabel">
          {t('checkout.pickupLocation')}
        </Subheader2>
      ) : null}
      {isZaq ? <OrderTypeHeading order={order} /> : null}
      {isNobix && isDelivery ? (
        <>
          <DeliveryAddressCard order={order} />
          <Subheader2 color={LABEL_COLOR} transform="capitalize">
            {t('farAwayDrawer.selectedLocation')}
          </Subheader2>
        </>
      ) : null}
      <StoreLocation order={order} showExtendedPhoneNumberView={isNobix} />
      {isBrandIn(ORDER_DETAILS_DIRECTIONS_ENABLED) ? (
        <SecondaryLink
          text={t('orders.orderDetails.getDirections')}
          hitSlop={10}
          onPress={() => showOrderStoreOnMap(order)}
          style={styles.link}
        />
      ) : null}
    </View>
  );
}

/**
 * Defined below the components that use it, like `styles`. This works because they read it when
 * they render, after the whole module has loaded.
 */
const LABEL_COLOR = isNobix ? 'primary.main' : 'primary.light';

/**
 * The receipt has its own white background and padding, so it doesn't depend on the page behind it
 * when it is used as a picture.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  receipt: { gap: 22, padding: 20, backgroundColor: colors.white },
  group: { gap: 12 },
  mainHeader: { fontSize: byBrand({ [Nobix]: 34 }, 28) },
  badge: {
    alignSelf: 'flex-start',
    minWidth: 126,
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.black,
  },
  cancelledBadge: { backgroundColor: palette.grey[6] },
  link: { alignSelf: 'flex-start' },
});
