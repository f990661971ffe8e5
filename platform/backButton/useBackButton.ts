import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './onBackPress';

/**
 * Handles Android's back button and the browser's. The handler returns true if it has handled the press. If several are
 * active, the one that became active last is called first. Screens pass `useIsFocused()`, because they stay mounted
 * below others.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const handlePress = useEffectEvent(handler);
  useEffect(() => (isActive ? onBackPress(() => handlePress()) : undefined), [isActive]);
}
