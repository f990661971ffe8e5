import { isBrowser } from '@corvane/platform';

/**
 * Props for a horizontal list in a browser: scrolls an item fully into view when the keyboard focuses it. A press
 * doesn't scroll, or else the button would move away from under the pointer.
 */
export const scrollToFocusedProps = isBrowser && {
  onFocus({ target }: { target: unknown }) {
    const isByKeyboard = target instanceof HTMLElement && target.matches(':focus-visible');
    if (isByKeyboard) target.scrollIntoView({ inline: 'nearest', block: 'nearest' });
  },
};
