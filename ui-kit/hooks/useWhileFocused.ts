import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Returns a handler that does nothing if its screen is covered or closing, for example at the second of two quick
 * presses. All pressable components of the kit already use this.
 */
export function useWhileFocused<Args extends unknown[]>(action?: (...args: Args) => void) {
  const screen = useContext(NavigationContext);

  return (...args: Args) => {
    if (screen?.isFocused() !== false) action?.(...args);
  };
}
