import { findTopDialog } from './isReachable';

/** The delay before an announcement. Screen readers drop an announcement if the focus moves at the same time. */
const SETTLE_MS = 300;

/**
 * How long the text of an announcement stays in the page. Screen readers need some time to notice the text. Then it is
 * removed, so that customers don't find it when they read through the page.
 */
const STAY_MS = 3000;

const UNSEEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Creates an empty live region. It must exist before the text, or Firefox doesn't announce the text. */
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
 * Returns the element that must contain the live region: the open dialog, or else the body. While a dialog is open,
 * VoiceOver ignores everything outside the dialog.
 */
const placeInFront = () => findTopDialog() ?? document.body;

let waiting: string[] = [];

function sayOnceSettled() {
  // Also create a region in the body, because an open dialog may close before the text is added.
  for (const place of [document.body, placeInFront()]) if (!regionIn(place)) openRegion(place);
  setTimeout(sayWaiting, SETTLE_MS);
}

/** Adds all waiting strings as one element, because some screen readers only say the last of several new elements. */
function sayWaiting() {
  const region = regionIn(placeInFront());
  // A new dialog has no region yet. Create one, and wait again.
  if (!region) return sayOnceSettled();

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
  setTimeout(() => message.remove(), STAY_MS);
}

/** Lets a screen reader say a string, without moving the focus. */
export function announce(text: string) {
  if (waiting.length === 0) sayOnceSettled();
  if (!waiting.includes(text)) waiting.push(text);
}
