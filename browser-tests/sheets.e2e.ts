import { expect } from '@playwright/test';
import { brand, checkOutAsGuest } from './checkoutSteps';
import { test } from './fixtures';
import { LARGEST_LETTERS } from './letterScale';
import { openApp } from './steps';

test.use({ letterScale: LARGEST_LETTERS, viewport: { width: 320, height: 568 } });

type Sheet = [route: string, params?: object];

const STORE = { contactDetails: { addressLine1: '128 West Madison Street', city: 'Chicago' } };
const SIZES = ['small', 'medium', 'large', 'huge'].map((id) => ({ id, defaultPrice: 2 }));
const BENEFITS = Array.from({ length: 3 }, () => ({ title: 'Free wings', message: 'On your birthday.' }));

/** One sheet of each kind. */
const SHEETS: Sheet[] = [
  ['APP_MENU_SCREEN'],
  ['SHARE_LOCATION'],
  ['AUTH_MODAL'],
  ['REMOVE_UNAVAILABLE_ITEMS'],
  ['CHECKOUT_ERROR_MODAL', { paymentError: { isOutcomeUnknown: true } }],
  ['SESSION_END_MODAL'],
  ['FAR_AWAY_MODAL', { store: STORE, userLatestCoordinates: { latitude: 41.9, longitude: -87.6 } }],
];

const SHEETS_OF_BRAND: Record<string, Sheet[]> = {
  Mervos: [['DELIVERY_ALERT_MODAL', { storeId: '1001' }]],
  ZAQ: [
    ['REWARDS_ENTER_RECEIPT_DETAILS'],
    ['MEMBER_BENEFIT_MODAL', { modal: { subHeading: 'Benefits', items: BENEFITS, ctaText: 'Got it' } }],
    ['TORCHING_REWARDS_STATUS_MODAL', { isBaseMember: true }],
  ],
  Nobix: [
    ['REWARDS_PUSH_MODAL'],
    ['REMOVE_ACCOUNT'],
    ['CANCEL_ORDER', {}],
    ['USER_CHECK_IN_INFO', { topic: 'stallNumber' }],
    ['EDIT_CREDIT_CARD', { cardToken: 'token', cardName: 'Everyday' }],
    ['CHANGE_AVATAR'],
    ['SELECT_SIZE', { group: { name: 'Fries', products: SIZES } }],
  ],
};

/** Runs in the page. Opens the sheet directly, because a customer's ways to all of them would take minutes. */
function open([name, params]: Sheet) {
  type Fiber = { return: Fiber; memoizedProps: { navigation?: { navigate: (name: string, params?: object) => void } } };
  const tabs: object = document.querySelector('[role=tablist]') ?? {};
  let component: Fiber = Object.entries(tabs).find(([key]) => key.startsWith('__reactFiber'))?.[1];
  while (!component.memoizedProps?.navigation) component = component.return;
  component.memoizedProps.navigation.navigate(name, params);
}

/** Runs in the page. Scrolls to each control as a finger could, and returns those that stay covered or outside. */
function findOutOfReach(sheet: Element) {
  const scrollers = [...sheet.querySelectorAll('*')].filter((element) =>
    ['auto', 'scroll'].includes(getComputedStyle(element).overflowY),
  );

  function isInReach(control: Element) {
    for (const scroller of scrollers.filter((element) => element.contains(control))) {
      const frame = scroller.getBoundingClientRect();
      const { top, bottom } = control.getBoundingClientRect();
      scroller.scrollTop += Math.max(bottom - frame.bottom, 0) || Math.min(top - frame.top, 0);
    }
    const { left, top, width, height } = control.getBoundingClientRect();
    return [0.1, 0.5, 0.9].every((share) =>
      control.contains(document.elementFromPoint(left + width / 2, top + height * share)),
    );
  }

  return [...sheet.querySelectorAll('button, input, [role=button], [role=link], [role=radio]')]
    .filter((control) => control.ariaDisabled !== 'true' && !isInReach(control))
    .map((control) => control.ariaLabel ?? control.textContent);
}

test('on a small phone with the largest letters, each button of each kind of sheet is in reach', async ({ page }) => {
  await openApp(page);
  const sheets = [...SHEETS, ...(SHEETS_OF_BRAND[brand()] ?? [])];
  for (const [position, sheet] of sheets.entries()) {
    await page.evaluate(open, sheet);
    const dialog = page.locator('[aria-modal]').nth(position);
    await expect(dialog.getByRole('button').or(dialog.getByRole('radio')).first(), sheet[0]).toBeVisible();
    await expect.poll(() => dialog.evaluate(findOutOfReach), sheet[0]).toEqual([]);
  }
});

test('a phone number is twice as large as usual, and fits into its field', async ({ page }) => {
  await checkOutAsGuest(page);
  const field = page.locator('input[autocomplete="tel"]');
  await expect(field).toHaveCSS('font-size', '32px');
  expect(await field.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
});
