import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';

/** For a press that does more than navigate. A second press finds the screen covered or closing, and does nothing. */
export function useWhileFocused<Args extends unknown[]>(action: (...args: Args) => void) {
  const navigation = useNavigation();
  return useEventCallback((...args: Args) => {
    if (navigation.isFocused()) action(...args);
  });
}
