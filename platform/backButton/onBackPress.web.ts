// A page cannot cancel the back button. So it stands on a spare history entry, hears when the browser leaves that
// entry, and returns to it if a listener took the press.

const listeners = new Set<() => boolean>();
let isListening = false;
let isReturning = false;

function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // A link in the fragment moves up with us, or going back would follow it again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

function handleHistoryMove() {
  // An incoming link moves the history too.
  if (location.hash) return;
  if (isReturning) {
    isReturning = false;
    return;
  }
  isReturning = [...listeners].reverse().some((listener) => listener());
  // Pushing a new entry would not do: Chrome skips entries that were added without a touch.
  history.go(isReturning ? 1 : -1);
}

export function onBackPress(listener: () => boolean): () => void {
  if (!isListening) {
    isListening = true;
    standOnSpareEntry();
    addEventListener('popstate', handleHistoryMove);
    // In a tab that has no earlier page, leaving fails and the spare entry is used up.
    addEventListener('pointerup', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
