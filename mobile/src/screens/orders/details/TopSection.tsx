/*
 * Draws the head of the order page according to the order's stage. An order in progress gets a
 * coloured banner with a two-line headline, the order number, and either the receipt's e-mail
 * address or a note on the estimated time. Other orders get a plain heading that includes the date
 * of ordering. Dates and times are formatted in the time zone that belongs to the order. The
 * exported overlap also enters the banner's bottom padding, which leaves room for the cards drawn
 * over its edge.
 */
import { EOrderStatuses, handOverTimeOf, inZone, type OrderRecord } from '@corvane/core';
import {
  Divider,
  Image,
  LargeBlockTitle,
  ParagraphHint,
  ParagraphHintStrong,
  Subheader1,
  Subheader2Stylized,
  Text,
} from '@corvane/ui-kit';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { OrderBannerZAQ } from '../../../assets/images/pictures';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { DATE_FORMAT_WITH_FULL_MONTH_NAME } from '../../../config/constants/dateFormats';
import {
  BRAND_WITH_ESTIMATED_TIME_SUBJECT,
  BRANDS_WITH_ORDER_CONFIRMATION_NUMBER,
} from '../../../config/features/orders';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { headers } from '../../../theme/sheets/headers';
import { asWritten, capitalized, centred, font, size } from '../../../theme/textStyle';
import { isDeliveryOrder, orderIdOf, stageOf, timeZoneOf } from '../../../utils/orders/orderFacts';
import { calendarPhrase } from '../../../utils/orders/orderTexts';
import { format, ordinalOf } from '../../../utils/time/formatInZone';
import { OrderPickupField } from '../shared/OrderPickupField';

const { ZAQ, Nobix } = BRAND_IDS;

/** How far `LocationCards` overlaps the lower edge of the banner. */
export const CARD_OVERLAP = byBrand({ [ZAQ]: 70, [Nobix]: 40 }, 50);

type Props = { order: OrderRecord; isOrderHistory?: boolean };

/**
 * `||` also passes over an empty `submittedAt`. The result may still be empty, which
 * `numberAndPlacedTime` checks for.
 */
const placedAt = (order: OrderRecord) => order.submittedAt || order.created;
const placedText = (order: OrderRecord, pattern: string) => format(placedAt(order), pattern, timeZoneOf(order));

export function TopSection({ order, isOrderHistory }: Props) {
  // Only two stages are tested by name. Any other stage gets the heading for cancelled orders, so
  // a new stage needs its own branch here.
  const stage = stageOf(order);
  if (stage === 'inProgress') return <Banner order={order} isOrderHistory={isOrderHistory} />;

  return (
    <View style={styles.heading}>
      {stage === 'fulfilled' ? (
        <Text role="heading" style={headers.secondaryHeader}>
          {`${t('orders.orderDetails.titleString')}\n${placedText(order, DATE_FORMAT_WITH_FULL_MONTH_NAME)}`}
        </Text>
      ) : (
        <>
          <LargeBlockTitle role="heading" testID="canceledOrderTitle">
            {t('orders.orderDetails.canceledOrder')}
          </LargeBlockTitle>
          <Subheader1 testID="orderId">{`#${orderIdOf(order)}`}</Subheader1>
          <OrderPickupField
            label={t('orders.orderPlaced')}
            value={placedText(order, `${DATE_FORMAT_WITH_FULL_MONTH_NAME} 'at' h:mm a`)}
            labelTestID="orderPlacedLabel"
            valueTestID="orderPlacedTime"
          />
        </>
      )}
      <Divider color="grey.4" style={styles.divider} />
    </View>
  );
}

/** Keeps a time such as "6:05 PM" on one line. */
const withUnbrokenHour = (phrase: string) => phrase.replace(/ (?=[AP]M$)/, '\u00a0');

/**
 * Returns the two lines of the banner's headline. Usually the first line introduces the time in
 * the second, but a pickup order that is ready gets a fixed text in place of the time.
 */
function useHeadline({ order, isOrderHistory }: Props): [string, string] {
  // The order's `pickupTime` is used only if the page was opened from the history and the field is
  // filled. In other cases, `handOverTimeOf` supplies the time.
  const instant = (isOrderHistory && order.pickupTime) || handOverTimeOf(order);
  // The wording depends on the current time, for example whether the day is today, so a function
  // is passed that reads `Date.now()` when it runs. The hook must be called before the returns
  // below, even if the phrase goes unused. Only a space before a final AM or PM is made
  // unbreakable; other phrases stay as they are.
  const phrase = useTimeDependentValue(() =>
    withUnbrokenHour(calendarPhrase(instant, { zone: timeZoneOf(order), now: Date.now(), saysToday: true })),
  );

  // For a delivery, don't show "ready for pickup", because the driver picks up the food.
  if (isDeliveryOrder(order)) return [t('orders.orderDetails.orderWillBeDelivered'), phrase];
  return order.orderStatus === EOrderStatuses.READY_FOR_PICKUP
    ? [t('orders.orderDetails.orderCanPickUp'), t('orders.orderDetails.orderIsReady')]
    : [t('orders.orderDetails.orderWillBeReady'), phrase];
}

/** Returns, for example, "#500001, Placed on Jun. 5th 2024, 3:05 PM". */
function numberAndPlacedTime(order: OrderRecord): string {
  const instant = placedAt(order);
  // Without a time of ordering, only the number is returned, so that "Placed on" isn't left
  // without a date.
  if (!instant) return `#${orderIdOf(order)}`;
  // The day is taken in the same zone that `placedText` uses. With another zone, an order placed
  // around midnight could combine the day of one date with the month of another.
  const day = ordinalOf(inZone(instant, timeZoneOf(order)).day);
  // The quotes make the formatter copy the day as it is instead of reading its letters as date
  // fields. For the 5th, the pattern becomes `MMM. '5th' yyyy, h:mm a`.
  const time = placedText(order, `MMM. '${day}' yyyy, h:mm a`);
  return `#${orderIdOf(order)}, ${t('orders.orderDetails.placedOn')} ${time}`;
}

function Banner({ order, isOrderHistory }: Props) {
  const [line1, line2] = useHeadline({ order, isOrderHistory });
  // Used only in the test ids below, so an order without a type still renders normally.
  const type = order.fulfillment?.fulfillmentType ?? '';

  // The picture has to stay the first child. It is positioned absolutely over the whole banner,
  // and later siblings are drawn on top of it, so the texts remain visible.
  return (
    <View style={styles.banner}>
      {isBrandIn(ZAQ) ? <Image source={OrderBannerZAQ} resizeMode="cover" style={styles.picture} /> : null}
      <Subheader2Stylized testID={`${type} - titleLine1`} style={[styles.white, styles.line1]}>
        {line1}
      </Subheader2Stylized>
      <LargeBlockTitle role="heading" testID={`${type} - titleLine2`} style={[styles.white, styles.line2]}>
        {line2}
      </LargeBlockTitle>
      {isBrandIn(BRANDS_WITH_ORDER_CONFIRMATION_NUMBER) ? (
        <ParagraphHint testID={`${type} - confirmationID`} style={[styles.white, styles.hint]}>
          {`${t('orders.orderDetails.confirmation')} #${orderIdOf(order)}`}
        </ParagraphHint>
      ) : (
        <ParagraphHint testID={`${type} - placedOn`} style={[styles.white, styles.hint]}>
          {numberAndPlacedTime(order)}
        </ParagraphHint>
      )}
      {isDeliveryOrder(order) && isBrandIn(BRAND_WITH_ESTIMATED_TIME_SUBJECT) ? (
        <ParagraphHintStrong testID={`${type} - EstimatedDeliveryTimeLabel`} style={[styles.white, styles.hint]}>
          {t('orders.orderDetails.estimatedTimeSubject')}
        </ParagraphHintStrong>
      ) : (
        <ReceiptEmail order={order} />
      )}
    </View>
  );
}

function ReceiptEmail({ order }: Props) {
  // Don't show the account's e-mail address instead. A guest may have ordered with another address.
  if (!order.email) return null;

  return (
    <>
      <ParagraphHint testID="pickup - email_placeholder" style={[styles.white, styles.hint]}>
        {t('orders.orderDetails.email_placeholder')}
      </ParagraphHint>
      <Subheader1 style={[styles.white, styles.email]}>{`${order.email}.`}</Subheader1>
    </>
  );
}

const { titleTopLabel, titleBottomLabel } = brandedCommonStyle;

/**
 * The banner's bottom padding is the overlap plus 14, so its last text ends 14 above the cards: 84
 * for ZAQ, 54 for Nobix and 64 otherwise. `minHeight` lets the banner grow with longer texts,
 * where a fixed height would push them under the cards. The empty `line2` entry for Nobix is there
 * so that the brand doesn't get the fallback style.
 */
const styles = StyleSheet.create({
  heading: { gap: 10, paddingTop: 24, paddingHorizontal: 20 },
  divider: { marginTop: 10 },
  banner: {
    minHeight: byBrand({ [Nobix]: 260 }, 225),
    paddingHorizontal: 20,
    paddingBottom: CARD_OVERLAP + 14,
    backgroundColor: byBrand({ [ZAQ]: palette.common.black, [Nobix]: palette.secondary.light }, palette.primary.main),
  },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  white: { color: colors.white, ...centred },
  line1: byBrand<TextStyle>(
    { [ZAQ]: { ...titleTopLabel, fontSize: 16, ...capitalized }, [Nobix]: { marginTop: 66, marginBottom: 2 } },
    { ...titleTopLabel, fontSize: 17 },
  ),
  line2: byBrand<TextStyle>({ [ZAQ]: { ...titleBottomLabel, ...size(34, 34) }, [Nobix]: {} }, titleBottomLabel),
  hint: byBrand<TextStyle>({ [ZAQ]: capitalized, [Nobix]: { marginTop: 8 } }, {}),
  email: { ...font('link'), ...size(12, isBrandIn([ZAQ, Nobix]) ? 16 : 18), ...asWritten },
});
