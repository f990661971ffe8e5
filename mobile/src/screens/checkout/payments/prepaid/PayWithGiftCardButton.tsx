/*
 * Pays the order with a single gift card, and is enabled only while that card's balance reaches
 * the current total. A press goes through `placeOrder`, whose callback swaps the applied cards,
 * sends the order and returns to checkout.
 */
import { type AppliedGiftCard, addGiftCardPrepaid, initiatePostOrderRequest } from '@corvane/core';
import { PrimaryButton } from '@corvane/ui-kit';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { returnToCheckout } from '../order/checkoutNavigation';
import { useCheckScheduledTime } from '../order/pressGuards';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { usePlaceOrder } from '../order/usePlaceOrder';

type Props = {
  /** `undefined` if there is no card, or if its balance is unknown. */
  card?: AppliedGiftCard;
};

/** The gift card pays the whole order. Other gift cards are removed from the order first. */
export function PayWithGiftCardButton({ card }: Props) {
  const dispatch = useAppDispatch();
  // Without a card this is false even for a total of 0, so an unknown balance can't pay a free
  // order.
  const coversOrder = useAppSelector((state) => !!card && card.balanceValue >= select.tally.totalAmount(state));
  const checkTime = useCheckScheduledTime();
  const placeOrder = usePlaceOrder();
  const { trackPurchase } = usePaymentEvents();

  const handlePay = () =>
    placeOrder((timestamp) => {
      // Leaves before the first dispatch, so a refused press keeps the gift cards that were
      // already applied.
      if (!card || !checkTime()) return false;
      dispatch(slices.payment.actions.clearGiftCardState());
      dispatch(addGiftCardPrepaid({ data: card }));
      trackPurchase('gift card');
      dispatch(initiatePostOrderRequest({ timestamp }));
      returnToCheckout();
      return true;
    });

  return (
    <PrimaryButton
      text={t('checkout.payWithGiftCardModal.payWithGiftCard')}
      testID="payWithGiftCardButton"
      isDisabled={!coversOrder}
      onPress={() => void handlePay()}
    />
  );
}
