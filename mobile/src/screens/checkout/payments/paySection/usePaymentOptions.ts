/*
 * Builds the rows of the "more options" modal, both for paying an order and for topping up a gift
 * card. Each row carries its own `isShown` condition and press handler, and the hidden rows are
 * filtered out at the end. Apart from "pay in store", the handlers go through `payNow`, which
 * withdraws an earlier choice to pay in store before anything opens.
 */
import { isEmptyRecord, type PaymentCard } from '@corvane/core';
import type { IconName } from '@corvane/ui-kit';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { LIMIT_NUMBER_OF_GIFT_CARDS, MAX_AMOUNT_OF_CREDIT_CARDS } from '../../../../config/payment/walletLimits';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { getMaskedNameForCard } from '../../../../utils/payment/savedCards';
import { openInCheckout } from '../order/checkoutNavigation';
import { payableCards } from './payButtonRules';

/** `card` is only set for a saved credit card. */
export type PaymentOption = { name: string; icon: IconName; card?: PaymentCard; onPress: () => void };

const { ZAQ, Nobix } = BRAND_IDS;

export function usePaymentOptions({ route, navigation }: ScreenProps<'MORE_OPTIONS_MODAL'>): PaymentOption[] {
  // The modal can be opened without params, as `showMoreOptions` does, so the fields of `choice`
  // may all be undefined.
  const choice = route.params ?? {};
  const isTopUp = choice.route === 'RELOAD_GIFT_CARD';
  const dispatch = useAppDispatch();
  const wallet = useAppSelector(payableCards);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // Only a delivery has an address.
  const isPickup = useAppSelector((state) => isEmptyRecord(select.user.deliveryAddress(state)));
  const payInStore = useAppSelector(select.user.payInStore);
  // Counts the gift cards on this order, not those in the wallet. At the limit, the gift card row
  // opens `PAYMENTS_SCREEN` instead of the screen for adding one.
  const canAddGiftCard = useAppSelector((state) => select.payment.giftCards(state).length < LIMIT_NUMBER_OF_GIFT_CARDS);

  // Returns a handler rather than running at once. A top-up skips the dispatch, so that it leaves
  // the order's own payment choice alone.
  const payNow = (open: () => void) => () => {
    if (!isTopUp) dispatch(slices.userData.actions.optForPayInStore(false));
    open();
  };

  // A caller that passed `onSelectPaymentCard` gets the card, and the card chosen for checkout
  // stays as it was. Otherwise the token is stored, and `savedCardForPayment` uses it to find the
  // card.
  function chooseCard(card: PaymentCard) {
    if (choice.onSelectPaymentCard) choice.onSelectPaymentCard(card);
    else dispatch(slices.payment.actions.chooseCard(card.token));
    if (isBrandIn(Nobix)) navigation.goBack();
    else openInCheckout('PAYMENT_MODAL', { selectedCardToPay: card.token });
  }

  // The order here is the order on screen. The wallet is copied before `reverse()`, which works in
  // place and would otherwise reorder the selector's own array. The row for a new card is shown to
  // everyone at `Nobix`, but elsewhere only to members below the card limit.
  const options: (PaymentOption & { isShown: boolean })[] = [
    {
      name: t('checkout.payWithGC', { ns: ZAQ }),
      icon: 'gift-card',
      isShown: !isBrandIn(Nobix),
      onPress: payNow(() => openInCheckout(canAddGiftCard ? 'ADD_GIFT_CARD_PAYMENT_SCREEN' : 'PAYMENTS_SCREEN')),
    },
    {
      name: t('checkout.payInStore', { ns: ZAQ }),
      icon: 'cash',
      isShown: isPickup && payInStore && !isTopUp,
      // Doesn't use `payNow`, which would set the very flag that this row turns on to `false`.
      onPress() {
        navigation.goBack();
        dispatch(slices.userData.actions.optForPayInStore(true));
      },
    },
    // The newest card stands last in the wallet, and first here.
    ...[...wallet].reverse().map((card) => ({
      name: getMaskedNameForCard(card) ?? '',
      icon: 'credit-card' as const,
      card,
      isShown: true,
      onPress: payNow(() => chooseCard(card)),
    })),
    {
      name: t('checkout.payWithNewCreditCard'),
      icon: 'add',
      isShown: isBrandIn(Nobix) || (isLoggedIn && wallet.length < MAX_AMOUNT_OF_CREDIT_CARDS),
      onPress: payNow(() => openInCheckout('PAYMENT_MODAL', { newCardPayment: true, ...(choice.route && choice) })),
    },
  ];
  return options.filter(({ isShown }) => isShown);
}
