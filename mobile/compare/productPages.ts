import { act } from '@testing-library/react-native';
import { pause } from '../testing/clock';
import type { CustomerApp } from './customerApp';
import { findControls, press } from './press';
import { type Control, readScreen, type ScreenPart } from './readScreen';

/** A dish that asks for six things takes three presses for each. */
const MOST_PRESSES = 40;

const PAGE = /_DETAILS|_MODIFY|_MODIFIER|PRODUCT_|^(SAUCE|MODIFY)_LIST$|^SELECT_(SIZE|INTENSITY)$/;
const MAIN_BUTTON = /^((add to bag|update bag|save|done|apply|next|continue)\b|add$)/i;
/** "Choose Two Sides": a button that opens the list of sides, or a hint above a button that can't be pressed yet. */
export const CHOICE_REQUEST = /^Choose (?!a |another |Condiments)(.+)/;
const NO_CHOICE =
  /^(back|close|cancel|customize|next|view|share|more options|pickup|delivery|decrease|(add|remove).* favorites)\b|\d \w+ \w+ street/i;

export const isOnDishPage = (app: CustomerApp) => PAGE.test(app.currentRoute()?.name ?? '');

export const choicesIn = (seen: ScreenPart[]): Control[] =>
  seen.flatMap(({ control }) => {
    const isChoice = control?.isEnabled && /^(checkbox|radio|button)$/.test(control.role);
    return isChoice && ![NO_CHOICE, MAIN_BUTTON, CHOICE_REQUEST].some((name) => name.test(control.name))
      ? [control]
      : [];
  });

/** Whether the page asks for a choice before it lets the dish go. */
export const asksForChoice = (seen: ScreenPart[]) => seen.some(({ text }) => CHOICE_REQUEST.test(text));

/** What the customer takes next, of a whole list or of what stands under the heading that a hint names. */
function nextChoice(seen: ScreenPart[], taste: number): Control | undefined {
  const hint = seen.find(({ text, control }) => !control && CHOICE_REQUEST.test(text));
  const heading = CHOICE_REQUEST.exec(hint?.text ?? '')?.[1]?.toLowerCase();
  const position = seen.findIndex(({ text }) => text.toLowerCase() === heading);
  const free = choicesIn(seen.slice(Math.max(0, position))).filter(({ isChosen }) => !isChosen);
  if (position >= 0) return free[0];
  // Once all are chosen, there can be more of each, and a choice may need one of its own.
  const boxes = free.filter(({ role }) => role !== 'button');
  return boxes[taste % boxes.length] ?? free[0];
}

/** Chooses what the pages of a dish or a combo ask for, and saves them. `taste` tells which of a list's choices. */
export async function finishPages(app: CustomerApp, isDone: () => boolean, taste = 0) {
  const isOpen = () => !isDone() && isOnDishPage(app);
  // The list that a request has opened can often be saved as it is.
  let isChoosing = false;
  for (let presses = 0; presses < MOST_PRESSES && isOpen(); presses++) {
    const seen = readScreen();
    const [main] = findControls(seen, [MAIN_BUTTON]);
    const [request] = findControls(seen, [CHOICE_REQUEST]);
    const choice = nextChoice(seen, taste);
    const next: Control | undefined = isChoosing ? (choice ?? main) : (main ?? request ?? choice);
    if (!next) return;
    await press(app, next);
    isChoosing = next === request;
    // The page closes before the dish lies in the bag.
    for (let tries = 0; next === main && tries < 10 && isOpen(); tries++) await act(() => pause(20));
  }
}
