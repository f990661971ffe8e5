import { isBrowser } from '@corvane/platform';

/** In browsers, a horizontal list with these props scrolls to the item that gets the keyboard focus. */
export const scrollToFocusedProps = isBrowser && {
  onFocus({ target }: { target: unknown }) {
    // Don't scroll after a press, which also focuses the item, because it must not move away from under the pointer.
    const isByKeyboard = target instanceof HTMLElement && target.matches(':focus-visible');
    if (isByKeyboard) target.scrollIntoView({ inline: 'nearest', block: 'nearest' });
  },
};
