import { os } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';

/** The keyboard events to listen to. Android has no events before the keyboard opens or closes, only afterwards. */
const [OPENS, CLOSES] =
  os === 'ios'
    ? (['keyboardWillChangeFrame', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * True if an iPhone's keyboard is closed. iOS reports a height even for a closed keyboard, so check its position
 * instead.
 */
const isClosed = ({ screenY }: KeyboardMetrics) =>
  // With the iOS setting "Prefer Cross-Fade Transitions", the `screenY` of a closed keyboard is 0.
  os === 'ios' && (screenY === 0 || screenY >= Dimensions.get('window').height);

/**
 * Returns an object with the keyboard's `height`, which is 0 while the keyboard is closed. Starts with 0, even if the
 * keyboard is already open.
 */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const change = Keyboard.addListener(OPENS, ({ endCoordinates }) =>
      setHeight(isClosed(endCoordinates) ? 0 : endCoordinates.height),
    );
    const hide = Keyboard.addListener(CLOSES, () => setHeight(0));
    return () => {
      change.remove();
      hide.remove();
    };
  }, []);

  return { height };
}
