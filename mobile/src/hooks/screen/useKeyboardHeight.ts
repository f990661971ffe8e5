import { os } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';

/** Android has no events before the keyboard opens or closes, only afterwards. */
const [OPENS, CLOSES] =
  os === 'ios'
    ? (['keyboardWillChangeFrame', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** iOS reports a height even for a closed keyboard, so check the keyboard's position. */
const isClosed = ({ screenY }: KeyboardMetrics) =>
  // With the iOS setting "Prefer Cross-Fade Transitions", the `screenY` of a closed keyboard is 0.
  os === 'ios' && (screenY === 0 || screenY >= Dimensions.get('window').height);

/** The returned `height` is 0 at first, even if the keyboard is already open. */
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
