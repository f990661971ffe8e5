// Lets the app handle the browser's back button. The app adds a spare history entry, so that Back doesn't leave the
// page.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

/**
 * Adds a spare history entry for the page, because a page can't cancel Back. Back then only returns to the page's first
 * entry.
 */
function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // Move the fragment (`#link=…`) to the new entry. Otherwise, going back would open the deep link again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

function handleHistoryMove() {
  // If a deep link (`#link=…`) has changed the URL, the browser has added a history entry. Use this entry as the spare
  // one.
  if (location.hash && !history.state) return history.replaceState({ isSpare: true }, '');
  if (!history.state?.isSpare) {
    // Return to the spare history entry before you call the listeners. Otherwise, a second press on Back while the
    // listeners run would get lost.
    history.go(isLeaving ? -1 : 1);
    isLeaving = false;
    return;
  }
  isLeaving = ![...listeners].reverse().some((listener) => listener());
  // Leave the app if the tab has an earlier page. Otherwise, the app stays open, and the next click adds the spare
  // entry again.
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
