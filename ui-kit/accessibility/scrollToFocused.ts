import { isBrowser } from '@corvane/platform';

/** Props for a horizontal list. In browsers, the list then scrolls to the item that gets the keyboard focus. */
export const scrollToFocusedProps = isBrowser && {
  onFocus({ target }: { target: unknown }) {
    // A press can also focus an item. Don't scroll then, because the item would move away from under the pointer.
    const isByKeyboard = target instanceof HTMLElement && target.matches(':focus-visible');
    if (isByKeyboard) target.scrollIntoView({ inline: 'nearest', block: 'nearest' });
  },
};
