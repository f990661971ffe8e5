import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** Closes a payment page when the price or the customer that it was opened for is gone. Checkout then prices again. */
export function useCloseWithPrice(): void {
  const { goBack } = useNavigation();
  const isInFront = useIsFocused();
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  const priceId = useAppSelector((state) => (select.tally.isPriced(state) ? select.tally.idempotentId(state) : ''));
  const customerId = useAppSelector(select.user.customerId);
  const [openedFor] = useState({ priceId, customerId });
  const isGone = priceId !== openedFor.priceId || customerId !== openedFor.customerId;

  useEffect(() => {
    if (isGone && isInFront && !isBeingPaid) goBack();
  }, [isGone, isInFront, isBeingPaid, goBack]);
}
