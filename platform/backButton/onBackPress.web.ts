// Lets the app handle the browser's back button, although a page can't cancel it. The app adds a spare history entry
// and stays on it. After a press on Back, the app first returns to the spare entry, and then calls the listeners. If it
// called them first, their rendering would delay the return, and a quick second press would get lost.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // Move the fragment to the new entry, because it can contain a deep link (`#link=…`). Otherwise, going back would
  // open the link again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

function handleHistoryMove() {
  // A deep link has added a history entry. Use it as the spare entry, because there already is an entry of the app
  // behind it.
  if (location.hash && !history.state) return history.replaceState({ isSpare: true }, '');
  if (!history.state?.isSpare) {
    history.go(isLeaving ? -1 : 1);
    isLeaving = false;
    return;
  }
  isLeaving = ![...listeners].reverse().some((listener) => listener());
  if (isLeaving) history.go(-1);
}

/**
 * Adds a listener for the browser's back button, and returns a function that removes it. The newest listener is called
 * first. If it returns true, the others aren't called. If all return false, the browser goes back to the page before
 * the app.
 */
export function onBackPress(listener: () => boolean): () => void {
  if (!isListening) {
    isListening = true;
    addEventListener('popstate', handleHistoryMove);
    // Add the spare entry when the customer presses something, because the back button skips entries that a page has
    // added without a press. Do this at each press, because the spare entry can be missing again: if the listeners let
    // the customer leave, but the tab has no earlier page, the app stays open without it.
    addEventListener('click', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
