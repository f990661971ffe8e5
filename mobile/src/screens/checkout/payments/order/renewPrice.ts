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

/** For an order that would be ready later than promised. Tells the customer the new time. */
export const resetPaymentOfLateOrder = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  dispatch(resetPaymentData());
  const ready = calendarPhrase(select.tally.promisedTime(getState()), {
    zone: select.user.storeTimezone(getState()),
    now: Date.now(),
  });
  // The time stands inside a sentence, so "Tomorrow" needs a small letter.
  showToast(t('checkout.readyLater', { time: ready.replace('Tomorrow', 'tomorrow') }), EToastTypes.ERROR);
};

/** Resolves with `true` if the payment can go on. */
export const renewPrice =
  () =>
  async (dispatch: CoreDispatch, getState: () => RootState): Promise<boolean> => {
    const wish = select.tally.decisionsKey(getState());
    const promisedTime = select.tally.promisedTime(getState());
    const pressedAt = Date.now();
    dispatch(setStage('paying'));
    await dispatch(priceOrder());
    // Retry once, because the connection may have broken while the phone slept.
    if (select.tally.data(getState()).error && !mustNotifyBeforePayment(getState())) await dispatch(priceOrder());

    const state = getState();
    const mustBeTold = mustNotifyBeforePayment(state);
    const hasSlept = select.checkout.isAsapSelected(state) && isTooLateToSend(pressedAt);
    const isLater = hasSlept || isMuchLaterThanPromised(promisedTime, select.tally.promisedTime(state));
    if (select.tally.isPayable(state) && select.tally.decisionsKey(state) === wish && !mustBeTold && !isLater)
      return true;
    dispatch(setStage(undefined));
    returnToCheckout();
    // Tell the customer about a later time or an outdated price. Checkout itself explains other problems.
    if (isLater) dispatch(resetPaymentOfLateOrder());
    else if (!mustBeTold && !select.tally.data(state).error) showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
    return false;
  };

/** The customer must press again, because Google Pay and Apple Pay must open directly after a press. */
export const renewPriceForNextPress =
  () =>
  async (dispatch: CoreDispatch): Promise<void> => {
    if (!(await dispatch(renewPrice()))) return;
    dispatch(setStage(undefined));
    showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
  };
