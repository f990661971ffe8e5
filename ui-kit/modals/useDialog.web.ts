import { useEffect, useId, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { findTopDialog, isReachable } from '../accessibility/isReachable';
import { useEventCallback } from '../hooks/useEventCallback';
import { useCloseOnBack } from './useCloseOnBack';

const CONTROLS = 'button, input, textarea, select, a[href], [tabindex]';

function keepFocusInside(dialog: HTMLElement, event: KeyboardEvent) {
  const controls = [...dialog.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) => control.tabIndex >= 0 && !control.matches(':disabled') && isReachable(control),
  );
  const focused = document.activeElement;
  // Compare positions in the document, because Tab also focuses scrollable texts, which aren't in `controls`.
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  // If the dialog has another control ahead, the browser itself moves the focus there.
  if (
    focused &&
    dialog.contains(focused) &&
    controls.some((control) => focused.compareDocumentPosition(control) & ahead)
  )
    return;
  // At the end of the dialog, go on at its other end. Otherwise, Tab would leave the dialog.
  event.preventDefault();
  (controls.at(event.shiftKey ? -1 : 0) ?? dialog).focus();
}

function nameAfterHeading(dialog: HTMLElement | null) {
  const heading = dialog?.querySelector('[role="heading"]');
  if (!dialog || !heading || dialog.hasAttribute('aria-label')) return;
  heading.id ||= `${dialog.id}-title`;
  dialog.setAttribute('aria-labelledby', heading.id);
}

/** Keeps the focus in the topmost overlay, which Escape and Back close. Returns its root element's props. */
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
      if (findTopDialog() !== dialog) return;
      if (event.key === 'Tab') keepFocusInside(dialog, event);
      if (event.key === 'Escape' && !event.repeat) requestClose();
    };
    // In the capture phase, because text fields stop the event's bubbling.
    document.addEventListener('keydown', handleKey, true);
    return () => {
      document.removeEventListener('keydown', handleKey, true);
      if (opener instanceof HTMLElement && document.activeElement === document.body)
        opener.focus({ preventScroll: true });
    };
  }, [id, requestClose]);

  // After every render, because it can add the dialog's heading or remove the focused control.
  useEffect(() => {
    const dialog = document.getElementById(id);
    nameAfterHeading(dialog);
    const wasFocusedControlRemoved = lastFocused.current?.isConnected === false;
    const hasNoFocus = document.activeElement === document.body;
    if (wasFocusedControlRemoved && hasNoFocus) dialog?.focus({ preventScroll: true });
  });

  const noteFocus = () => {
    lastFocused.current = document.activeElement;
  };
  return { id, role: 'dialog', 'aria-modal': true, tabIndex: -1, onFocus: noteFocus };
}
