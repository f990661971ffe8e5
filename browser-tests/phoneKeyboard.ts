import { expect, type Locator, type Page } from '@playwright/test';

/** The code of react-native-web's `Keyboard` in a release build, which reports no events. */
const NO_KEYBOARD = 'isVisible:()=>!1,addListener:()=>({remove:()=>{}})';
const KEYBOARD = `isVisible:()=>!!globalThis.keyboardHeight,addListener(name,hear){
  const pass=({detail})=>hear(detail);addEventListener(name,pass);return{remove:()=>removeEventListener(name,pass)}}`;

/** Also replaces `currentlyFocusedInput`, which the app calls when the keyboard opens, but react-native-web lacks. */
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

/** On several phones, the focused field and its label must be visible above the keyboard. */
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

/** Runs in the page. Returns what is covered, for example by the keyboard: "label", "field", or both. */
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

/** The height 0 closes the keyboard. */
export async function setKeyboard(page: Page, height: number) {
  await page.evaluate(sendKeyboardEvents, height);
  // Wait until the app has reacted, for example by hiding the tab bar.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  await page.evaluate(addKeyboardPadding);
  // Send the events again, because the app scrolls to the focused field, which needs the new padding.
  await page.evaluate(sendKeyboardEvents, height);
}

/** Runs in the page. `KEYBOARD` (see above) passes the events to the app. */
function sendKeyboardEvents(height: number) {
  globalThis.keyboardHeight = height;
  // Real iPhones also report a height when the keyboard closes.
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
