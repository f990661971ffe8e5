import { waitFor } from '@testing-library/react-native';
import type { CustomerApp } from './customerApp';
import { type Control, readScreen, type ScreenPart } from './readScreen';

/** The enabled controls with these names, most wanted name first. */
export const findControls = (seen: ScreenPart[], names: RegExp[]) =>
  names.flatMap((name) =>
    seen.flatMap(({ control }) => (control?.isEnabled && name.test(control.name) ? [control] : [])),
  );

/** It closes a moment after the last press, so a quick customer would keep it open for ever. */
const LIST_THAT_CLOSES = /^SELECT_(SIZE|INTENSITY)$/;

export async function press(app: CustomerApp, { element, name }: Control) {
  const page = app.currentRoute();
  app.presses.push(`${page?.name}: ${name}`);
  await app.user.press(element);
  if (page && LIST_THAT_CLOSES.test(page.name)) await waitFor(() => expect(app.currentRoute()?.key).not.toBe(page.key));
  await app.idle();
}

export async function pressIfShown(app: CustomerApp, name: RegExp): Promise<boolean> {
  const [control] = findControls(readScreen(), [name]);
  if (control) await press(app, control);
  return Boolean(control);
}

/** A second press would take some choices back. */
export async function chooseIfShown(app: CustomerApp, name: RegExp) {
  const [control] = findControls(readScreen(), [name]);
  if (control && !control.isChosen) await press(app, control);
}

/** The nth control of that name, counted from the top and again from there. */
export async function pressNth(app: CustomerApp, name: RegExp, number: number): Promise<boolean> {
  const controls = findControls(readScreen(), [name]);
  const control = controls[number % controls.length];
  if (control) await press(app, control);
  return Boolean(control);
}
