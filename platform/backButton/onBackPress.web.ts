// Lets the app handle the browser's back button. The app adds a spare history entry, so that Back doesn't leave the
// page.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

/** Adds the spare history entry. A page can't cancel a press on Back, so Back must leave only this entry. */
function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // Move the fragment (`#link=…`) to the new entry. Otherwise, going back would open the deep link again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

function handleHistoryMove() {
  // A deep link has added a history entry. Use this entry to catch the next press on Back.
  if (location.hash && !history.state) return history.replaceState({ isSpare: true }, '');
  if (!history.state?.isSpare) {
    // Return to the spare history entry before you call the listeners. Otherwise, a second press on Back while the
    // listeners run would get lost.
    history.go(isLeaving ? -1 : 1);
    isLeaving = false;
    return;
  }
  isLeaving = ![...listeners].reverse().some((listener) => listener());
  // Leave the app. If the tab has no earlier page, the app stays open, and the next click calls `standOnSpareEntry`
  // again.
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
