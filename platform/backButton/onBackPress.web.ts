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

function handleHistoryMove() {
  // A deep link (`#link=…`) has added this history entry. Mark it as a spare entry, so that the app can handle the next
  // Back.
  if (location.hash && !history.state) return history.replaceState({ isSpare: true }, '');
  // If Back has led to the entry before the spare one, don't stay there. Otherwise, the app couldn't handle the next
  // Back.
  if (!history.state?.isSpare) {
    // First return to the spare entry, where this function runs again and calls the listeners. If no listener has
    // handled Back (`isLeaving`), leave the page.
    history.go(isLeaving ? -1 : 1);
    isLeaving = false;
    return;
  }
  isLeaving = ![...listeners].reverse().some((listener) => listener());
  // If no listener has handled Back, leave the spare entry. Then this function runs again, and opens the tab's previous
  // page, if any.
  if (isLeaving) history.go(-1);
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
