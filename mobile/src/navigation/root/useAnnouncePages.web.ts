import { ignoreKeysBriefly } from '@corvane/platform';
import { isReachable, isReachableAndEnabled } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { navigationRef } from '../../config/navigation/navigationRef';
import { FIRST_SCREENS } from '../../config/navigation/stackRoutes';
import { tabs } from '../../config/navigation/tabs';
import { restoreLostFocus } from './restoreLostFocus';

/** How long to wait before each attempt to find a page's heading, which may still be loading. */
const RETRY_MS = 100;

/** After the last attempt to find a page's heading, the page itself gets the focus. */
const MAX_ATTEMPTS = 100;

const findHeading = () =>
  // Covered pages stay in the document, so skip their headings.
  [...document.querySelectorAll<HTMLElement>('[role="heading"], [aria-modal][aria-label]')].find(isReachable);

const findPage = () => [...document.querySelectorAll<HTMLElement>('[role="main"], [aria-modal]')].find(isReachable);

function getPageName(routeName: string | undefined, heading: HTMLElement | undefined) {
  const tab = tabs.find(({ name }) => FIRST_SCREENS[name].some((first) => first === routeName));
  return tab?.title ?? heading?.getAttribute('aria-label') ?? heading?.textContent;
}

/** Excludes tabs inside a page or a modal. */
const TAB_BAR = '[role="tablist"]:not([role="main"] *, [aria-modal] *)';

/** Tab is handled at `keyup`, because the target of its `keydown` is the previously focused control. */
const KEYS_BY_EVENT: Partial<Record<string, string[]>> = { keydown: ['Enter', ' '], keyup: ['Tab'] };

/** The pressed control gets the focus again when the customer returns to the page. */
function getPressedControl(event: Event) {
  const { target, type } = event;
  if (event instanceof KeyboardEvent && !KEYS_BY_EVENT[type]?.includes(event.key)) return undefined;
  const control = target instanceof Element && target.closest<HTMLElement>('a, button, input, [tabindex="0"]');
  // Leave out text fields, which would open the on-screen keyboard, and the tab bar, which isn't part of a page.
  return control && !control.matches(`input, textarea, ${TAB_BAR} *`) ? control : undefined;
}

const isBefore = (one: Element, other: Element) =>
  !!(one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING);

/** The new page may have taken the focus itself, for example for a text field. */
function isFocusTaken(focusedBefore: Element | null) {
  const focused = document.activeElement;
  if (!focused || focused === document.body || !isReachable(focused)) return false;
  const hasMoved = focused !== focusedBefore;
  // The new page may have focused a text field or a modal before `focusedBefore` was set.
  const isInFieldOrModal = !!focused.closest('[aria-modal], dialog, input');
  return hasMoved || isInFieldOrModal;
}

/** By default, headings have level 2 for screen readers. */
function markAsMainHeading(heading: HTMLElement) {
  if (heading.matches('[role="heading"]')) heading.setAttribute('aria-level', '1');
}

function focusHeading(heading: HTMLElement) {
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  heading.focus({ preventScroll: true });

  // By default, Tab only moves down. Let Tab also reach the "skip to the bottom" button above the heading.
  const skip = [...document.querySelectorAll<HTMLElement>('.skip')].filter(isReachable).at(-1);
  heading.onkeydown = (event) => {
    if (event.key !== 'Tab' || event.shiftKey || !skip || !isBefore(skip, heading)) return;
    event.preventDefault();
    skip.focus();
  };
}

/** For keyboards and screen readers: focuses a new page's heading or, on the way back, the last pressed control. */
export function useAnnouncePages(isNavigationReady: boolean) {
  const wasAnythingFocused = useRef(false);

  useEffect(() => {
    const noteFocus = () => (wasAnythingFocused.current = true);
    document.addEventListener('focusin', noteFocus, { once: true });
    return () => document.removeEventListener('focusin', noteFocus);
  }, []);

  useEffect(() => {
    const navigation = navigationRef.current;
    if (!isNavigationReady || !navigation) return;

    const appName = document.title;
    const pressedByRoute = new Map<string | undefined, WeakRef<HTMLElement>>();
    let route = navigation.getCurrentRoute();
    let timer: ReturnType<typeof setTimeout>;
    let titleTimer: ReturnType<typeof setTimeout>;
    let isPageComing = false;

    function updateTitle() {
      const heading = findHeading();
      const name = getPageName(route?.name, heading);
      document.title = name ? `${name} – ${appName}` : appName;
      return heading;
    }

    function rememberPress(event: Event) {
      const control = getPressedControl(event);
      if (control) pressedByRoute.set(route?.key, new WeakRef(control));
      // A press may change the page's heading, such as from delivery to pickup.
      clearTimeout(titleTimer);
      titleTimer = setTimeout(updateTitle, RETRY_MS);
    }

    function announcePage(moveFocus?: (heading: HTMLElement) => void, attemptsLeft = MAX_ATTEMPTS) {
      clearTimeout(timer);
      timer = setTimeout(() => {
        const heading = updateTitle();
        if (!heading && attemptsLeft > 1) return announcePage(moveFocus, attemptsLeft - 1);
        isPageComing = false;
        if (heading) markAsMainHeading(heading);
        const start = heading ?? findPage();
        if (start) moveFocus?.(start);
      }, RETRY_MS);
    }

    function handleRouteChange() {
      const previous = route;
      route = navigation?.getCurrentRoute();
      if (route?.key === previous?.key) return;
      const focusedBefore = document.activeElement;
      isPageComing = true;
      // Also move the focus after a touch, which may come from a screen reader that reads the focused element.
      announcePage((heading) => {
        if (isFocusTaken(focusedBefore)) return;
        const pressed = pressedByRoute.get(route?.key)?.deref();
        if (!pressed || !isReachableAndEnabled(pressed)) return focusHeading(heading);
        pressed.focus({ preventScroll: true });
        ignoreKeysBriefly();
      });
    }

    const focusIfLost = (heading: HTMLElement) => isFocusTaken(document.body) || focusHeading(heading);

    // A button that was focused during the app's start, such as a retry button, may be gone now.
    announcePage(wasAnythingFocused.current ? focusIfLost : undefined);
    const stopRestoringFocus = restoreLostFocus(
      () => isPageComing,
      () => announcePage(focusIfLost),
    );
    const stopListening = navigation.addListener('state', handleRouteChange);
    document.addEventListener('click', rememberPress, true);
    document.addEventListener('keydown', rememberPress, true);
    document.addEventListener('keyup', rememberPress, true);

    return () => {
      clearTimeout(timer);
      clearTimeout(titleTimer);
      stopRestoringFocus();
      stopListening();
      document.removeEventListener('click', rememberPress, true);
      document.removeEventListener('keydown', rememberPress, true);
      document.removeEventListener('keyup', rememberPress, true);
      document.title = appName;
    };
  }, [isNavigationReady]);
}
