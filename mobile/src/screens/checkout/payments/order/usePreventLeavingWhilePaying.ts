/*
 * Cancels `beforeRemove` for the two back actions while an order is being paid; other actions, and
 * callers that pass `mayLeave`, get through.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const WAYS_BACK = ['GO_BACK', 'POP'];

/** Going back closes the screen, which can remove the gift cards from the payment. */
export function usePreventLeavingWhilePaying({ mayLeave = false } = {}) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // The thunk reads the store when the event fires, so payment changes need no re-render.
        const isPaying = dispatch((_, getState) => select.order.isBeingPaid(getState()));
        if (isPaying && !mayLeave && WAYS_BACK.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation, dispatch, mayLeave],
  );
}
