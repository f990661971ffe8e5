import { ignoreKeysBriefly } from '@corvane/platform';
import { isReachable, isReachableAndEnabled } from '@corvane/ui-kit';

/** How long to wait if the focused control was removed. Often, a new control replaces it a moment later. */
const SETTLE_MS = 150;

/** How long to wait for a disabled control, which gets the focus back if it is enabled by then. */
const MAX_WAIT_MS = 1000;

const PAGE = '[role="main"], [aria-modal]';

/** Excludes text fields, because focusing them would open the on-screen keyboard. */
const CONTROL = 'a, button, [tabindex="0"]:not(input, textarea)';

const findFocused = () => (document.activeElement === document.body ? null : document.activeElement);

/** If `control` is still usable, the customer has probably moved the focus away, for example by a click elsewhere. */
const wasLeftByCustomer = (control: Element) =>
  // A disabled or hidden text field must not get the focus back, because this would open the on-screen keyboard.
  isReachableAndEnabled(control) || (control.isConnected && control.matches('input, textarea'));

/** `findNearest` starts its search behind the node `after`, or else at the start of `within`. */
type Place = { after: Node | null; within: Node };

function findPlace(control: Element, changes: MutationRecord[]): Place | undefined {
  if (control.isConnected) return { after: control, within: control };
  const removal = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(control)));
  return removal && { after: removal.previousSibling, within: removal.target };
}

/** Returns the next control, or else the page's last control. */
function findNearest({ after, within }: Place): HTMLElement | undefined {
  const page = within instanceof Element && isReachable(within) && within.closest(PAGE);
  if (!page) return undefined;

  const controls = [...page.querySelectorAll<HTMLElement>(CONTROL)].filter(isReachableAndEnabled);
  const start = after?.isConnected ? after : within;
  const next = controls.find(
    (control) =>
      start.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING &&
      (start === within || !start.contains(control)),
  );
  return next ?? controls.at(-1);
}

/** For browsers. Focuses the nearest control, or else calls `focusHeading`. Returns a cleanup function. */
export function restoreLostFocus(isPageComing: () => boolean, focusHeading: () => void): () => void {
  // A control that is already focused sends no further `focusin` event.
  let focused = findFocused();
  let place: Place | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function noteFocus({ target }: Event) {
    focused = target instanceof Element ? target : null;
    place = undefined;
    clearTimeout(timer);
    timer = undefined;
  }

  function restoreFocus() {
    timer = undefined;
    if (!focused || findFocused() || isPageComing()) return;
    // If the control is only disabled, don't focus another one, which the customer's next key press could trigger.
    if (isReachable(focused) && !isReachableAndEnabled(focused)) return;
    const isHeading = focused.matches('[role="heading"]');
    const nearest = isReachableAndEnabled(focused)
      ? (focused as HTMLElement)
      : place && !isHeading && findNearest(place);
    if (!nearest) return focusHeading();
    nearest.focus({ preventScroll: true });
    ignoreKeysBriefly();
  }

  const observer = new MutationObserver((changes) => {
    // The customer can also remove the focus, for example by a click on the page's background.
    if (!focused || findFocused() || (!place && wasLeftByCustomer(focused))) return;
    place ??= findPlace(focused, changes);
    timer ??= setTimeout(restoreFocus, focused.isConnected ? MAX_WAIT_MS : SETTLE_MS);
  });
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled', 'aria-disabled'] });
  document.addEventListener('focusin', noteFocus);

  return () => {
    clearTimeout(timer);
    observer.disconnect();
    document.removeEventListener('focusin', noteFocus);
  };
}
