import { expect, type Locator, type Page } from '@playwright/test';

/** What react-native-web has in place of the phone's keyboard, as a release build shortens it. */
const NO_KEYBOARD = 'isVisible:()=>!1,addListener:()=>({remove:()=>{}})';
const KEYBOARD = `isVisible:()=>!!globalThis.keyboardHeight,addListener(name,hear){
  const pass=({detail})=>hear(detail);addEventListener(name,pass);return{remove:()=>removeEventListener(name,pass)}}`;

/** Lets the app's script hear of a keyboard, and find the field for which it opens by the name that phones have for it. */
export const withKeyboard = (script: string) =>
  script.replace(NO_KEYBOARD, () => KEYBOARD).replaceAll('State.currentlyFocusedInput', 'State.currentlyFocusedField');

declare global {
  var keyboardHeight: number | undefined;
}

const PHONES = [
  { name: 'small iPhone', width: 375, height: 667, keyboard: 260, insets: { top: 20, bottom: 0 } },
  { name: 'iPhone', width: 390, height: 844, keyboard: 336, insets: { top: 47, bottom: 34 } },
  { name: 'Android phone', width: 360, height: 740, keyboard: 300, insets: { top: 24, bottom: 24 } },
];

/** On each phone, presses a field where it stands, and looks whether it and its label can be seen above the keyboard. */
export async function expectAboveKeyboard(page: Page, field: Locator) {
  const emulator = await page.context().newCDPSession(page);
  for (const { name, keyboard, insets, ...size } of PHONES) {
    await page.setViewportSize(size);
    await emulator.send('Emulation.setSafeAreaInsetsOverride', { insets });
    await field.evaluate((element) => element.scrollIntoView({ block: 'end' }));
    await field.tap();
    await expect(field).toBeFocused();
    await setKeyboard(page, keyboard);
    await expect.poll(() => field.evaluate(coveredParts), `${field} on the ${name}`).toEqual([]);
    await field.blur();
    await setKeyboard(page, 0);
  }
}

/** Runs in the page. */
function coveredParts(field: Element) {
  let own = field;
  while (own.parentElement?.childElementCount === 1) own = own.parentElement;
  const label = own.parentElement?.firstElementChild ?? field;

  return Object.entries({ label, field }).flatMap(([name, part]) => {
    const { left, top, bottom } = part.getBoundingClientRect();
    const isFree = (y: number) => part.contains(document.elementFromPoint(left + 5, y));
    const isAboveKeyboard = bottom <= innerHeight - (globalThis.keyboardHeight ?? 0);
    return isAboveKeyboard && isFree(top + 1) && isFree(bottom - 1) ? [] : [name];
  });
}

/** Opens a keyboard of that height, or closes it with 0, and makes the room for it that React Native makes on phones. */
export async function setKeyboard(page: Page, height: number) {
  await page.evaluate(tellOfKeyboard, height);
  // The tab bar goes, for one.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  await page.evaluate(makeRoom);
  // However slow this computer is, the app hears of the keyboard after that, too, as on a phone.
  await page.evaluate(tellOfKeyboard, height);
}

/** Runs in the page. */
function tellOfKeyboard(height: number) {
  globalThis.keyboardHeight = height;
  // A closed keyboard keeps its height, and lies below the screen.
  const detail = { endCoordinates: { height: height || 300, screenY: innerHeight - height } };
  const names = height
    ? ['keyboardWillShow', 'keyboardWillChangeFrame', 'keyboardDidShow']
    : ['keyboardWillHide', 'keyboardWillChangeFrame', 'keyboardDidHide'];
  for (const name of names) dispatchEvent(new CustomEvent(name, { detail }));
}

/** Runs in the page. It pads each `KeyboardAvoidingView` by what that would work out. */
function makeRoom() {
  type Fiber = { tag: number; return: Fiber | null; memoizedProps: { keyboardVerticalOffset?: number } | null };
  const HOST_COMPONENT = 5;

  for (const frame of document.querySelectorAll<HTMLElement>('[role=main] > div, [aria-modal] > div')) {
    const key = Object.keys(frame).find((name) => name.startsWith('__reactFiber')) ?? '';
    let component = (frame as unknown as Record<string, Fiber>)[key]?.return;
    while (component && component.tag !== HOST_COMPONENT) {
      const offset = component.memoizedProps?.keyboardVerticalOffset;
      if (offset !== undefined) {
        const keyboardTop = innerHeight - (globalThis.keyboardHeight ?? 0) - offset;
        frame.style.paddingBottom = globalThis.keyboardHeight
          ? `${Math.max(frame.offsetTop + frame.offsetHeight - keyboardTop, 0)}px`
          : '';
        break;
      }
      component = component.return;
    }
  }
}
