import { EPaymentType, type OrderPaymentSummary, type OrderRecord, roundPriceToString } from '@corvane/core';
import { Divider, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ReviewOrderListItems } from '../../../components/review/ReviewOrderListItems';
import { byBrand } from '../../../config/brand';
import { paymentTypesWithCardNumber } from '../../../config/payment/paymentTypes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isDeliveryOrder, orderIdOf, stageOf, tipOf } from '../../../utils/orders/orderFacts';
import { getLastFourDigit, getPaymentMethodByType } from '../../../utils/orders/orderTexts';
import { getReviewTotals } from '../../../utils/review/totals';
import { OrderInfoMessage } from './OrderInfoMessage';
import { getPaymentSystemIcon } from './paymentSystemIcons';
import { SectionTitle } from './SectionTitle';
import { useOrderLines } from './useOrderLines';

/** All screens with an order's details share this summary, so that they show the same sums. */
export function OrderSummary({ order, hasLimit }: { order: OrderRecord; hasLimit?: boolean }) {
  const saving = useAppSelector(select.order.happyHourDiscount(orderIdOf(order)));
  const lines = useOrderLines(order);
  const tip = tipOf(order);
  const payments = order.multiplePayments?.flatMap((payment) => getPaymentMethodByType(payment) ?? []);

  return (
    <View style={styles.section}>
      <SectionTitle>{t('orders.orderDetails.orderSummary')}</SectionTitle>
      {stageOf(order) === 'cancelled' ? <Paragraph>{t('orders.orderHelp')}</Paragraph> : null}
      {order.isMBDP ? (
        <OrderInfoMessage />
      ) : (
        <ReviewOrderListItems
          {...getReviewTotals({ ...order, tip, saving })}
          items={lines}
          offers={order.discounts}
          fees={order.fees}
          tip={tip ? roundPriceToString(tip) : undefined}
          payment={[...new Set(payments)].join('\n')}
          isDelivery={isDeliveryOrder(order)}
          isDisplayPromoLabel
          hasLimit={hasLimit}
        />
      )}
    </View>
  );
}

const isPaidInStore = ({ paymentType }: OrderPaymentSummary) => paymentType === EPaymentType.PAY_AT_LOCATION;

const TYPES_WITH_NUMBER = byBrand(paymentTypesWithCardNumber, [EPaymentType.CREDIT_CARD]);

/** Shows only a card's last four digits, because customers can share a picture of the order. */
function paymentRow(payment: OrderPaymentSummary, position: number) {
  if (isPaidInStore(payment)) return <Paragraph key={position}>{t('checkout.payInStore')}</Paragraph>;
  const PaymentIcon = getPaymentSystemIcon(payment);
  const hasNumber = TYPES_WITH_NUMBER.includes(payment.paymentType ?? '');
  const digits = hasNumber ? getLastFourDigit(payment.maskedCardNumber) : undefined;
  // The payment of a free order, for example, has neither an icon nor a card number.
  if (!PaymentIcon && !digits) return [];

  return (
    <View key={position} testID="cardWrapper" style={styles.payment}>
      {PaymentIcon ? (
        <View testID="cardImageIcon">
          <PaymentIcon />
        </View>
      ) : null}
      {digits ? <Paragraph testID={`${digits}-cardNumber`}>{`****${digits}`}</Paragraph> : null}
    </View>
  );
}

export function OrderPayments({ order: { multiplePayments } }: { order: OrderRecord }) {
  const payments = multiplePayments?.flatMap(paymentRow);
  if (!payments?.length) return null;

  return (
    <>
      <Divider color="grey.4" />
      <View style={styles.section}>
        <SectionTitle>
          {multiplePayments?.some(isPaidInStore) ? t('reviewOrder.payment') : t('orders.orderDetails.paidWith')}
        </SectionTitle>
        {payments}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  payment: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
