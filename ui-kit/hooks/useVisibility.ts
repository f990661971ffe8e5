import { useState } from 'react';

/** Returns the flag `visible`, at first false, and `toggleVisibility`, which reverses it. */
export function useVisibility() {
  const [visible, setVisible] = useState(false);
  return { visible, toggleVisibility: () => setVisible((wasVisible) => !wasVisible) };
}
