import { isBrowser, os } from '@corvane/platform';
import { use, useEffect, useRef } from 'react';
import { Keyboard, type LayoutChangeEvent, TextInput } from 'react-native';
import { PageScroller } from '../../screen/Screen';

/**
 * On iPhones, scrolls the page to the card form when the keyboard opens for one of the form's fields. The form's web
 * view can't do this itself, because `react-native-webview` undoes all scrolling if `scrollEnabled` is false
 * (`scrollViewDidScroll` in RNCWebViewImpl.m). Pass the returned function as `onLayout` of the form's container.
 */
export function useFormAboveKeyboard() {
  const page = use(PageScroller);
  const top = useRef(0);

  useEffect(() => {
    if (os !== 'ios' || isBrowser) return;
    let isOpenForForm = false;

    const opening = Keyboard.addListener('keyboardDidShow', () => {
      const wasOpenForForm = isOpenForForm;
      // If none of the app's own text fields has the focus, the keyboard has opened for a field in the web view.
      isOpenForForm = !TextInput.State.currentlyFocusedInput();
      // Don't scroll when the customer moves from one field of the form to the next. The keyboard reports that it has
      // opened then, too, but the customer may have scrolled the page since.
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
