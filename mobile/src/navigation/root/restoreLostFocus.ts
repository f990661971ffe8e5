import { ignoreKeysBriefly } from '@corvane/platform';
import { isReachable, isUsable } from '@corvane/ui-kit';

/** How long to wait after the focused control was removed. Its replacement often appears a moment later. */
const SETTLE_MS = 150;

/**
 * How long to wait after the focused control was disabled. A button is often disabled only during its own action, which
 * may also open another page.
 */
const MAX_WAIT_MS = 1000;

const PAGE = '[role="main"], [aria-modal]';

/**
 * The controls that can get the focus. Text fields are left out, because focusing them opens the on-screen keyboard.
 */
const CONTROL = 'a, button, [tabindex="0"]:not(input, textarea)';

const findFocused = () => (document.activeElement === document.body ? null : document.activeElement);

/**
 * True if the customer, and not a change of the page, has taken the focus away: the control can still be used. A text
 * field always counts as left by the customer, because the return key leaves it, and focusing it again would open the
 * on-screen keyboard.
 */
const wasLeftByCustomer = (control: Element) =>
  isUsable(control) || (control.isConnected && control.matches('input, textarea'));

/** Where a control was: behind the node `after`, or at the start of the element `within`. */
type Place = { after: Node | null; within: Node };

function findPlace(control: Element, changes: MutationRecord[]): Place | undefined {
  if (control.isConnected) return { after: control, within: control };
  const removal = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(control)));
  return removal && { after: removal.previousSibling, within: removal.target };
}

/** Finds the first control after the place on the same page. If there is none, returns the page's last control. */
function findNearest({ after, within }: Place): HTMLElement | undefined {
  const page = within instanceof Element && isReachable(within) && within.closest(PAGE);
  if (!page) return undefined;

  const controls = [...page.querySelectorAll<HTMLElement>(CONTROL)].filter(isUsable);
  const start = after?.isConnected ? after : within;
  const next = controls.find(
    (control) =>
      start.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING &&
      (start === within || !start.contains(control)),
  );
  return next ?? controls.at(-1);
}

/**
 * If a focused control is removed or disabled, a browser silently moves the focus to the document. This function
 * watches for such losses. It moves the focus back to the control once it is enabled, or else to the nearest control on
 * the page, or else calls `focusHeading`. Returns a function that ends the watching.
 */
export function restoreLostFocus(isPageComing: () => boolean, focusHeading: () => void): () => void {
  // Start with the control that has the focus now, such as a button of an alert.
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
    // Don't move the focus away from a control that is still disabled, because Tab continues from there. Otherwise, the
    // next key press could reach another control, such as "Increase" instead of "Decrease".
    if (isReachable(focused) && !isUsable(focused)) return;
    const isHeading = focused.matches('[role="heading"]');
    const nearest = isUsable(focused) ? (focused as HTMLElement) : place && !isHeading && findNearest(place);
    if (!nearest) return focusHeading();
    nearest.focus({ preventScroll: true });
    ignoreKeysBriefly();
  }

  const observer = new MutationObserver((changes) => {
    // Don't restore the focus after a click beside the controls: the customer has removed it on purpose.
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
