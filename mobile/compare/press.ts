import { waitFor } from '@testing-library/react-native';
import { type Control, readScreen, type Seen } from './readScreen';
import type { Visitor } from './visitor';

/** The enabled controls with these names, most wanted name first. */
export const named = (seen: Seen[], names: RegExp[]) =>
  names.flatMap((name) =>
    seen.flatMap(({ control }) => (control?.isEnabled && name.test(control.name) ? [control] : [])),
  );

/** It closes a moment after the last press, so a quick customer would keep it open for ever. */
const SHORT_LIST = /^SELECT_(SIZE|INTENSITY)$/;

export async function press(app: Visitor, { element, name }: Control) {
  const page = app.currentRoute();
  app.presses.push(`${page?.name}: ${name}`);
  await app.user.press(element);
  if (page && SHORT_LIST.test(page.name)) await waitFor(() => expect(app.currentRoute()?.key).not.toBe(page.key));
  await app.idle();
}

export async function pressIfShown(app: Visitor, name: RegExp): Promise<boolean> {
  const [control] = named(readScreen(), [name]);
  if (control) await press(app, control);
  return Boolean(control);
}

/** A second press would take some choices back. */
export async function chooseIfShown(app: Visitor, name: RegExp) {
  const [control] = named(readScreen(), [name]);
  if (control && !control.isChosen) await press(app, control);
}

/** The nth control of that name, counted from the top and again from there. */
export async function pressNth(app: Visitor, name: RegExp, number: number): Promise<boolean> {
  const controls = named(readScreen(), [name]);
  const control = controls[number % controls.length];
  if (control) await press(app, control);
  return Boolean(control);
}
