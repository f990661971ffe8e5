import { isBrowser } from '@corvane/platform';

/**
 * For a list that scrolls sideways. A browser scrolls to what gets the keyboard's focus only if nothing of it shows. A press
 * scrolls nothing here: the button would slip away from under the pointer.
 */
export const focusInSight = isBrowser && {
  onFocus({ target }: { target: unknown }) {
    const isByKeyboard = target instanceof HTMLElement && target.matches(':focus-visible');
    if (isByKeyboard) target.scrollIntoView({ inline: 'nearest', block: 'nearest' });
  },
};
