import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * Keeps the customer on a gift-card screen while its payment runs. Leaving drops the applied gift cards, and the
 * phone's wallet would then be charged more than its sheet has shown.
 */
export function useStayWhilePaying() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const isPaying = dispatch((_, getState) => select.payment.isPlacingOrder(getState()));
        if (isPaying && WAYS_BACK.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation, dispatch],
  );
}
