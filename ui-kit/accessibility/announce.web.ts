import { topDialog } from './isReachable';

/** The focus often moves at the same time, and a screen reader drops what it was about to say for that. */
const SETTLE_MS = 300;

/** Long enough for each screen reader to notice a text. Later, somebody who reads through the page would find it there. */
const STAY_MS = 3000;

const UNSEEN = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';

/** Firefox tells screen readers only of texts that come into a region which is there already. */
function openRegion(place: Element) {
  const opened = document.createElement('div');
  opened.className = 'announcements';
  opened.role = 'log';
  opened.ariaLive = 'polite';
  opened.style.cssText = UNSEEN;
  place.append(opened);
}

const regionIn = (place: Element) => place.querySelector(':scope > .announcements');

/** VoiceOver tells nothing that comes outside an open dialog. */
const placeInFront = () => topDialog() ?? document.body;

let waiting: string[] = [];

function sayOnceSettled() {
  // The dialog may have closed by the time that the text comes.
  for (const place of [document.body, placeInFront()]) if (!regionIn(place)) openRegion(place);
  setTimeout(sayWaiting, SETTLE_MS);
}

/** Of several additions at once, some screen readers tell only the last. */
function sayWaiting() {
  const region = regionIn(placeInFront());
  // A dialog has opened meanwhile.
  if (!region) return sayOnceSettled();

  const message = document.createElement('div');
  // Firefox leaves out an element that is nothing but a box, and then each line would be an addition of its own.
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

/** Has a screen reader say a text that nobody has moved to. */
export function announce(text: string) {
  if (waiting.length === 0) sayOnceSettled();
  if (!waiting.includes(text)) waiting.push(text);
}
