import { useState } from 'react';

/**
 * Stores whether an element, such as a date picker, is visible. Unused by the app, but part of the public API of
 * `ui-kit`.
 */
export function useVisibility() {
  const [visible, setVisible] = useState(false);
  return { visible, toggleVisibility: () => setVisible((wasVisible) => !wasVisible) };
}
