import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './onBackPress';

/**
 * Handles Android's back button and the browser's. The handler returns true if it has handled the press. If several
 * handlers are active, the one that became active last is called first. In a screen, pass `useIsFocused()` as
 * `isActive`, because screens stay mounted behind others.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const handlePress = useEffectEvent(handler);
  useEffect(() => (isActive ? onBackPress(() => handlePress()) : undefined), [isActive]);
}
