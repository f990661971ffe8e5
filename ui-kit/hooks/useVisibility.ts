import { useState } from 'react';

export function useVisibility() {
  const [visible, setVisible] = useState(false);
  return { visible, toggleVisibility: () => setVisible((wasVisible) => !wasVisible) };
}
