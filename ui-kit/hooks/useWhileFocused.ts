import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Returns a function that calls `action` only while the component's screen is focused. Not needed for the `onPress` of
 * `Touchable` and `Text`, which already use this hook.
 */
export function useWhileFocused<Args extends unknown[]>(action?: (...args: Args) => void) {
  const screen = useContext(NavigationContext);

  return (...args: Args) => {
    // Do nothing if another screen has the focus. Otherwise, a quick double press could open two screens.
    if (screen?.isFocused() !== false) action?.(...args);
  };
}
