import { useEffect, useId, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { isReachable, topDialog } from '../accessibility/isReachable';
import { useEventCallback } from '../hooks/useEventCallback';
import { useCloseOnBack } from './useCloseOnBack';

const CONTROLS = 'button, input, textarea, select, a[href], [tabindex]';

function keepFocusInside(dialog: HTMLElement, event: KeyboardEvent) {
  const controls = [...dialog.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) => control.tabIndex >= 0 && !control.matches(':disabled') && isReachable(control),
  );
  // By position in the page: the browser also stops at scrolling texts, which are no controls.
  const focused = document.activeElement;
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  if (
    focused &&
    dialog.contains(focused) &&
    controls.some((control) => focused.compareDocumentPosition(control) & ahead)
  )
    return;
  event.preventDefault();
  (controls.at(event.shiftKey ? -1 : 0) ?? dialog).focus();
}

function nameAfterHeading(dialog: HTMLElement | null) {
  const heading = dialog?.querySelector('[role="heading"]');
  if (!dialog || !heading || dialog.hasAttribute('aria-label')) return;
  heading.id ||= `${dialog.id}-title`;
  dialog.setAttribute('aria-labelledby', heading.id);
}

/** Holds the keyboard's focus in the uppermost overlay and lets Escape or back close it. Gives its root's props. */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const id = useId();
  const lastFocused = useRef<Element>(null);
  const requestClose = useEventCallback(useCloseOnBack(onRequestClose));

  useEffect(() => {
    const dialog = document.getElementById(id);
    const opener = document.activeElement;
    if (!dialog) return;
    dialog.style.outline = 'none';
    if (!dialog.contains(opener)) dialog.focus({ preventScroll: true });

    const handleKey = (event: KeyboardEvent) => {
      if (topDialog() !== dialog) return;
      if (event.key === 'Tab') keepFocusInside(dialog, event);
      if (event.key === 'Escape' && !event.repeat) requestClose();
    };
    // On the way down, because text fields let no key pass upwards.
    document.addEventListener('keydown', handleKey, true);
    return () => {
      document.removeEventListener('keydown', handleKey, true);
      if (opener instanceof HTMLElement && document.activeElement === document.body)
        opener.focus({ preventScroll: true });
    };
  }, [id, requestClose]);

  // A later render may bring the heading, or take away the control that had the focus.
  useEffect(() => {
    const dialog = document.getElementById(id);
    nameAfterHeading(dialog);
    // While the focus moves from one field to the next, it is on the body too.
    const isFocusLost = document.activeElement === document.body && lastFocused.current?.isConnected === false;
    if (isFocusLost) dialog?.focus({ preventScroll: true });
  });

  const noteFocus = () => {
    lastFocused.current = document.activeElement;
  };
  return { id, role: 'dialog', 'aria-modal': true, tabIndex: -1, onFocus: noteFocus };
}
