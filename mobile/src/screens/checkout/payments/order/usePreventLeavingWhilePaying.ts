import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * Prevents going back during a payment, because some pages change the payment when they close. For example, the gift
 * card page removes the gift cards.
 */
export function usePreventLeavingWhilePaying({ mayLeave = false } = {}) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const isPaying = dispatch((_, getState) => select.order.isBeingPaid(getState()));
        if (isPaying && !mayLeave && WAYS_BACK.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation, dispatch, mayLeave],
  );
}
