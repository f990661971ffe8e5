import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Gives a handler that does nothing once its screen is covered or closing, as at the second of two quick presses. All that
 * is pressable in the kit has it already.
 */
export function useWhileFocused<Args extends unknown[]>(action?: (...args: Args) => void) {
  const screen = useContext(NavigationContext);

  return (...args: Args) => {
    if (screen?.isFocused() !== false) action?.(...args);
  };
}
