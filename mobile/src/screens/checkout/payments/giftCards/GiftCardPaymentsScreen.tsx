/*
 * Lets the customer pay with gift cards, and with a phone wallet or a credit card for the rest.
 * The gift cards and the remaining total come from the store, so a card that is added on the next
 * screen appears here by itself. While the total isn't covered, the screen offers more cards and
 * other methods; once it is, only the button at the bottom can pay. On leaving, `announceRemoval`
 * must run before the payment data is reset, because it reads the cards that the reset deletes.
 */
import {
  type CoreDispatch,
  EAddNewGiftCardsFixedCacheKey,
  initiatePostOrderRequest,
  type RootState,
  roundPriceToString,
} from '@corvane/core';
import { inDollars } from '@corvane/format';
import {
  AddNewPaymentItemButton,
  CardTitle,
  Checkbox,
  Divider,
  EToastTypes,
  Loader,
  ParagraphSmall,
  PrimaryButton,
  showToast,
} from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../../components/screen/Screen';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { LIMIT_NUMBER_OF_GIFT_CARDS } from '../../../../config/payment/walletLimits';
import { t } from '../../../../locales/t';
import { queryApi, slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { FilledButton } from '../../../../theme/shared/appButtons';
import { PhoneWalletButton } from '../order/PhoneWalletButton';
import { startWalletPayment, type WalletApproval } from '../order/phoneWallet';
import { useCheckScheduledTime, useWithMiddlewareCreator } from '../order/pressGuards';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { usePlaceOrder } from '../order/usePlaceOrder';
import { usePreventLeavingWhilePaying } from '../order/usePreventLeavingWhilePaying';
import { paymentStyles } from '../paymentStyles';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';
import { PaymentGiftCard } from './PaymentGiftCard';
import { useGiftCardToasts } from './useGiftCardToasts';

const { usePostRetrieveGiftCardBalanceMutation } = queryApi.hooks;

/** Closing this screen removes the gift cards from the order. */
function announceRemoval(_dispatch: CoreDispatch, getState: () => RootState) {
  // Reads the state when the screen is being left, not when it was last rendered, so cards and
  // payment stage are up to date.
  const state = getState();
  const cards = select.payment.giftCards(state);
  // If an order with these cards may have been placed, skip the toast, which says "It was not charged".
  const mayBeCharged = cards.some(({ isSent }) => isSent) && select.order.paymentStage(state) === 'unknown';
  // Shows the toast only if there are cards to remove and no payment is under way. One sent card
  // at the stage 'unknown' is enough to suppress it, while the same card at another stage isn't.
  if (cards.length > 0 && !select.order.isBeingPaid(state) && !mayBeCharged) {
    showToast(t('checkout.payWithGiftCardModal.giftCardsTakenOffToast'), EToastTypes.INFO);
  }
}

export function GiftCardPaymentsScreen({ navigation }: ScreenProps<'PAYMENTS_SCREEN'>) {
  const dispatch = useAppDispatch();
  const total = useAppSelector(select.tally.totalAmount);
  const { transformedGiftCards, remainingTotal, isBalanceCovered } = useAppSelector(
    select.payment.calculatedGiftCardData,
  );
  // Only the state is used, not the trigger. The lookup is started by `AddGiftCardPaymentScreen`
  // under the same cache key and may still be running when this screen is shown again.
  const [, lookup] = usePostRetrieveGiftCardBalanceMutation({ fixedCacheKey: EAddNewGiftCardsFixedCacheKey.DEFAULT });
  const showsPleaseWait = useAppSelector(select.order.showsPleaseWait);
  // Selects a boolean, so changes within the list of cards don't render the screen again.
  const hasSavedCard = useAppSelector((state) => select.user.creditCards(state).length > 0);
  const [wantsOptions, setWantsOptions] = useState(false);

  // Covers both a running balance lookup and an order in progress. It shows the loader and
  // disables the button that pays.
  const isBusy = lookup.isLoading || showsPleaseWait;
  const isAtLimit = transformedGiftCards.length >= LIMIT_NUMBER_OF_GIFT_CARDS;
  // At the limit, no further gift card can help, so the other methods are shown even if the
  // customer unticks the box.
  const showsOptions = wantsOptions || isAtLimit;

  const allowToasts = useGiftCardToasts(isBusy);
  // The same check goes to `guarded` and to the wallet button, so the ways to pay agree on whether
  // the scheduled time still holds.
  const checkTime = useCheckScheduledTime();
  const guarded = useWithMiddlewareCreator(checkTime);
  const placeOrder = usePlaceOrder();
  const { logPaymentMethod } = usePaymentEvents();
  usePreventLeavingWhilePaying();
  useCloseWhenOrderChanges();

  // Announce this before the screen closes. Later, the toast could replace one that says why the payment has stopped.
  useEffect(() => navigation.addListener('beforeRemove', () => dispatch(announceRemoval)), [navigation, dispatch]);
  // A later payment must not charge these gift cards.
  useEffect(() => () => void dispatch(slices.payment.actions.resetPaymentData()), [dispatch]);

  function addGiftCard() {
    if (isAtLimit)
      return showToast(t('checkout.payWithGiftCardModal.maxNumberOfGiftCardsAppliedToast'), EToastTypes.ERROR);
    // Turns the toasts on before the next screen opens, because the lookup ends after the customer
    // has left this one. The branches that pay turn them off instead.
    allowToasts(true);
    // Closes the other methods, so after the return the customer first sees the new remaining
    // total.
    setWantsOptions(false);
    navigation.navigate('ADD_GIFT_CARD_PAYMENT_SCREEN');
  }

  function addCreditCard() {
    allowToasts(false);
    // A customer without a saved card goes straight to the entry of a new one, as there is nothing
    // to choose from.
    navigation.navigate('PAYMENT_MODAL', { newCardPayment: !hasSavedCard });
  }

  // Charges what the customer approved in the wallet. The approval was given for `remainingTotal`,
  // the amount that the button below receives.
  function payRestByPhoneWallet(approval: WalletApproval) {
    allowToasts(false);
    return dispatch(startWalletPayment(approval));
  }

  // The payment is built inside the callback, so nothing is logged or sent until `placeOrder`
  // calls it. Its timestamp goes into the order request.
  const payWithGiftCards = () =>
    placeOrder((timestamp) => {
      allowToasts(false);
      logPaymentMethod('Gift Card', 'new');
      dispatch(initiatePostOrderRequest({ timestamp }));
      return true;
    });

  // Stays disabled until the cards cover the total, so an order can't be sent with gift cards that
  // pay only a part. It's the footer, so it doesn't scroll away with a long list of cards.
  const payButton = (
    <PrimaryButton
      text={t('checkout.payWithGiftCardModal.payWithGiftCard')}
      testID="Pay With Gift Card"
      isDisabled={!isBalanceCovered || isBusy}
      onPress={guarded(payWithGiftCards)}
      style={styles.payButton}
    />
  );

  // The wallet gets `remainingTotal`, not `total`, or the customer would pay the gift cards' share
  // twice. The methods disappear once the balance is covered, even if the box was ticked before.
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }} footer={payButton}>
        <View style={styles.totalRow}>
          <CardTitle testID="Order Amount">{t('checkout.payWithGiftCardModal.total')}</CardTitle>
          <CardTitle testID="Order Total">{inDollars(total)}</CardTitle>
        </View>
        <ParagraphSmall
          testID="Remaining Balance"
          color={isBalanceCovered ? 'common.black' : 'error.main'}
          style={styles.remaining}
        >
          {t('checkout.payWithGiftCardModal.remainingTotal', { monetaryString: roundPriceToString(remainingTotal) })}
        </ParagraphSmall>

        {transformedGiftCards.map((card, position) => (
          <PaymentGiftCard key={card.maskedCardNumber} card={card} testId={`Gift Card - ${position + 1}`} />
        ))}

        {isBalanceCovered ? null : (
          <>
            <AddNewPaymentItemButton
              buttonTitle={t('checkout.payWithGiftCardModal.addAnotherGiftCard')}
              buttonAccessibilityLabel="Add Another Gift Card"
              onPress={guarded(addGiftCard)}
            />
            <Divider color="grey.4" style={styles.divider} />
            <Checkbox
              variant="CheckboxLarge"
              label={t('checkout.payWithGiftCardModal.addAnotherPaymentMethod')}
              testID="Add Another Payment Method"
              isActive={showsOptions}
              onPress={() => setWantsOptions(!wantsOptions)}
            />
          </>
        )}

        {showsOptions && !isBalanceCovered ? (
          <>
            <PhoneWalletButton
              amount={remainingTotal}
              check={checkTime}
              pay={payRestByPhoneWallet}
              style={paymentStyles.nativePaymentButton}
            />
            <FilledButton
              text={t('checkout.payWithGiftCardModal.addCreditCard')}
              testID="Add Credit Card"
              onPress={guarded(addCreditCard)}
              style={paymentStyles.button}
            />
          </>
        ) : null}
      </Screen>
      <Loader isActive={isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  totalRow: { flexDirection: 'row', justifyContent: 'space-between' },
  remaining: { textAlign: 'right', marginTop: 4, marginBottom: 20 },
  divider: { marginVertical: 20 },
  payButton: { margin: 20 },
});
