import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './onBackPress';

/**
 * If the handler returns true, older ones aren't called. In a screen, pass `useIsFocused()` as `isActive`, so that a
 * covered screen ignores Back.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const handlePress = useEffectEvent(handler);
  useEffect(() => (isActive ? onBackPress(() => handlePress()) : undefined), [isActive]);
}
