import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Returns a function that calls `action`, unless the component's screen is covered or closing. So a second quick press
 * does nothing if the first one has already opened another screen. `Touchable` and `Text` already use this.
 */
export function useWhileFocused<Args extends unknown[]>(action?: (...args: Args) => void) {
  const screen = useContext(NavigationContext);

  return (...args: Args) => {
    if (screen?.isFocused() !== false) action?.(...args);
  };
}
