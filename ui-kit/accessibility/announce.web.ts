import { findTopDialog } from './isReachable';

/** The delay before an announcement. Screen readers drop an announcement if the focus moves at the same time. */
const SETTLE_MS = 300;

/** How long an announcement stays in the page. Screen readers need some time to notice the text. */
const STAY_MS = 3000;

const UNSEEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Creates an empty `aria-live` region. Firefox only announces a text that is added to an existing region. */
function openRegion(place: Element) {
  const opened = document.createElement('div');
  opened.className = 'announcements';
  opened.role = 'log';
  opened.ariaLive = 'polite';
  opened.style.cssText = UNSEEN;
  place.append(opened);
}

const regionIn = (place: Element) => place.querySelector(':scope > .announcements');

/**
 * Returns the open dialog, or `body` if there is none. Put announcements there, because VoiceOver ignores everything
 * outside an open dialog.
 */
const placeInFront = () => findTopDialog() ?? document.body;

let waiting: string[] = [];

function sayOnceSettled() {
  // Create a live region in the open dialog, and another in `document.body`. If the dialog closes before the
  // announcement, the second region can be used.
  for (const place of [document.body, placeInFront()]) if (!regionIn(place)) openRegion(place);
  setTimeout(sayWaiting, SETTLE_MS);
}

/** Adds all waiting strings to the live region, so that the screen reader says them. */
function sayWaiting() {
  const region = regionIn(placeInFront());
  // If a dialog has just opened, it has no live region yet. `sayOnceSettled` creates the region, and calls `sayWaiting`
  // again.
  if (!region) return sayOnceSettled();

  // Put all strings into one element, because some screen readers only say the last of several new elements.
  const message = document.createElement('div');
  // Makes the lines one message. Without this, Firefox would announce each line separately.
  message.ariaAtomic = 'true';
  for (const text of waiting) {
    const line = document.createElement('p');
    line.textContent = text;
    message.append(line);
  }
  waiting = [];
  region.append(message);
  // Remove the invisible message. Otherwise, customers would hear the message again when their screen reader reads the
  // whole page.
  setTimeout(() => message.remove(), STAY_MS);
}

/** Lets a screen reader say a string, without moving the focus. */
export function announce(text: string) {
  if (waiting.length === 0) sayOnceSettled();
  if (!waiting.includes(text)) waiting.push(text);
}
