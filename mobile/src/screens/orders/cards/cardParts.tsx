/*
 * Supplies the building blocks of the order cards: the frame, the status row, the item list, the
 * summary, the links and ZAQ's fulfillment line. Each takes the order and derives its own texts
 * from it, and none holds state, so the card around them decides whether it is folded and what a
 * press does. Orders with `isMBDP` are handled in several parts at once: the frame ignores
 * presses, the item list gives way to a message and the details link is disabled. Keep these three
 * in step, or such an order could be opened one way but not another.
 */
import type { OrderRecord } from '@corvane/core';
import { inDollars } from '@corvane/format';
import {
  Icon,
  LARGEST_SCALE_OF_AMOUNTS,
  LargestTextScale,
  ParagraphSmallStrong,
  SecondaryLink,
  Subheader2,
} from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { OrderCardFrame } from '../../../components/orders/OrderCardFrame';
import { OrderStatus } from '../../../components/orders/OrderStatus';
import { ReviewOrderListItems } from '../../../components/review/ReviewOrderListItems';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { SHOW_ORDER_PRODUCT_APPLIED_OFFER } from '../../../config/features/offers';
import { SHOW_ORDER_PRODUCT_IMAGE } from '../../../config/features/orders';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import {
  displayedStatusOf,
  isDeliveryOrder,
  itemsQuantityOf,
  orderIdOf,
  timeZoneOf,
} from '../../../utils/orders/orderFacts';
import { ArrowLink } from '../shared/ArrowLink';
import { OrderInfoMessage } from '../shared/OrderInfoMessage';
import { useOrderLines } from '../shared/useOrderLines';

const { ZAQ, Nobix } = BRAND_IDS;
/**
 * The card's padding, which the ZAQ status row takes back with negative margins: 20 - 20 = 0 puts
 * the badge flush with the top left edge. Both must use the same value, or the badge drifts away
 * from the corner.
 */
const INSET = 20;

type OrderProps = { order: OrderRecord };

/** If the details of the order's items are missing (`isMBDP`), a press does nothing. */
export function OrderListCardFrame({
  order,
  onPress,
  children,
}: OrderProps & { onPress: () => void; children: ReactNode }) {
  return (
    <OrderCardFrame
      order={order}
      testID={`orderContainer - current - ${orderIdOf(order)}`}
      onPress={order.isMBDP ? undefined : onPress}
      style={styles.card}
    >
      {children}
    </OrderCardFrame>
  );
}

/**
 * `badgeStyle` comes after the shared badge style and overrides it where both set a property. The
 * children sit at the far end of the row, because the row spreads its content.
 */
type StatusRowProps = OrderProps & { badgeStyle?: StyleProp<TextStyle>; children?: ReactNode };

export function StatusRow({ order, badgeStyle, children }: StatusRowProps) {
  return (
    <View testID={`dateOrderPlacement - ${orderIdOf(order)}`} style={[styles.row, styles.statusRow]}>
      <OrderStatus
        status={displayedStatusOf(order)}
        createdAt={order.created}
        timezone={timeZoneOf(order)}
        customStyle={[styles.badge, badgeStyle]}
      />
      {children}
    </View>
  );
}

/**
 * `isFolded` limits the list, while `isDisplayImage` can only add images: a brand that shows them
 * in general does so even if this is false or left out.
 */
type LinesProps = OrderProps & { isFolded?: boolean; isDisplayImage?: boolean };

export function OrderCardItems({ order, isFolded, isDisplayImage }: LinesProps) {
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render, and `isMBDP` could change between two of them.
  const lines = useOrderLines(order);
  if (order.isMBDP) return <OrderInfoMessage />;

  // The list's own expand button is turned off because the card has a toggle that also controls
  // the rest of its content.
  return (
    <View style={styles.lines}>
      <ReviewOrderListItems
        items={lines}
        offers={order.discounts}
        hasLimit={isFolded}
        isDisplayExpandButton={false}
        isDisplayImage={isDisplayImage || isBrandIn(SHOW_ORDER_PRODUCT_IMAGE)}
        showAppliedOffer={isBrandIn(SHOW_ORDER_PRODUCT_APPLIED_OFFER)}
        isDisplayPromoLabel
        removePrice
        removeTotals
      />
    </View>
  );
}

/**
 * Holds a component, not an element. The capital letter is needed for JSX to treat it as one.
 */
const SummaryText = byBrand({ [Nobix]: Subheader2 }, ParagraphSmallStrong);

type SummaryProps = OrderProps & { showsTotalLabel?: boolean; totalTestID?: string };

/** Shows, for example, "3 items $24.50" or, with `showsTotalLabel`, "Total $24.50". */
export function OrderCardSummary({ order, showsTotalLabel, totalTestID = 'OrderTotal' }: SummaryProps) {
  const count = itemsQuantityOf(order);
  // Decides the left text. With 3 items and no `showsTotalLabel` it is the count; with
  // `showsTotalLabel`, or with a count of 0, it is the label for the total.
  const showsCount = count > 0 && !showsTotalLabel;
  // Avoids a total label with no amount beside it. A count without a total is still worth showing,
  // so 3 items and no total gives just "3 items". The check is for `undefined`, so a total of 0 is
  // displayed as an amount.
  if (!showsCount && order.total === undefined) return null;

  return (
    <View style={styles.row}>
      <LargestTextScale value={LARGEST_SCALE_OF_AMOUNTS}>
        <SummaryText testID={`Quantity - ${count}`}>
          {showsCount ? t('orders.items.withCount', { count }) : t('orders.total')}
        </SummaryText>
        {order.total === undefined ? null : (
          <SummaryText testID={`${totalTestID} - ${order.total}`}>{inDollars(order.total)}</SummaryText>
        )}
      </LargestTextScale>
    </View>
  );
}

/**
 * The caller owns `showMore`; this row only reflects it and reports presses.
 */
type LinksProps = OrderProps & { showMore: boolean; onToggle: () => void; onOpen: () => void };

/**
 * The toggle keeps working with `isMBDP`, since the store and the other expanded content don't
 * need the item details.
 */
export function CardLinks({ order, showMore, onToggle, onOpen }: LinksProps) {
  return (
    <View style={[styles.row, styles.links]}>
      <ArrowLink
        pointsUp={showMore}
        aria-expanded={showMore}
        text={showMore ? t('orders.showLess') : t('orders.showMore')}
        onPress={onToggle}
      />
      <SecondaryLink text={t('orders.viewAllDetails')} hitSlop={12} isDisabled={order.isMBDP} onPress={onOpen} />
    </View>
  );
}

/** Shows, for example, "PICKUP : 6:05 PM". Only ZAQ's cards have this line. */
export function FulfillmentLine({ order, time }: OrderProps & { time: string }) {
  // Undefined if the order has no fulfillment, which the join below allows for.
  const type = order.fulfillment?.fulfillmentType;

  // The filter drops an empty part together with its separator: a type of "PICKUP" and an empty
  // time give "PICKUP", with no trailing colon.
  return (
    <View style={styles.line}>
      <Icon name={isDeliveryOrder(order) ? 'car' : 'bag'} size={16} color="common.black" />
      <ParagraphSmallStrong testID={`PickupType - ${type}`}>
        {[type, time].filter(Boolean).join(' : ')}
      </ParagraphSmallStrong>
    </View>
  );
}

/**
 * The brand styles are spread last, so they win over the shared card style. Only brands other than
 * ZAQ and Nobix get the shadow. ZAQ's `overflow: 'hidden'` clips the badge in the corner to the
 * card's rounded edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: INSET,
    borderWidth: 1,
    backgroundColor: colors.white,
    ...byBrand<ViewStyle>(
      {
        [ZAQ]: { borderColor: palette.grey[3], borderRadius: 6, overflow: 'hidden' },
        [Nobix]: { borderColor: palette.grey[3] },
      },
      { borderColor: palette.grey[4], ...shadows.cardShadow },
    ),
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  links: { flexWrap: 'wrap' },
  // At ZAQ, the status badge is in the corner of the card.
  statusRow: byBrand<ViewStyle>({ [ZAQ]: { marginTop: -INSET, marginLeft: -INSET, alignItems: 'flex-end' } }, {}),
  badge: byBrand<TextStyle>(
    { [ZAQ]: { fontSize: 16, lineHeight: 20, paddingHorizontal: INSET, borderBottomRightRadius: 6 } },
    {},
  ),
  // Cancel the margin below the last dish, because the card already adds space there.
  lines: { marginBottom: -16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 7 },
});
