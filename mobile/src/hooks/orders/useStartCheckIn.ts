import { checkInWithMultipleOrders } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '../../store/hooks';

/** The press handler of a check-in button. A listener opens the check-in's screens. */
export function useStartCheckIn(orderId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  return () => {
    // The listener's loader takes the focus at once, so a second press starts no second check-in.
    if (navigation.isFocused()) dispatch(checkInWithMultipleOrders({ orderId }));
  };
}
