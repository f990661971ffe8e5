import { isBrowser, os } from '@corvane/platform';
import { use, useEffect, useRef } from 'react';
import { Keyboard, type LayoutChangeEvent, TextInput } from 'react-native';
import { PageScroller } from '../../screen/Screen';

/**
 * Scrolls the page to a form in a web view when the keyboard opens for one of the form's fields. An iPhone would scroll the
 * web view itself, which the library undoes for a view that doesn't scroll (`scrollViewDidScroll` in RNCWebViewImpl.m).
 * The form's box takes the result as its `onLayout`.
 */
export function useFormAboveKeyboard() {
  const page = use(PageScroller);
  const top = useRef(0);

  useEffect(() => {
    if (os !== 'ios' || isBrowser) return;
    let isOpenForForm = false;

    const opening = Keyboard.addListener('keyboardDidShow', () => {
      const wasOpenForForm = isOpenForForm;
      // The app's own fields have the focus of React Native, and those in a web view never have.
      isOpenForForm = !TextInput.State.currentlyFocusedInput();
      // It also opens anew between two fields of the form, where the customer may have scrolled on.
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
