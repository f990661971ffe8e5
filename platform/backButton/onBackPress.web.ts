// Pages can't cancel Back, so the app adds a spare history entry. Back then leads to the same page again.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // The fragment (`#link=…`) moves to the new entry. Otherwise, going back would open the deep link again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

/** Also runs after its own calls of `back` and `forward`. */
function handleHistoryMove() {
  const isNewDeepLink = !history.state && !!location.hash;
  const isOnSpareEntry = !!history.state?.isSpare;
  if (isNewDeepLink) {
    // The browser has already added an entry for the new deep link, which becomes the spare one.
    history.replaceState({ isSpare: true }, '');
  } else if (isOnSpareEntry) {
    const isHandled = [...listeners].reverse().some((listener) => listener());
    isLeaving = !isHandled;
    if (isLeaving) history.back();
  } else if (isLeaving) {
    // No listener has handled Back, so leave the app.
    isLeaving = false;
    history.back();
  } else {
    // `handleHistoryMove` then runs again, and calls the listeners.
    history.forward();
  }
}

/** If the listener returns true, the app stays open and older listeners aren't called. */
export function onBackPress(listener: () => boolean): () => void {
  if (!isListening) {
    isListening = true;
    addEventListener('popstate', handleHistoryMove);
    // The back button skips entries that a page adds without a click.
    addEventListener('click', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
