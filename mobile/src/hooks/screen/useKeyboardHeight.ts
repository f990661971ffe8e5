import { os } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';

/** Android tells of its keyboard only once it has opened or closed. */
const [OPENS, CLOSES] =
  os === 'ios'
    ? (['keyboardWillChangeFrame', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * An iPhone also tells of a closed keyboard's frame, which keeps its height and lies below the screen. With the setting "Prefer
 * Cross-Fade Transitions", its `screenY` is 0.
 */
const isClosed = ({ screenY }: KeyboardMetrics) =>
  os === 'ios' && (screenY === 0 || screenY >= Dimensions.get('window').height);

/** The height of the open keyboard, else 0. */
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
