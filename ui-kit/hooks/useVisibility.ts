import { useState } from 'react';

/** Keeps the state of an element that can be shown and hidden. It is hidden at first. */
export function useVisibility() {
  const [visible, setVisible] = useState(false);
  return { visible, toggleVisibility: () => setVisible((wasVisible) => !wasVisible) };
}
