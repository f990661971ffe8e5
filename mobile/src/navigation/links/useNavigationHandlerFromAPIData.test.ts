import { type AppLinkCta, EAppLinkAction, EAppLinkDispatchType } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { Linking } from 'react-native';
import { mountTabs } from '../../../testing/mountTabs';
import { startApp } from '../../../testing/startApp';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';

type Cta = AppLinkCta | unknown[] | undefined;

const { DISPATCH, NAVIGATE } = EAppLinkAction;
const HOME = 'HOME_STACK HOME';

const toScreen = (name: string, params?: Record<string, unknown>) => ({
  appAction: NAVIGATE,
  navigation: { name, params },
});
const toAddress = (nameInUrl: string) => ({ appAction: NAVIGATE, navigation: null, additionalData: { nameInUrl } });

/** `press` gives the test button this call to action, and then presses the button. */
async function openApp(screenName = 'HOME') {
  const app = await startApp({ brand: 'Nobix', restaurant: true, keys: { WEB_URL: 'https://www.nobix.example' } });
  const { useNavigationHandlerFromAPIData } = jest.requireActual<typeof import('./useNavigationHandlerFromAPIData')>(
    './useNavigationHandlerFromAPIData',
  );
  const button = { setCta: (_: Cta) => {}, onPress: () => {} };
  const remember = (parts: typeof button) => Object.assign(button, parts);
  function Button() {
    const [cta, setCta] = useState<Cta>();
    remember({
      setCta,
      onPress: useNavigationHandlerFromAPIData(ERouteNames.MAIN_NAVIGATION_MENU, cta, 'Summer', 'Join'),
    });
    return null;
  }
  const tabs = await mountTabs(app, { [screenName]: Button });

  async function press(cta: Cta) {
    act(() => button.setCta(cta));
    await tabs.perform(button.onPress);
    return tabs.place();
  }
  return { ...app, ...tabs, press };
}

afterEach(() => jest.restoreAllMocks());

test('an incomplete or unknown call to action does nothing', async () => {
  const { press, actions } = await openApp();
  const before = actions.length;

  for (const cta of [
    undefined,
    [toScreen('BAG_STACK')],
    { appAction: DISPATCH },
    { ...toScreen('BAG_STACK'), appAction: DISPATCH, dispatchType: EAppLinkDispatchType.EXTERNAL_LINK },
    { appAction: NAVIGATE, navigation: null },
    toScreen('DEAL_STACK'),
  ]) {
    expect(await press(cta)).toBe(HOME);
  }
  expect([actions.slice(before), phone.openedUrls]).toEqual([[], []]);
});

test.each([
  [EAppLinkDispatchType.SIGN_IN, 'SIGNIN', ['CTA Click']],
  [EAppLinkDispatchType.SIGN_UP, 'SIGNUP', ['Sign-Up Now', 'CTA Click']],
] as const)('%s opens the sign-in page and reports the banner', async (dispatchType, option, events) => {
  const { press, actions, core, endpoints } = await openApp();
  phone.signInForm = undefined;

  await press({ appAction: DISPATCH, dispatchType });

  expect(actions.filter(endpoints.getAuth.matchPending).map(({ meta }) => meta.arg.originalArgs)).toEqual([
    { loginOption: core.ELoginOptions[option], originalRoute: ERouteNames.MAIN_NAVIGATION_MENU },
  ]);
  const reported = callsTo('analytics', 'logEvent').filter(([name]) => /banner/i.test(String(name)));
  expect(reported.map(([, params]) => params)).toMatchObject(
    events.map((event) =>
      event === 'CTA Click'
        ? { banner_interaction: event, banner_name: 'Summer', link_text: 'Join' }
        : { user_action: event },
    ),
  );
});

test('a category opens from the menu', async () => {
  const { press, params } = await openApp();

  for (const [categoryId, list] of [
    ['frozen-treats', 'NESTED_MENU'],
    ['burgers', 'PRODUCTS'],
  ]) {
    expect(await press(toScreen('PRODUCTS', { category: { categoryId } }))).toBe(`MENU_STACK MENU ${list}`);
    expect(params()).toMatchObject({ category: { categoryId } });
  }
});

test('a button in a modal opens a tab, and closes the modal', async () => {
  const { press, navigate } = await openApp('COMMUNICATION_MODAL');
  await navigate('COMMUNICATION_MODAL');

  expect(await press(toScreen('MENU_STACK', { screen: 'MENU' }))).toBe('MENU_STACK MENU');
});

test('the back end’s name for the deals opens a deal over the tabs, and the list of deals as the rewards tab', async () => {
  const { press } = await openApp();
  expect(await press(toScreen('DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id: 'set-price' } }))).toBe(
    `${HOME} ROOT_DEALS_STACK`,
  );
  expect(await press(toScreen('DEALS_STACK'))).toBe('REWARDS_STACK GUEST_USER_REWARDS');
});

test('a rewards view opens in the rewards tab', async () => {
  const { press, params } = await openApp();
  expect(await press(toScreen('REWARDS_STACK', { screen: 'PLAY' }))).toBe('REWARDS_STACK GUEST_USER_REWARDS');
  expect(params()).toEqual({ activeTab: 'PLAY' });
});

test('a URL that isn’t a place in the app opens outside the app, if that is possible', async () => {
  const { press, read, select } = await openApp();
  const outside = [
    'https://nobix.example',
    'https://nobix.example/promo-code?code=X',
    'https://nobix.example/bagels',
    'https://nobix.example/menu/allergens.pdf?v=2',
    'https://nobix.example/gift-card',
    'https://gifts.example.com/gift-card',
    'tel:5550100',
    'https://partner.example/menu',
  ];

  for (const address of [...outside.slice(0, -1), 'javascript://x/%0Aalert(1)']) await press(toAddress(address));
  await press({
    appAction: DISPATCH,
    dispatchType: EAppLinkDispatchType.EXTERNAL_LINK,
    additionalData: { nameInUrl: 'https://partner.example/menu' },
  });
  jest.spyOn(Linking, 'canOpenURL').mockRejectedValue(new Error('Not listed'));
  await press(toAddress('other://app'));
  expect([phone.openedUrls, read(select.deepLink.getDeeplinkEmpty)]).toEqual([outside, true]);
});

test.each([
  'https://nobix.corvane.example/rewards/123',
  'http://Nobix.example/rewards/123/',
  'nobix://open/rewards/123',
  '/rewards/123',
])('%s is saved as a deep link', async (address) => {
  const { press, read, select } = await openApp();
  expect(await press(toAddress(address))).toBe(HOME);
  expect(read(select.deepLink.getDeeplinkEmpty)).toBe(false);
  expect(read(select.deepLink.getDeeplinkParams)).toMatchObject({ $deeplink_path: 'rewards/123' });
});
