import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    const show = Keyboard.addListener('keyboardDidShow', () => setIsShown(true));
    const hide = Keyboard.addListener('keyboardDidHide', () => {
      // Android's back button hides the keyboard without leaving the field, whose typed amount would then not count.
      Keyboard.dismiss();
      setIsShown(false);
    });
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);

  return isShown;
}
