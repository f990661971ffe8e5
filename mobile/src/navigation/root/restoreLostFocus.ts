import { pauseKeys } from '@corvane/platform';
import { isReachable, isUsable } from '@corvane/ui-kit';

/** What takes the place of a vanished control often comes a moment later. */
const SETTLE_MS = 150;

/** A button that waits for its own press is disabled meanwhile, and often leads to another page. */
const MAX_WAIT_MS = 1000;

const PAGE = '[role="main"], [aria-modal]';

/** A text field would open the on-screen keyboard. */
const CONTROL = 'a, button, [tabindex="0"]:not(input, textarea)';

const findFocused = () => (document.activeElement === document.body ? null : document.activeElement);

/** A text field is left by the return key, too, and would open the on-screen keyboard again. */
const wasLeftByCustomer = (control: Element) =>
  isUsable(control) || (control.isConnected && control.matches('input, textarea'));

/** Where a control was: behind the node `after`, or at the start of the element `within`. */
type Place = { after: Node | null; within: Node };

function findPlace(control: Element, changes: MutationRecord[]): Place | undefined {
  if (control.isConnected) return { after: control, within: control };
  const removal = changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(control)));
  return removal && { after: removal.previousSibling, within: removal.target };
}

/** The next control on the same page, or else the last one before that place. */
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
 * A browser drops the focus to the document, in silence, when its control vanishes or is disabled. This gives it back
 * once the control is enabled, or to the nearest one that is left on the page, or else calls `focusHeading`. Gives the
 * function that ends this.
 */
export function restoreLostFocus(isPageComing: () => boolean, focusHeading: () => void): () => void {
  // An alert may have opened first.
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
    // Tab goes on from a disabled control. Another one would take a key that was meant for this: "Increase" for "Decrease".
    if (isReachable(focused) && !isUsable(focused)) return;
    const isHeading = focused.matches('[role="heading"]');
    const nearest = isUsable(focused) ? (focused as HTMLElement) : place && !isHeading && findNearest(place);
    if (!nearest) return focusHeading();
    nearest.focus({ preventScroll: true });
    pauseKeys();
  }

  const observer = new MutationObserver((changes) => {
    // Somebody who clicked beside the controls has left this one by themselves.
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
