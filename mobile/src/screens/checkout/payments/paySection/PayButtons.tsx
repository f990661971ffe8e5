/*
 * Shows the ways to pay for or submit an order at the end of checkout. Store selectors and the
 * checks passed in by the parent decide which buttons appear and whether they can be pressed, and
 * usePayActions supplies what a press does. An order that can be paid in the store only gets a
 * single submit button, unless it is free. Otherwise one primary button changes its text and
 * action between submitting without payment and paying by card, with further choices around it.
 * Gaining focus clears the last card form's settings from the store.
 */
import type { PaymentCard } from '@corvane/core';
import { os } from '@corvane/platform';
import {
  Announcement,
  type ButtonProps,
  ParagraphSmall,
  PrimaryButton,
  SecondaryBlackButton,
  Text,
} from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logAddContactInfo } from '../../../../analytics/events/checkout';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../../../config/features/checkout';
import { MORE_OPTIONS_ENABLED } from '../../../../config/features/payment';
import { useSavedCardsQuery } from '../../../../hooks/payments/walletCalls';
import { useIsCheckoutAvailable } from '../../../../hooks/stores/useIsCheckoutAvailable';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { FilledButton, OutlinedButton, UnderlinedButton } from '../../../../theme/shared/appButtons';
import { font } from '../../../../theme/textStyle';
import { maskedNumberOfCard, nameOfCard } from '../../../../utils/payment/savedCards';
import type { PaymentConditions } from '../../checkoutTypes';
import { PhoneWalletButton } from '../order/PhoneWalletButton';
import { paymentStyles } from '../paymentStyles';
import { CardNameText } from './CardNameText';
import {
  isContactComplete,
  isPayButtonActive,
  missingInputAnnouncement,
  missingInputText,
  savedCardForPayment,
  whyChosenPaymentUnavailable,
} from './payButtonRules';
import { usePayActions } from './usePayActions';

const { Mervos, ZAQ } = BRAND_IDS;
const isNobix = isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE);

/** Keep this time short, so that customers can soon retry a declined payment. */
const PRESS_THROTTLE_MS = 500;
/**
 * Counts characters of the card's name for brands other than Nobix. For example, 'Mastercard Gold'
 * becomes 'Mastercard'.
 */
const SHORT_NAME_LENGTH = 10;

/**
 * The selector is chosen once, when the module loads, so the hook that reads it gets the same
 * function on each render. Any system other than iOS uses the Google Pay setting.
 */
const showsPhoneWallet = os === 'ios' ? select.remoteConfig.showApplePay : select.remoteConfig.showGooglePay;

/** `isActive` only means that the customer's input is complete. The buttons can still be disabled. */
function usePayButtonState({ isPriced, hasTime }: PaymentConditions) {
  const hasDetails = useAppSelector(isContactComplete);
  const isActive = useAppSelector(isPayButtonActive);
  const progress = useAppSelector(select.analytics.checkoutProgressData);
  const { isAvailable } = useIsCheckoutAvailable();
  useSavedCardsQuery({ onlyIfNone: !isNobix });

  // Nothing is logged until the contact details are complete and progress data exists. The effect
  // runs again when either value changes, so new progress data logs another event.
  useEffect(() => {
    if (hasDetails && progress) logAddContactInfo(progress);
  }, [hasDetails, progress]);

  // One failed condition is enough to disable the buttons. For example, complete input on a priced
  // order with hasTime false still gives isDisabled true. Checkout availability has no effect for
  // Nobix.
  return { isActive, isDisabled: !isActive || !isPriced || !hasTime || (!isNobix && !isAvailable) };
}

export function PayButtons(checks: PaymentConditions) {
  const dispatch = useAppDispatch();
  const total = useAppSelector(select.tally.totalAmount);
  const card = useAppSelector(savedCardForPayment);
  const unavailableText = useAppSelector(whyChosenPaymentUnavailable);
  // This tells whether the customer has any saved card, while `card` above is the one picked for
  // this payment. The two can differ: the test ID and the new card button follow this value, but
  // the primary button's text follows `card`.
  const hasSavedCard = useAppSelector((state) => select.user.creditCards(state).length > 0);
  const isPayInStore = useAppSelector(select.user.isPayInStoreEnabled);
  const isPayInStoreOnly = useAppSelector(select.user.isPayInStoreOnlyAvailable);
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  const offersPhoneWallet = useAppSelector(showsPhoneWallet);
  const missing = useAppSelector(missingInputText);
  const announcement = useAppSelector(missingInputAnnouncement);
  // Keep the first text, because a new announcement after each filled field would disturb screen reader users.
  const [firstAnnouncement] = useState(announcement);

  const { isActive, isDisabled } = usePayButtonState(checks);
  const actions = usePayActions(card);

  // Forget the URL and keys of the last card form, because each new form needs its own.
  useFocusEffect(useCallback(() => void dispatch(slices.payment.actions.clearFiServConfig()), [dispatch]));

  // A total of 0 counts as free only once the order is priced, so an unpriced order isn't offered
  // as one that needs no payment.
  const isFree = checks.isPriced && total === 0;
  const needsNoPayment = isPayInStore || isFree;
  // The prefix follows the customer's input and not the button's real state. Incomplete input with
  // a saved card gives 'disabled -payWithSavedCardButton', but complete input on an unpriced order
  // has no prefix although the button is disabled.
  const cardTestID = `${isActive ? '' : 'disabled -'}${hasSavedCard ? 'payWithSavedCardButton' : 'payWithCreditCardButton'}`;
  const testID = isPayInStore ? 'payInStore' : cardTestID;
  // A running payment also disables the buttons that take these props, so a second payment can't
  // be started from them. The link to more options uses isDisabled alone.
  const button = { isDisabled: isDisabled || isBeingPaid, style: paymentStyles.button };
  const throttled = { ...button, textStyle: paymentStyles.textStyle, throttleMS: PRESS_THROTTLE_MS };

  // Name the missing details here, because the empty fields may be out of view.
  const warning = missing && !isActive ? <ParagraphSmall color="error.main">{missing}</ParagraphSmall> : null;
  // Without this announcement, customers who can't see the warning may not know why they can't pay.
  const missingAnnouncement = <Announcement text={firstAnnouncement} />;

  // This return must stay below all the hooks, because React needs the same hooks in the same
  // order on each render. A free order skips this branch and gets the usual layout, where the
  // primary button submits it without payment.
  if (isPayInStoreOnly && !isFree) {
    return (
      <View>
        {missingAnnouncement}
        {warning}
        <Text style={paymentStyles.payInStoreText}>{t('checkout.payInStoreOnly', { ns: ZAQ })}</Text>
        <FilledButton
          {...throttled}
          text={t('checkout.submitAndPayInStore', { ns: ZAQ })}
          testID="payInStore"
          onPress={actions.submitWithoutPayment}
        />
      </View>
    );
  }

  // When a priced order's total is 0, the primary button is the only button left, because the
  // other choices all test for a free order or a zero total. For Nobix, the link to more options
  // also needs a card or payment in the store.
  return (
    <View>
      {missingAnnouncement}
      {warning}

      {offersPhoneWallet && total !== 0 ? (
        <View testID={`${isDisabled ? 'Disabled -' : ''}payWithNativePaymentButtonContainer`}>
          <PhoneWalletButton
            amount={total}
            isDisabled={button.isDisabled}
            check={actions.startAttempt}
            pay={actions.payByPhoneWallet}
            style={paymentStyles.nativePaymentButton}
          />
        </View>
      ) : null}

      {unavailableText && !isFree ? (
        <ParagraphSmall role="alert" color="error.main" style={styles.unavailableText}>
          {unavailableText}
        </ParagraphSmall>
      ) : null}
      {/* Say that the order will be paid in the store, because the button only says "Submit Order". */}
      {isPayInStore && !isFree ? (
        <Text style={paymentStyles.payInStoreText}>{t('checkout.payInStore', { ns: ZAQ })}</Text>
      ) : null}
      <PrimaryButton
        {...throttled}
        {...(needsNoPayment ? { text: t('checkout.submitOrder') } : cardLabel(card))}
        hasShadow={!isNobix}
        testID={testID}
        // If a saved card loads late, don't charge this card for a press on the button's old text.
        meaning={needsNoPayment ? 'submit' : (card?.token ?? 'new card')}
        onPress={needsNoPayment ? actions.submitWithoutPayment : actions.payByCard}
      />

      {isNobix && !isFree ? (
        <SecondaryBlackButton
          {...throttled}
          text={t('checkout.payWithGiftCard')}
          testID="payWithGiftCard"
          onPress={actions.payByGiftCard}
        />
      ) : null}

      {isBrandIn(Mervos) && hasSavedCard && !isFree ? (
        <OutlinedButton {...button} text={t('checkout.newCard')} testID={testID} onPress={actions.payByNewCard} />
      ) : null}

      {isBrandIn(MORE_OPTIONS_ENABLED) && !isFree && (card || isPayInStore || !isNobix) ? (
        <UnderlinedButton
          text={t('checkout.moreOptions')}
          testID="payWithOtherButton"
          isDisabled={isDisabled}
          onPress={actions.showMoreOptions}
          style={[styles.link, isDisabled && styles.dimmed]}
          textStyle={paymentStyles.moreButton}
        />
      ) : null}
    </View>
  );
}

/**
 * The result is spread into the primary button after the shared props. It holds either plain text
 * or, for a Nobix card, children with their own accessibility label.
 */
function cardLabel(card?: PaymentCard): Pick<ButtonProps, 'text' | 'children' | 'accessibilityLabel'> {
  if (!card) return { text: t('checkout.payWithCreditCard') };
  const number = maskedNumberOfCard(card);
  if (!isNobix) return { text: t('checkout.payWith', { name: nameOfCard(card).slice(0, SHORT_NAME_LENGTH), number }) };

  // The number is left out of the translated text here, so that CardNameText can cut a long name
  // and still show the number. The accessibility label joins both again in full.
  const cardName = t('checkout.payWith', { name: nameOfCard(card) });
  return {
    accessibilityLabel: `${cardName} ${number}`,
    children: (
      <CardNameText
        cardName={cardName}
        preferredMaskedCardNumber={number}
        textStyle={[styles.cardName, paymentStyles.textStyle]}
      />
    ),
  };
}

/**
 * The button's label puts cardName before paymentStyles.textStyle, so the shared style wins where
 * both set the same property.
 */
const styles = StyleSheet.create({
  unavailableText: { marginTop: 16 },
  link: { alignSelf: 'center', minHeight: 44, marginTop: 12 },
  dimmed: { opacity: 0.4 },
  cardName: { ...font('button'), color: palette.common.white },
});
