import { isMuchLaterThanPromised } from '@corvane/core';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { mustNotifyBeforePayment } from '../pricing/mustNotifyBeforePayment';
import { useKeepPriceCurrent } from '../pricing/useKeepPriceCurrent';
import { returnToCheckout } from './order/checkoutNavigation';
import { resetPaymentOfLateOrder } from './order/renewPrice';

/** Closes a payment page if the customer must see a change, such as a higher price. Keeps the price current. */
export function useCloseWhenOrderChanges(): void {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const isInFront = useIsFocused();
  useKeepPriceCurrent();
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  const wish = useTimeDependentSelector(select.tally.decisionsKey);
  const promisedTime = useAppSelector(select.tally.promisedTime);
  const [openedFor] = useState({ wish, promisedTime });
  const mustReview = useTimeDependentSelector(mustNotifyBeforePayment);
  const isLater = useTimeDependentSelector((state) =>
    isMuchLaterThanPromised(openedFor.promisedTime, select.tally.promisedTime(state)),
  );
  const mustClose = mustReview || isLater || wish !== openedFor.wish;

  useEffect(() => {
    if (!mustClose || !isInFront || isBeingPaid) return;
    if (!isLater) return goBack();
    returnToCheckout();
    dispatch(resetPaymentOfLateOrder());
  }, [mustClose, isLater, isInFront, isBeingPaid, goBack, dispatch]);
}
