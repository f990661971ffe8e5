import { expect, type Locator, type Page } from '@playwright/test';

/**
 * The code of react-native-web's `Keyboard` in a minified release build. This `Keyboard` reports no events, so
 * `withKeyboard` replaces its code.
 */
const NO_KEYBOARD = 'isVisible:()=>!1,addListener:()=>({remove:()=>{}})';
const KEYBOARD = `isVisible:()=>!!globalThis.keyboardHeight,addListener(name,hear){
  const pass=({detail})=>hear(detail);addEventListener(name,pass);return{remove:()=>removeEventListener(name,pass)}}`;

/**
 * Returns the app's script, changed so that the app reacts to a simulated phone keyboard. Also replaces
 * `currentlyFocusedInput`, which react-native-web doesn't have. The app and React Navigation call it when the keyboard
 * opens.
 */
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

/**
 * Simulates several phones with an open keyboard. Checks on each that the focused field and its label are visible above
 * the keyboard.
 */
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

/**
 * Runs in the page. Returns which parts of a form field are covered, for example by the keyboard: "label", "field", or
 * both.
 */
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

/** Simulates that a phone's keyboard of this height opens. If the height is 0, the keyboard closes. */
export async function setKeyboard(page: Page, height: number) {
  await page.evaluate(sendKeyboardEvents, height);
  // Wait until the app has reacted, for example by hiding the tab bar.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  await page.evaluate(addKeyboardPadding);
  // Send the events again. When the keyboard opens, the app scrolls to the focused field. This scrolling needs the new
  // padding.
  await page.evaluate(sendKeyboardEvents, height);
}

/**
 * Runs in the page. Sends the events of an opening or closing phone keyboard. `KEYBOARD` (see above) passes them to the
 * app.
 */
function sendKeyboardEvents(height: number) {
  globalThis.keyboardHeight = height;
  // When the keyboard closes, send the height 300 instead of 0. Real iPhones also report a height then.
  const detail = { endCoordinates: { height: height || 300, screenY: innerHeight - height } };
  const names = height
    ? ['keyboardWillShow', 'keyboardWillChangeFrame', 'keyboardDidShow']
    : ['keyboardWillHide', 'keyboardWillChangeFrame', 'keyboardDidHide'];
  for (const name of names) dispatchEvent(new CustomEvent(name, { detail }));
}

/** Runs in the page. Adds the bottom padding that `KeyboardAvoidingView` adds on phones, but not in browsers. */
function addKeyboardPadding() {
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
