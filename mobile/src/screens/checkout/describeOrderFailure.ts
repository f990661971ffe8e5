import { EPaymentErrorCode, failedWithoutResponse, failureKind, textAt } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { OrderErrorCodes } from '../../config/constants/checkout';
import type { RouteParams } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { unknownOrderText, unsentOrderText } from '../../utils/orders/unknownOrderText';

const isOneOf = (codes: Record<string, string>, code = '') => Object.values(codes).includes(code);

/** If a gift card was topped up (reloaded), adds a sentence about the card's balance. */
export function addTopUpNotice(reason: string, reloadedBalance?: number, isOutcomeUnknown = false): string {
  if (reloadedBalance === undefined) return reason;
  const text = isOutcomeUnknown ? 'checkout.reloadGiftCard.reloadedBefore' : 'checkout.reloadGiftCard.reloadStays';
  return `${reason} ${t(text, { balance: inDollars(reloadedBalance) })}`;
}

export function describeOrderFailure(failure: RouteParams['CHECKOUT_ERROR_MODAL']) {
  const { paymentError, errorSubtitle, hasPendingOrder, reloadedBalance, newTotal } = failure;
  if (newTotal !== undefined) {
    const text = hasPendingOrder ? 'checkout.newTotalWhileUnknown' : 'checkout.newTotal';
    const subtitle = t(text, { total: inDollars(newTotal) });
    return { title: t('checkout.newTotalTitle'), subtitle, buttonText: t('checkout.newTotalButton') };
  }
  const code = textAt(paymentError?.data, 'code');
  const message = textAt(paymentError?.data, 'message');
  const isOrderFailure = isOneOf(OrderErrorCodes, code);
  const isKnownPaymentCode = isOneOf(EPaymentErrorCode, code);
  const isNetworkFailure = failedWithoutResponse(paymentError);
  const isOutcomeUnknown = failureKind(paymentError) === 'unclear';
  const isNobix = isBrandIn(BRAND_IDS.Nobix);

  function title() {
    if (isOrderFailure && !isNobix) return t('checkout.paymentError');
    if (isKnownPaymentCode) return t('checkout.wereSorryError');
    return isNetworkFailure ? t('checkout.networkError') : t('checkout.error');
  }

  function subtitle() {
    if (isOutcomeUnknown && !message) return unknownOrderText(hasPendingOrder);
    if (paymentError?.isSignedOut) return t('checkout.signedOut');
    if (isNetworkFailure && !message) return unsentOrderText(hasPendingOrder);
    if (!message) return t('checkout.genericError');
    return ((isOrderFailure || !isNobix) && errorSubtitle) || message;
  }

  return {
    title: title(),
    subtitle: addTopUpNotice(subtitle(), reloadedBalance, isOutcomeUnknown),
    buttonText: isNobix && !isKnownPaymentCode ? t('components.submitErrorModal.gotItCTA') : undefined,
  };
}
