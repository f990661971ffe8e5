/*
 * Builds the cards for fulfilled and cancelled orders in the order history. The two exported cards
 * turn the order's reorder availability and the brand's settings into texts, callbacks and a
 * `place` element, and hand these to one shared layout. That layout holds the only state, which is
 * whether the card is expanded. Reordering runs through one callback for both the link and the
 * button, and opening the details runs through another for both the card itself and its details
 * link. The `place` element is created on each render, but it is mounted, and its hooks run, only
 * while the card is expanded.
 */
import { handOverTimeOf, type OrderRecord } from '@corvane/core';
import { Divider, ParagraphSmall, PrimaryButton, SecondaryLink, Subheader2, Subheader2Stylized } from '@corvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { logShowMoreFromOrderHistory, logViewOrderDetailsFromOrderHistory } from '../../../analytics/events/orders';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { DATE_FORMAT_WITHOUT_DOT_IN_MONTH } from '../../../config/constants/dateFormats';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { timeFormat } from '../../../config/constants/time';
import {
  BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED,
  BRANDS_WITH_PICKUP_OPTIONS_PAST_ORDER,
  BRANDS_WITH_TOUCHABLE_ORDER_CARD,
  IS_ORDER_TOTAL_VISIBLE_ON_SHOW_MORE,
} from '../../../config/features/orders';
import { useReorder } from '../../../hooks/orders/useReorder';
import { t } from '../../../locales/t';
import { capitalized } from '../../../theme/textStyle';
import { openCompletedOrder, openOrderDetails } from '../../../utils/orders/openOrder';
import { isAsapOrder, isDeliveryOrder, orderIdOf, stageOf, timeZoneOf } from '../../../utils/orders/orderFacts';
import { dateAndTimeText } from '../../../utils/orders/orderTexts';
import { DeliveryAddressCard } from '../shared/DeliveryAddressCard';
import { DropOffInstructions } from '../shared/DropOffInstructions';
import { OrderPickupOption } from '../shared/OrderPickupOption';
import { OrderTypeHeading } from '../shared/OrderTypeHeading';
import { SoldOutHint } from '../shared/SoldOutHint';
import { StoreLocation } from '../shared/StoreLocation';
import { useOrderPickupTime } from '../shared/useOrderPickupTime';
import { useReorderAvailability } from '../shared/useReorderAvailability';
import {
  CardLinks,
  FulfillmentLine,
  OrderCardItems,
  OrderCardSummary,
  OrderListCardFrame,
  StatusRow,
} from './cardParts';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
/**
 * Worked out once when the module loads, so the places and cards below can branch on it without
 * calling a hook.
 */
const isZaq = isBrandIn(ZAQ);

type Props = { order: OrderRecord };

/** The card of a fulfilled order. Orders in progress have an `OrderHistoryCard`. */
export function OrderCard({ order }: Props) {
  const reorder = useReorder('completedCard');
  const { hasStore, takesOrders, isSoldOut, isDisabled, reorderLabel } = useReorderAvailability(order);
  // Without a store that takes orders, the button asks for a location instead, although a press
  // still runs the same `reorder` callback.
  const text = takesOrders ? reorderLabel : t('menu.productDetails.selectLocation');
  // Tells apart a chosen store that can't take the order from no chosen store at all. It reaches
  // the screen only for Mervos and ZAQ, and only while `takesOrders` is false.
  const storeHint = hasStore ? t('orders.selectDifferentLocationText') : t('orders.selectLocationText');
  // ZAQ gets the link even when no store takes orders, and it then reads like the button and asks
  // for a location. Other brands need both a store that takes orders and a place in the brand
  // list. The layout can still hide the link when the card is disabled or sold out.
  const hasLink = isZaq || (takesOrders && isBrandIn(BRANDS_WITH_TOUCHABLE_ORDER_CARD));

  function open() {
    openCompletedOrder({ orderId: orderIdOf(order) });
    logViewOrderDetailsFromOrderHistory(orderIdOf(order));
  }

  // The button's test id contains the translated text, so it changes with the language and with
  // `takesOrders`.
  return (
    <PastOrderCard
      order={order}
      onOpen={open}
      onReorder={() => reorder(order)}
      link={hasLink ? text : undefined}
      button={{ text, testID: `Button - ${text}` }}
      isSoldOut={isSoldOut}
      isDisabled={isDisabled}
      hint={!takesOrders && isBrandIn([Mervos, ZAQ]) ? storeHint : undefined}
      place={<FulfilledPlace order={order} />}
    />
  );
}

/**
 * Differs from the fulfilled card in the details screen it opens, in its fixed test ids and in a
 * hint that doesn't depend on whether a store is chosen.
 */
export function CancelledOrderCard({ order }: Props) {
  const reorder = useReorder('cancelledCard');
  const { takesOrders, isSoldOut, isDisabled, reorderLabel } = useReorderAvailability(order);
  // At ZAQ this is true even without a store that takes orders, so the texts about selecting a
  // location never appear there on a cancelled card.
  const canReorder = isZaq || takesOrders;

  function open() {
    const orderId = orderIdOf(order);
    // The brands in this list show a cancelled order on the screen for completed orders. The
    // others use the general details screen, which is told that the order comes from the history.
    if (isBrandIn(BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED)) openCompletedOrder({ orderId });
    else openOrderDetails({ orderId, isOrderHistory: true });
  }

  return (
    <PastOrderCard
      order={order}
      onOpen={open}
      onReorder={() => reorder(order)}
      link={canReorder ? reorderLabel : undefined}
      button={{
        text: canReorder ? t('common.reorder') : t('menu.productDetails.selectLocation'),
        testID: canReorder ? 'Button - Reorder' : 'Button - Select Location',
      }}
      isSoldOut={isSoldOut}
      isDisabled={isDisabled}
      hint={canReorder ? undefined : t('menu.productDetails.selectLocationToReorder')}
      place={<CancelledPlace order={order} />}
    />
  );
}

/**
 * What the two exported cards decide for themselves. Everything else is derived from the order in
 * `PastOrderCard`, so a difference between the cards belongs either here or in its `isCancelled`
 * branches.
 */
type PastOrderProps = Props & {
  onOpen: () => void;
  onReorder: () => void;
  /** The text of a link beside the order's status, which calls `onReorder` like the button. */
  link?: string;
  /**
   * Replaced as a whole, text and test id together, while `isSoldOut` is true.
   */
  button: { text: string; testID: string };
  /** True if the chosen store has none of the order's dishes. The button then opens the list of stores. */
  isSoldOut: boolean;
  /**
   * Disables the button and also removes the link, so there is no second way to start the same
   * reorder.
   */
  isDisabled: boolean;
  /**
   * Stands below the button whether the card is folded or expanded.
   */
  hint?: string;
  /** Only shown while the card is expanded. */
  place: ReactNode;
};

function PastOrderCard(props: PastOrderProps) {
  const { order, onOpen, onReorder, link, button, isSoldOut, isDisabled, hint, place } = props;
  // Takes the place of the caller's button text when the store is sold out. The press handler
  // stays `onReorder`.
  const elsewhere = t('orders.actions.selectADifferentLocation');
  // Each card keeps its own state, starts folded, and folds again if it is unmounted and mounted
  // anew.
  const [showMore, setShowMore] = useState(false);
  // Read from the order rather than passed in. It turns on the item images, picks the wording of
  // the "more items" line and keeps the summary visible when expanded.
  const isCancelled = stageOf(order) === 'cancelled';
  // Counts the order lines left out while folded. If the limit were 3, an order with 5 lines would
  // give 2, and one with 2 lines would give -1, which the `> 0` check below hides. Missing items
  // count as 0. With `isMBDP` there is no list to shorten, so the result is 0 too.
  const hiddenLines = showMore || order.isMBDP ? 0 : (order.items?.length ?? 0) - ORDER_ITEMS_TO_SHOW;
  // A folded card has a summary for every brand. Expanded, a fulfilled order keeps it only for the
  // listed brands, and `showsTotalLabel` then swaps the item count for the word for the total.
  const hasSummary = !showMore || isCancelled || isBrandIn(IS_ORDER_TOTAL_VISIBLE_ON_SHOW_MORE);

  function toggle() {
    setShowMore(!showMore);
    logShowMoreFromOrderHistory();
  }

  return (
    <OrderListCardFrame order={order} onPress={onOpen}>
      <StatusRow order={order} badgeStyle={styles.badge}>
        {link && !isDisabled && !isSoldOut ? (
          <SecondaryLink text={link} testID={`Link - ${link}`} hitSlop={12} onPress={onReorder} />
        ) : null}
      </StatusRow>
      <OrderCardItems order={order} isFolded={!showMore} isDisplayImage={isCancelled} />
      {hiddenLines > 0 ? (
        <ParagraphSmall textAlign="center" color={isBrandIn(Nobix) ? 'grey.6' : undefined} testID="xMoreItems">
          {isCancelled
            ? t('orders.nMoreItems', { numberOfMoreItems: hiddenLines })
            : `(${hiddenLines} ${t('orders.moreItems')})`}
        </ParagraphSmall>
      ) : null}
      {hasSummary ? <OrderCardSummary order={order} showsTotalLabel={showMore} /> : null}
      {showMore ? <Divider /> : null}
      {showMore ? place : null}
      <CardLinks order={order} showMore={showMore} onToggle={toggle} onOpen={onOpen} />
      {showMore ? <Divider /> : null}
      <PrimaryButton
        {...(isSoldOut ? { text: elsewhere, testID: `Button - ${elsewhere}` } : button)}
        isDisabled={isDisabled}
        onPress={onReorder}
      />
      <SoldOutHint order={order} />
      {hint ? <ParagraphSmall textAlign="center">{hint}</ParagraphSmall> : null}
    </OrderListCardFrame>
  );
}

/**
 * A component of its own because it calls a hook: the places below return it before doing any work
 * of their own, so the pickup time is only requested for ZAQ.
 */
function ZaqPlace({ order }: Props) {
  const time = useOrderPickupTime(order);

  return (
    <>
      <OrderTypeHeading order={order} />
      <StoreLocation order={order} />
      <FulfillmentLine order={order} time={time} />
    </>
  );
}

const LocationTitle = ({ text }: { text: string }) => (
  <Subheader2Stylized size={16} color="primary.main" testID="pickUpLocationTitle">
    {text}
  </Subheader2Stylized>
);

/**
 * The title names a selected location for deliveries and a pickup location otherwise, but the
 * store is shown in both cases.
 */
function FulfilledPlace({ order }: Props) {
  if (isZaq) return <ZaqPlace order={order} />;
  const title = isDeliveryOrder(order) ? t('farAwayDrawer.selectedLocation') : t('checkout.pickupLocation');
  // Formatted in the order's time zone, not simply the phone's. Only brands with pickup options
  // display the result.
  const time = dateAndTimeText(handOverTimeOf(order), {
    date: DATE_FORMAT_WITHOUT_DOT_IN_MONTH,
    time: timeFormat,
    zone: timeZoneOf(order),
    isAsap: isAsapOrder(order),
  });

  return (
    <>
      {isBrandIn(Nobix) ? <LocationTitle text={title} /> : <Subheader2 color="primary.light">{title}</Subheader2>}
      <StoreLocation order={order} />
      {isBrandIn(BRANDS_WITH_PICKUP_OPTIONS_PAST_ORDER) ? <OrderPickupOption order={order} time={time} /> : null}
    </>
  );
}

/**
 * Unlike the fulfilled place, this shows no hand-over time outside ZAQ. For deliveries it adds the
 * drop-off instructions, and at Nobix the customer's address above the store.
 */
function CancelledPlace({ order }: Props) {
  if (isZaq) return <ZaqPlace order={order} />;
  const isDelivery = isDeliveryOrder(order);

  return (
    <>
      {isDelivery && isBrandIn(Nobix) ? <DeliveryAddressCard order={order} /> : null}
      <LocationTitle text={isDelivery ? t('farAwayDrawer.selectedLocation') : t('orders.pickupLocation')} />
      <StoreLocation order={order} />
      {isDelivery ? <DropOffInstructions order={order} /> : null}
    </>
  );
}

/**
 * The second argument of `byBrand` is the fallback, so brands other than these two add nothing to
 * the badge.
 */
const styles = StyleSheet.create({
  badge: byBrand<TextStyle>({ [Mervos]: { fontSize: 14, lineHeight: 22 }, [ZAQ]: capitalized }, {}),
});
