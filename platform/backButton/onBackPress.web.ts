// A page can't cancel the browser's back button. So the app adds a spare history entry and stays on it. After "back",
// the app first returns to the spare entry, and then calls the listeners. In the other order, their rendering would
// delay the return, and a second press would get lost.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // Move a link in the fragment to the new entry. Otherwise, going back would open the link again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

function handleHistoryMove() {
  // An incoming link has added a history entry. Use that as the spare one, because the page has another entry below.
  if (location.hash && !history.state) return history.replaceState({ isSpare: true }, '');
  if (!history.state?.isSpare) {
    history.go(isLeaving ? -1 : 1);
    isLeaving = false;
    return;
  }
  isLeaving = ![...listeners].reverse().some((listener) => listener());
  if (isLeaving) history.go(-1);
}

export function onBackPress(listener: () => boolean): () => void {
  if (!isListening) {
    isListening = true;
    addEventListener('popstate', handleHistoryMove);
    // Add the entry at a press, because browsers skip entries that a page adds without one. Do so at each press,
    // because the entry is gone after "back" in a tab that has no earlier page.
    addEventListener('click', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
