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

/** Says when an order that can't be had soon any more would be ready. */
export const showLaterTimeToast = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  // Otherwise their page takes gift cards off as it closes, and its message covers this one.
  dispatch(resetPaymentData());
  const ready = calendarPhrase(select.tally.promisedTime(getState()), {
    zone: select.user.storeTimezone(getState()),
    now: Date.now(),
  });
  // The phrase can also stand alone, and so begins with a capital.
  showToast(t('checkout.readyLater', { time: ready.replace('Tomorrow', 'tomorrow') }), EToastTypes.ERROR);
};

/**
 * A price can run out just before the press that pays it, and a card that was typed by then can't be asked for again.
 * So the payment waits for the new price. Answers whether the customer can pay that without a word: they are told of a
 * higher one, of a much later order, and of one that can't be had.
 */
export const renewPrice =
  () =>
  async (dispatch: CoreDispatch, getState: () => RootState): Promise<boolean> => {
    const wish = select.tally.wish(getState());
    const promisedTime = select.tally.promisedTime(getState());
    const pressedAt = Date.now();
    dispatch(setStage('paying'));
    await dispatch(priceOrder());
    // A call that was under way when the phone fell asleep fails soon after the return.
    if (select.tally.data(getState()).error && !mustNotifyBeforePayment(getState())) await dispatch(priceOrder());

    const state = getState();
    const isTold = mustNotifyBeforePayment(state);
    const hasSlept = select.checkout.isAsapSelected(state) && isTooLateToSend(pressedAt);
    const isLater = hasSlept || isMuchLaterThanPromised(promisedTime, select.tally.promisedTime(state));
    if (select.tally.isPayable(state) && select.tally.wish(state) === wish && !isTold && !isLater) return true;
    dispatch(setStage(undefined));
    returnToCheckout();
    if (isLater) dispatch(showLaterTimeToast());
    else if (!isTold && !select.tally.data(state).error) showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
    return false;
  };

/** For a wallet, whose sheet opens with an amount and so can't wait for a price: it opens at the next press. */
export const renewPriceForNextPress =
  () =>
  async (dispatch: CoreDispatch): Promise<void> => {
    if (!(await dispatch(renewPrice()))) return;
    dispatch(setStage(undefined));
    showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
  };
