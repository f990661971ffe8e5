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
  history.go(isReturning ? 1 : -1);
}

export function onBackPress(listener: () => boolean): () => void {
  if (!isListening) {
    isListening = true;
    addEventListener('popstate', handleHistoryMove);
    // Browsers skip an entry that a page adds without a press. The next press also adds it again where leaving the app
    // has used it up, but failed because the tab has no earlier page.
    addEventListener('click', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
