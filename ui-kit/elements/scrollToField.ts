import { type ReadOnlyElement, type ScrollView, TextInput } from 'react-native';

/** A field's label stands above it, and its error below. */
const ROOM_FOR_TEXT = 40;

/**
 * Android's pages make room only once the keyboard is open, and an iPhone's with an animation that ends a little after the
 * keyboard's. Until then, a page scrolls no further than it could before.
 */
const UNTIL_ROOM_IS_MADE_MS = 150;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Scrolls to the field that has the cursor, unless it can be seen already, once its page has made room for the keyboard. */
export function scrollToFieldSoon(): void {
  // Each page that is open hears of the keyboard, and a field that gets the focus may change the keyboard's height.
  clearTimeout(timer);
  timer = setTimeout(scrollToField, UNTIL_ROOM_IS_MADE_MS);
}

function scrollToField() {
  // It is null once the field's page was left.
  const field: ReadOnlyElement | null = TextInput.State.currentlyFocusedInput();
  const page = field && scrollerAround(field);
  if (!page) return;

  const own = field.getBoundingClientRect();
  const window = page.getBoundingClientRect();
  const untilLabel = own.top - ROOM_FOR_TEXT - window.top;
  const untilError = own.bottom + ROOM_FOR_TEXT - window.bottom;
  // Where there is no room for both texts, the error gives way first, and then the label.
  const missing = Math.max(own.bottom - window.bottom, Math.min(untilLabel, Math.max(untilError, 0)));
  if (missing) page.scrollTo({ y: Math.max(page.scrollTop + missing, 0), animated: true });
}

/** The nearest page or list that scrolls up and down. */
function scrollerAround({ parentElement }: ReadOnlyElement): (ReadOnlyElement & ScrollView) | null {
  if (!parentElement) return null;
  const isScroller = isScrollView(parentElement) && parentElement.scrollHeight > parentElement.clientHeight + 1;
  return isScroller ? parentElement : scrollerAround(parentElement);
}

/** React Native gives the native view of a `ScrollView` that component's methods, too. */
const isScrollView = (element: ReadOnlyElement): element is ReadOnlyElement & ScrollView =>
  'getScrollResponder' in element;
