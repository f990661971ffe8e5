import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The height of the keyboard on iOS. Android resizes the window instead, and reports none. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const change = Keyboard.addListener('keyboardWillChangeFrame', ({ endCoordinates }) =>
      setHeight(endCoordinates.height),
    );
    const hide = Keyboard.addListener('keyboardWillHide', () => setHeight(0));
    return () => {
      change.remove();
      hide.remove();
    };
  }, []);

  return { height };
}
