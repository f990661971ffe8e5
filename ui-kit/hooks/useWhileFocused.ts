import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Calls `action` only while the component's screen is focused. `Touchable` and `Text` use this already. */
export function useWhileFocused<Args extends unknown[]>(action?: (...args: Args) => void) {
  const screen = useContext(NavigationContext);

  return (...args: Args) => {
    // Ignore presses on a covered screen. Otherwise, a quick double press could open two screens.
    if (screen?.isFocused() !== false) action?.(...args);
  };
}
