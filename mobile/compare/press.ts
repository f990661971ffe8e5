import { waitFor } from '@testing-library/react-native';
import type { CustomerApp } from './customerApp';
import { type Control, readScreen, type ScreenPart } from './readScreen';

/** Returns enabled controls, in the order of `names`. */
export const findControls = (seen: ScreenPart[], names: RegExp[]) =>
  names.flatMap((name) =>
    seen.flatMap(({ control }) => (control?.isEnabled && name.test(control.name) ? [control] : [])),
  );

/** These lists close by themselves, a moment after a press. */
const LIST_THAT_CLOSES = /^SELECT_(SIZE|INTENSITY)$/;

/** Also records the press for the log, and waits for the requests that follow. */
export async function press(app: CustomerApp, { element, name }: Control) {
  const page = app.currentRoute();
  app.presses.push(`${page?.name}: ${name}`);
  await app.user.press(element);
  // Wait until the list has closed by itself, because another press would restart its timer.
  if (page && LIST_THAT_CLOSES.test(page.name)) await waitFor(() => expect(app.currentRoute()?.key).not.toBe(page.key));
  await app.idle();
}

/** Resolves with false if there is no enabled control with this name. */
export async function pressIfShown(app: CustomerApp, name: RegExp): Promise<boolean> {
  const [control] = findControls(readScreen(), [name]);
  if (control) await press(app, control);
  return Boolean(control);
}

/** Does nothing if the choice is already selected, because a second press would undo some choices. */
export async function chooseIfShown(app: CustomerApp, name: RegExp) {
  const [control] = findControls(readScreen(), [name]);
  if (control && !control.isChosen) await press(app, control);
}

/** Presses the control at index `number`, which wraps around: with three controls, 3 means the first one. */
export async function pressNth(app: CustomerApp, name: RegExp, number: number): Promise<boolean> {
  const controls = findControls(readScreen(), [name]);
  const control = controls[number % controls.length];
  if (control) await press(app, control);
  return Boolean(control);
}
