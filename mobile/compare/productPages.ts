import { act } from '@testing-library/react-native';
import { pause } from '../testing/clock';
import type { CustomerApp } from './customerApp';
import { findControls, press } from './press';
import { type Control, readScreen, type ScreenPart } from './readScreen';

/** After this many presses for one dish, the simulated customer gives up. */
const MOST_PRESSES = 40;

const PAGE = /_DETAILS|_MODIFY|_MODIFIER|PRODUCT_|^(SAUCE|MODIFY)_LIST$|^SELECT_(SIZE|INTENSITY)$/;
const MAIN_BUTTON = /^((add to bag|update bag|save|done|apply|next|continue)\b|add$)/i;
/** Matches "Choose Two Sides", but not "Choose Condiments", which is optional, or "Choose another time". */
export const CHOICE_REQUEST = /^Choose (?!a |another |Condiments)(.+)/;
const NO_CHOICE =
  /^(back|close|cancel|customize|next|view|share|more options|pickup|delivery|decrease|(add|remove).* favorites)\b|\d \w+ \w+ street/i;

/** Also true on pages such as `ORDER_DETAILS`, so call this after opening a dish, or also check `asksForChoice`. */
export const mayBeOnDishPage = (app: CustomerApp) => PAGE.test(app.currentRoute()?.name ?? '');

/** Returns the controls that change the dish, such as a topping's checkbox, but not "Save" and "Back". */
export const choicesIn = (seen: ScreenPart[]): Control[] =>
  seen.flatMap(({ control }) => {
    const isChoice = control?.isEnabled && /^(checkbox|radio|button)$/.test(control.role);
    return isChoice && ![NO_CHOICE, MAIN_BUTTON, CHOICE_REQUEST].some((name) => name.test(control.name))
      ? [control]
      : [];
  });

export const asksForChoice = (seen: ScreenPart[]) => seen.some(({ text }) => CHOICE_REQUEST.test(text));

function nextChoice(seen: ScreenPart[], taste: number): Control | undefined {
  const hint = seen.find(({ text, control }) => !control && CHOICE_REQUEST.test(text));
  const heading = CHOICE_REQUEST.exec(hint?.text ?? '')?.[1]?.toLowerCase();
  const position = seen.findIndex(({ text }) => text.toLowerCase() === heading);
  const free = choicesIn(seen.slice(Math.max(0, position))).filter(({ isChosen }) => !isChosen);
  // The hint "Choose Two Sides" refers to the heading "Two Sides". Take the first free choice below this heading.
  if (position >= 0) return free[0];
  // Without an unselected checkbox or radio button, press a button, for example to add another unit.
  const boxes = free.filter(({ role }) => role !== 'button');
  return boxes[taste % boxes.length] ?? free[0];
}

/** Selects the required choices, and presses "Add to Bag". `taste`, a whole number, varies the choices. */
export async function selectChoicesAndSave(app: CustomerApp, isDone: () => boolean, taste = 0) {
  const isOpen = () => !isDone() && mayBeOnDishPage(app);
  // True after a press on a button such as "Choose Two Sides", which opens a list of choices.
  let isChoosing = false;
  for (let presses = 0; presses < MOST_PRESSES && isOpen(); presses++) {
    const seen = readScreen();
    const [main] = findControls(seen, [MAIN_BUTTON]);
    const [request] = findControls(seen, [CHOICE_REQUEST]);
    const choice = nextChoice(seen, taste);
    // In a list of choices, select one before pressing "Save". Otherwise, the dish would still lack the choice.
    const next: Control | undefined = isChoosing ? (choice ?? main) : (main ?? request ?? choice);
    if (!next) return;
    await press(app, next);
    isChoosing = next === request;
    // Let the page close. Otherwise, the next round would press its main button again.
    for (let tries = 0; next === main && tries < 10 && isOpen(); tries++) await act(() => pause(20));
  }
}
