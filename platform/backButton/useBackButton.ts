import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from './onBackPress';

/**
 * Handles the back button of Android and of browsers. If the handler returns true, older handlers aren't called. In a
 * screen, pass `useIsFocused()` as `isActive`. Otherwise, the screen could handle Back while another screen covers it.
 */
export function useBackButton(handler: () => boolean, isActive = true): void {
  const handlePress = useEffectEvent(handler);
  useEffect(() => (isActive ? onBackPress(() => handlePress()) : undefined), [isActive]);
}
