// Lets the app handle the browser's back button. The app adds a spare history entry, so that Back doesn't leave the
// page.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

/**
 * Adds a second (spare) history entry for the same page, because pages can't cancel Back. With two entries, Back stays
 * on this page.
 */
function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // Move the fragment (`#link=…`) to the new entry. Otherwise, going back would open the deep link again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

/** Runs after each move in the history, also after its own calls of `back` and `forward`. */
function handleHistoryMove() {
  const isNewDeepLink = !history.state && !!location.hash;
  const isOnSpareEntry = !!history.state?.isSpare;
  if (isNewDeepLink) {
    // The browser has already added a history entry for the new deep link. Mark this entry as the spare one, so that
    // `standOnSpareEntry` doesn't add another.
    history.replaceState({ isSpare: true }, '');
  } else if (isOnSpareEntry) {
    const isHandled = [...listeners].reverse().some((listener) => listener());
    isLeaving = !isHandled;
    if (isLeaving) history.back();
  } else if (isLeaving) {
    // No listener has handled Back. The browser is at the page's first history entry now, so going back leaves the app.
    isLeaving = false;
    history.back();
  } else {
    // Return to the spare entry. `handleHistoryMove` then runs again, and calls the listeners.
    history.forward();
  }
}

/**
 * Adds a listener for the browser's back button. If the listener returns true, the app stays open and older listeners
 * aren't called.
 */
export function onBackPress(listener: () => boolean): () => void {
  if (!isListening) {
    isListening = true;
    addEventListener('popstate', handleHistoryMove);
    // Add the spare history entry only at a click. The back button skips entries that a page adds without any click.
    addEventListener('click', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
