import { type ReadOnlyElement, type ScrollView, TextInput } from 'react-native';

/** For the label above a field, and the error below it. */
const ROOM_FOR_TEXT = 40;

/** Before this time, a page hasn't made room for the keyboard, and can't scroll far enough. */
const UNTIL_ROOM_IS_MADE_MS = 150;

let timer: ReturnType<typeof setTimeout> | undefined;

export function scrollToFieldSoon(): void {
  // Each rendered `KeyboardAvoidingView` calls this, but the page must scroll only once.
  clearTimeout(timer);
  timer = setTimeout(scrollToField, UNTIL_ROOM_IS_MADE_MS);
}

function scrollToField() {
  const field: ReadOnlyElement | null = TextInput.State.currentlyFocusedInput();
  const page = field && scrollerAround(field);
  if (!page) return;

  const own = field.getBoundingClientRect();
  const window = page.getBoundingClientRect();
  const untilLabel = own.top - ROOM_FOR_TEXT - window.top;
  const untilError = own.bottom + ROOM_FOR_TEXT - window.bottom;
  // If field, label and error don't all fit, the error is cut off first, and then the label.
  const missing = Math.max(own.bottom - window.bottom, Math.min(untilLabel, Math.max(untilError, 0)));
  if (missing) page.scrollTo({ y: Math.max(page.scrollTop + missing, 0), animated: true });
}

function scrollerAround({ parentElement }: ReadOnlyElement): (ReadOnlyElement & ScrollView) | null {
  if (!parentElement) return null;
  const isScroller = isScrollView(parentElement) && parentElement.scrollHeight > parentElement.clientHeight + 1;
  return isScroller ? parentElement : scrollerAround(parentElement);
}

/** React Native adds the `ScrollView`'s methods to its element. */
const isScrollView = (element: ReadOnlyElement): element is ReadOnlyElement & ScrollView =>
  'getScrollResponder' in element;
