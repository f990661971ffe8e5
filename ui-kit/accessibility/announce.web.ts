import { findTopDialog } from './isReachable';

/** Screen readers drop an announcement if the focus moves at the same time. */
const SETTLE_MS = 300;

/** Screen readers need some time to notice the text. */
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

/** Inside an open dialog, because VoiceOver ignores everything outside. */
const placeInFront = () => findTopDialog() ?? document.body;

let waiting: string[] = [];

function sayOnceSettled() {
  // Also in `document.body`, in case the dialog closes before the announcement.
  for (const place of [document.body, placeInFront()]) if (!regionIn(place)) openRegion(place);
  setTimeout(sayWaiting, SETTLE_MS);
}

function sayWaiting() {
  const region = regionIn(placeInFront());
  // A dialog that has just opened has no live region yet.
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
  // Remove the message, or screen readers would repeat it when they read the whole page.
  setTimeout(() => message.remove(), STAY_MS);
}

export function announce(text: string) {
  if (waiting.length === 0) sayOnceSettled();
  if (!waiting.includes(text)) waiting.push(text);
}
