// A page cannot cancel the back button. So it stands on a spare history entry, returns to it when the browser has left
// it, and only then asks the listeners: what they draw would hold up the return, and a second press would be lost.

const listeners = new Set<() => boolean>();
let isListening = false;
let isLeaving = false;

function standOnSpareEntry() {
  if (history.state?.isSpare) return;
  // A link in the fragment moves up with us, or going back would follow it again.
  const address = location.href;
  history.replaceState(null, '', location.pathname + location.search);
  history.pushState({ isSpare: true }, '', address);
}

function handleHistoryMove() {
  // An incoming link has added an entry, which serves as a spare one: below it lies another of the page.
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
    // Browsers skip an entry that a page adds without a press. The next press also adds it again where leaving the app
    // has used it up, but failed because the tab has no earlier page.
    addEventListener('click', standOnSpareEntry, true);
  }
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
