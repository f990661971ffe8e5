import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './onBackPress';

/**
 * Hears Android's back button, and the browser's. The handler answers true when it has taken the press; the one that
 * became active last is asked first. A screen stays mounted under others, so it passes `useIsFocused()`.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const handlePress = useEffectEvent(handler);
  useEffect(() => (isActive ? onBackPress(() => handlePress()) : undefined), [isActive]);
}
