import { isBrowser, os } from '@corvane/platform';
import { use, useEffect, useRef } from 'react';
import { Keyboard, type LayoutChangeEvent, TextInput } from 'react-native';
import { ScrollViewRefContext } from '../../screen/Screen';

/** On iPhones, keeps the card form above the keyboard. Pass the result as `onLayout` of the form's container. */
export function useFormAboveKeyboard() {
  const page = use(ScrollViewRefContext);
  const top = useRef(0);

  useEffect(() => {
    // Android and browsers scroll to the focused field themselves.
    if (os !== 'ios' || isBrowser) return;
    let isOpenForForm = false;

    const opening = Keyboard.addListener('keyboardDidShow', () => {
      const wasOpenForForm = isOpenForForm;
      // The form is in a web view. If no native text field has the focus, the keyboard has opened for the form.
      isOpenForForm = !TextInput.State.currentlyFocusedInput();
      // Moving to the form's next field also causes this event. Don't scroll again then.
      if (isOpenForForm && !wasOpenForForm) page?.current?.scrollTo({ y: top.current });
    });
    const closing = Keyboard.addListener('keyboardDidHide', () => (isOpenForForm = false));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, [page]);

  return ({ nativeEvent }: LayoutChangeEvent) => {
    top.current = nativeEvent.layout.y;
  };
}
