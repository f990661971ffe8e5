import { EPaymentType, inZone, isDateValid, type OrderPaymentSummary, type OrderRecord } from '@corvane/core';
import { TIME_FORMAT } from '../../config/constants/time';
import { t } from '../../locales/t';
import { joinParts } from '../texts/joinParts';
import { format } from '../time/formatInZone';

type Address = OrderRecord['deliveryAddress'];

export const getLastFourDigit = (number?: string) => number?.slice(-4);

/** `undefined` for free orders and unknown types. */
export function getPaymentMethodByType(payment?: OrderPaymentSummary): string | undefined {
  switch (payment?.paymentType) {
    case EPaymentType.GIFT_CARD:
    case EPaymentType.GIFTCARD:
      return t('checkout.payWithGiftCardModal.giftCard');
    case EPaymentType.PAY_AT_LOCATION:
      return t('checkout.payInStore');
    case EPaymentType.CREDIT_CARD:
    case EPaymentType.CREDIT:
    case EPaymentType.WALLET:
      return t('orders.orderDetails.paymentWithCard', { card: getLastFourDigit(payment.maskedCardNumber) });
    case EPaymentType.APPLE:
      return t('orders.orderDetails.paymentWithApplePay');
    case EPaymentType.GOOGLE:
      return t('orders.orderDetails.paymentWithGooglePay');
    default:
      return undefined;
  }
}

export const deliveryStreet = (address: Address) => joinParts([address?.line1, address?.line2], ', ');

/** For example, "77 W Madison, Apt 4B, Chicago, IL, 60602". */
export const getDeliveryAddressString = (address: Address, isWithoutStreet = false) =>
  joinParts(
    [isWithoutStreet ? '' : deliveryStreet(address), address?.city, address?.stateProvinceCode, address?.postalCode],
    ', ',
  );

/** For example, "1 Main St, IL 60601". */
export const shortAddress = (street?: string, state?: string, zip?: string) =>
  joinParts([street, joinParts([state, zip], ' ')], ', ');

export function shortStoreAddress({ storeData }: OrderRecord): string {
  const { addressLine1, state, zip } = storeData?.contactDetails ?? {};
  return shortAddress(addressLine1, state, zip);
}

type Patterns = { date: string; time: string; zone?: string; isAsap?: boolean };

/** For example, "Jun 05, 2024 at 3:05 PM" or "Jun 05, 2024 ASAP". */
export function dateAndTimeText(instant: string | undefined, { date, time, zone, isAsap }: Patterns): string {
  if (!instant) return '';
  const day = format(instant, date, zone);
  if (isAsap) return `${day} ${t('common.ASAP')}`;
  return t('orders.orderDetails.orderPlaced', { date: day, time: format(instant, time, zone) });
}

type CalendarOptions = { zone?: string; now: number; saysToday?: boolean };

/** For example, "Friday at 6:45 PM". For today, only the time, unless `saysToday` is true. */
export function calendarPhrase(instant: string | undefined, { zone, now, saysToday }: CalendarOptions): string {
  if (!instant || !isDateValid(instant)) return '';
  const time = inZone(instant, zone);
  const days = Math.round(time.startOf('day').diff(inZone(now, zone).startOf('day'), 'days').days);
  const clock = time.toFormat(TIME_FORMAT);

  if (days === 0) return saysToday ? `${t('orders.orderDetails.todayAt')} ${clock}` : clock;
  if (days === 1) return `${t('orders.orderDetails.tomorrowAt')} ${clock}`;
  if (days === -1) return `Yesterday at ${clock}`;
  if (Math.abs(days) >= 7) return `${time.toFormat('MM/dd/yyyy')} at ${clock}`;
  return `${days < 0 ? 'Last ' : ''}${time.toFormat('EEEE')} at ${clock}`;
}
