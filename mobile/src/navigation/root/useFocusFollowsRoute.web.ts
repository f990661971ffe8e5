import { isReachable } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { navigationRef } from '../../config/navigation/navigationRef';

/** Puts the focus where it was when the screen in front was left, or else before that screen's first control. */
function focusFrontScreen(lastFocused?: HTMLElement) {
  if (lastFocused && isReachable(lastFocused)) return lastFocused.focus({ preventScroll: true });

  const screen = [...document.querySelectorAll<HTMLElement>('[data-screen] > *')].filter(isReachable).at(-1);
  const focused = document.activeElement;
  // A sheet or a field may have taken the focus already.
  if (!screen || (focused?.closest('[aria-modal], dialog, input') && isReachable(focused))) return;
  screen.tabIndex = -1;
  screen.style.outline = 'none';
  screen.focus({ preventScroll: true });
}

/**
 * Lets the keyboard's focus follow the customer into a screen and back. Nothing happens after a tap or a click, where
 * moving the focus would cost a layout and could open the on-screen keyboard.
 */
export function useFocusFollowsRoute(isNavigationReady: boolean) {
  useEffect(() => {
    const navigation = navigationRef.current;
    if (!isNavigationReady || !navigation) return;

    const lastFocusedByRoute = new Map<string | undefined, WeakRef<HTMLElement>>();
    let routeKey = navigation.getCurrentRoute()?.key;
    let usesKeys = false;

    function noteKey({ target }: KeyboardEvent) {
      usesKeys = true;
      // The tab bar belongs to no screen.
      if (target instanceof HTMLElement && target !== document.body && !target.closest('[role="tablist"]'))
        lastFocusedByRoute.set(routeKey, new WeakRef(target));
    }

    function notePointer() {
      usesKeys = false;
    }

    const stopListening = navigation.addListener('state', () => {
      const previousKey = routeKey;
      routeKey = navigation.getCurrentRoute()?.key;
      if (usesKeys && routeKey !== previousKey)
        requestAnimationFrame(() => focusFrontScreen(lastFocusedByRoute.get(routeKey)?.deref()));
    });
    document.addEventListener('keydown', noteKey, true);
    document.addEventListener('pointerdown', notePointer, true);

    return () => {
      stopListening();
      document.removeEventListener('keydown', noteKey, true);
      document.removeEventListener('pointerdown', notePointer, true);
    };
  }, [isNavigationReady]);
}
