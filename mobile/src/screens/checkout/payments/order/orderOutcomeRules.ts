import {
  EPaymentErrorCode,
  EPaymentType,
  type OrderPayment,
  type OrderRecord,
  PaymentErrorTypes,
  type RootState,
  textAt,
} from '@corvane/core';
import { ECardNetworks } from '../../../../../libs/corvane-native-payments/walletConstants';
import { OrderErrorCodes } from '../../../../config/constants/checkout';
import type { RouteParams } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { select } from '../../../../store/select/select';

const ORDER_ERROR_CODES: unknown[] = Object.values(OrderErrorCodes);
const RESTAURANT_FAILURES: unknown[] = [PaymentErrorTypes.POS_FAILED, PaymentErrorTypes.ORDER_FAILED];

/** For some errors, such as a lost connection, `describeOrderFailure` shows another message. */
export function getOrderErrorSubtitle(
  error: unknown,
  payments: readonly OrderPayment[] = [],
  isCardReloaded = false,
): string {
  const [code, type, message] = ['code', 'type', 'message'].map((field) => textAt(error, 'data', field));
  const hasSavedCard = payments.some((payment) => payment.type === EPaymentType.WALLET);
  // A saved card can become invalid, for example if the customer removes it on another device.
  if (code === EPaymentErrorCode.PAYMENT_NOT_VALID && hasSavedCard) return t('checkout.problemWithCreditCard');
  if (!type || !message || !ORDER_ERROR_CODES.includes(code)) return t('checkout.genericError');
  if (!RESTAURANT_FAILURES.includes(type)) return message;
  // If a gift card was topped up, don't promise to cancel the charge, because the gift card keeps the money.
  return t(isCardReloaded ? 'checkout.reloadGiftCard.posFailed' : 'checkout.posFailed');
}

/** `undefined` if the card network has no animation, or if its animation is switched off. */
export function getPaymentAnimation(
  { orderId, multiplePayments }: OrderRecord,
  state: RootState,
): RouteParams['PAYMENTS_ANIMATION_SCREEN'] | undefined {
  const flags = select.remoteConfig;
  const cardType = multiplePayments?.[0]?.cardIssuer?.toUpperCase();

  if (cardType === ECardNetworks.VISA && flags.showVisaAnimation(state)) {
    const animationInfo = {
      isSoundEnabled: !flags.showMutedVisaAnimation(state),
      enableHapticPattern: !!flags.enableHapticPattern(state),
      includeVisaCheckMark: !!flags.includeVisaCheckMark(state),
    };
    return { orderId, cardType, animationInfo };
  }
  if (cardType === ECardNetworks.MASTERCARD && flags.showMasterCardAnimation(state)) {
    return { orderId, cardType, animationInfo: { isSoundEnabled: !flags.showMutedMasterCardAnimation(state) } };
  }
  return undefined;
}
