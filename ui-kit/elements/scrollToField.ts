import { type ReadOnlyElement, type ScrollView, TextInput } from 'react-native';

/** The space to keep visible above a field for its label, and below it for its error. */
const ROOM_FOR_TEXT = 40;

/** The time after which a page has made room for the keyboard. Before that, it can't scroll far enough. */
const UNTIL_ROOM_IS_MADE_MS = 150;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Waits until the page has made room for the keyboard, and then scrolls to the focused field. */
export function scrollToFieldSoon(): void {
  // Restart the timer, so that the page scrolls only once. Each rendered `KeyboardAvoidingView` calls this function
  // when the keyboard opens.
  clearTimeout(timer);
  timer = setTimeout(scrollToField, UNTIL_ROOM_IS_MADE_MS);
}

function scrollToField() {
  // `null` if no field has the focus any more, for example because the customer has left the page.
  const field: ReadOnlyElement | null = TextInput.State.currentlyFocusedInput();
  const page = field && scrollerAround(field);
  if (!page) return;

  const own = field.getBoundingClientRect();
  const window = page.getBoundingClientRect();
  const untilLabel = own.top - ROOM_FOR_TEXT - window.top;
  const untilError = own.bottom + ROOM_FOR_TEXT - window.bottom;
  // How far to scroll to show the field, its label and its error message. If they don't all fit, the message is cut off
  // first, and then the label.
  const missing = Math.max(own.bottom - window.bottom, Math.min(untilLabel, Math.max(untilError, 0)));
  if (missing) page.scrollTo({ y: Math.max(page.scrollTop + missing, 0), animated: true });
}

/** Returns the nearest parent that scrolls vertically, or `null`. */
function scrollerAround({ parentElement }: ReadOnlyElement): (ReadOnlyElement & ScrollView) | null {
  if (!parentElement) return null;
  const isScroller = isScrollView(parentElement) && parentElement.scrollHeight > parentElement.clientHeight + 1;
  return isScroller ? parentElement : scrollerAround(parentElement);
}

/**
 * True for the element of a `ScrollView`. React Native adds the component's methods to this element, such as
 * `getScrollResponder`.
 */
const isScrollView = (element: ReadOnlyElement): element is ReadOnlyElement & ScrollView =>
  'getScrollResponder' in element;
