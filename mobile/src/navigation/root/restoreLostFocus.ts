import { ignoreKeysBriefly } from '@corvane/platform';
import { isReachable, isReachableAndEnabled } from '@corvane/ui-kit';

/**
 * How long to wait before restoring the focus, if the focused control was removed. Often, a new control replaces it a
 * moment later.
 */
const SETTLE_MS = 150;

/**
 * How long to wait if the focused control was disabled. If the control is enabled again by then, it gets the focus
 * back.
 */
const MAX_WAIT_MS = 1000;

const PAGE = '[role="main"], [aria-modal]';

/**
 * Finds the controls that can get the focus when the focused control disappears. Text fields can't, because they would
 * open the on-screen keyboard.
 */
const CONTROL = 'a, button, [tabindex="0"]:not(input, textarea)';

const findFocused = () => (document.activeElement === document.body ? null : document.activeElement);

/**
 * True if `control` is still usable. Then the customer has probably moved the focus away, for example by clicking
 * elsewhere.
 */
const wasLeftByCustomer = (control: Element) =>
  // Also return true for a disabled or hidden text field. Otherwise, the field could get the focus back later, and open
  // the on-screen keyboard again.
  isReachableAndEnabled(control) || (control.isConnected && control.matches('input, textarea'));

/** Where `findNearest` starts its search: behind the node `after`, or else at the start of `within`. */
type Place = { after: Node | null; within: Node };

function findPlace(control: Element, changes: MutationRecord[]): Place | undefined {
  if (control.isConnected) return { after: control, within: control };
  const removal = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(control)));
  return removal && { after: removal.previousSibling, within: removal.target };
}

/** Finds the next control after the control that has lost the focus, or else the page's last control. */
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

/**
 * For browsers: if the focused control disappears, focuses the nearest control. If there is none, calls `focusHeading`.
 * Returns a cleanup function.
 */
export function restoreLostFocus(isPageComing: () => boolean, focusHeading: () => void): () => void {
  // Read the focus here once, because a control that is already focused sends no further `focusin` event.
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
    // If the last focused control still exists but is disabled, don't focus another control. Otherwise, the customer's
    // next key press could trigger the other control by mistake.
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
    // Don't restore a focus that the customer has removed. For example, a click on the page's background removes it.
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
