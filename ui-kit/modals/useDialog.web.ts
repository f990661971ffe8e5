import { useEffect, useId } from 'react';
import type { ViewProps } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';

const CONTROLS = 'button, input, textarea, select, a[href], [tabindex]';

const isReachable = (element: HTMLElement) =>
  element.checkVisibility() && !element.closest('[aria-hidden="true"], [inert]');

const topDialog = () => [...document.querySelectorAll<HTMLElement>('[aria-modal="true"]')].filter(isReachable).at(-1);

function keepFocusInside(dialog: HTMLElement, event: KeyboardEvent) {
  const controls = [...dialog.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) => control.tabIndex >= 0 && !control.matches(':disabled') && isReachable(control),
  );
  if (event.shiftKey) controls.reverse();
  const position = controls.findIndex((control) => control === document.activeElement);
  if (position >= 0 && position < controls.length - 1) return;
  event.preventDefault();
  controls[0]?.focus();
}

/** Holds the keyboard's focus in the uppermost overlay and lets Escape close it. Gives the properties for its root. */
export function useDialog(onRequestClose?: () => void): ViewProps {
  const id = useId();
  const requestClose = useEventCallback(() => onRequestClose?.());

  useEffect(() => {
    const dialog = document.getElementById(id);
    const opener = document.activeElement;
    if (!dialog) return;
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

  return { id, role: 'dialog', 'aria-modal': true, tabIndex: -1 };
}
