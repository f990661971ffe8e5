import { type CoreDispatch, isMuchLaterThanPromised, isTooLateToSend, type RootState } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { select } from '../../../../store/select/select';
import { calendarPhrase } from '../../../../utils/orders/orderTexts';
import { mustNotifyBeforePayment } from '../../pricing/mustNotifyBeforePayment';
import { priceOrder } from '../../pricing/priceOrder';
import { returnToCheckout } from './checkoutNavigation';

const { resetPaymentData, setStage } = slices.payment.actions;

/**
 * Shows a toast with the new, later time of the order. The order isn't sent, because the customer has not agreed to
 * this time.
 */
export const showLaterTimeToast = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  // Remove the applied gift cards now. Otherwise the gift card page would remove them when it closes, and its own toast
  // about that would replace this one.
  dispatch(resetPaymentData());
  const ready = calendarPhrase(select.tally.promisedTime(getState()), {
    zone: select.user.storeTimezone(getState()),
    now: Date.now(),
  });
  // Write "tomorrow" with a small letter inside the sentence. `calendarPhrase` returns it with a capital one, because
  // it can also stand alone.
  showToast(t('checkout.readyLater', { time: ready.replace('Tomorrow', 'tomorrow') }), EToastTypes.ERROR);
};

/**
 * Requests a new price when the customer wants to pay, but the shown price isn't current any more. The payment waits
 * for this, so that the customer needn't type in the card again. Resolves with `true` if the payment can go on.
 * Otherwise resolves with `false` and returns to checkout, where the customer is told why, for example because the
 * price is higher.
 */
export const renewPrice =
  () =>
  async (dispatch: CoreDispatch, getState: () => RootState): Promise<boolean> => {
    const wish = select.tally.decisionsKey(getState());
    const promisedTime = select.tally.promisedTime(getState());
    const pressedAt = Date.now();
    dispatch(setStage('paying'));
    await dispatch(priceOrder());
    // Retry once, because a call that was pending when the phone went to sleep fails soon after it wakes up.
    if (select.tally.data(getState()).error && !mustNotifyBeforePayment(getState())) await dispatch(priceOrder());

    const state = getState();
    const mustBeTold = mustNotifyBeforePayment(state);
    const hasSlept = select.checkout.isAsapSelected(state) && isTooLateToSend(pressedAt);
    const isLater = hasSlept || isMuchLaterThanPromised(promisedTime, select.tally.promisedTime(state));
    if (select.tally.isPayable(state) && select.tally.decisionsKey(state) === wish && !mustBeTold && !isLater)
      return true;
    dispatch(setStage(undefined));
    returnToCheckout();
    if (isLater) dispatch(showLaterTimeToast());
    else if (!mustBeTold && !select.tally.data(state).error) showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
    return false;
  };

/**
 * Requests a new price after a press on Google Pay or Apple Pay. The customer must then press the button again, because
 * the wallet's sheet needs the price when it opens.
 */
export const renewPriceForNextPress =
  () =>
  async (dispatch: CoreDispatch): Promise<void> => {
    if (!(await dispatch(renewPrice()))) return;
    dispatch(setStage(undefined));
    showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
  };
