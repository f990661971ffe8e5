import { phone } from '@corvane/platform/testing';
import { act, waitFor } from '@testing-library/react-native';
import {
  DeviceEventEmitter,
  Dimensions,
  Linking,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { eventsNamed } from '../../../testing/checkout';
import { mountTabs } from '../../../testing/mountTabs';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';

const CONTENT = 'GET /contentful/get-mobile-content-data';
const MENU = 'GET /menu/products';
const REWARDS = 'GET /customer/account/rewards';
const GUEST_REWARDS = 'POST /guest/rewards';
const SURVEY = 'GET /customer/account/survey';
const LOYALTY = 'GET /customer/account/rewards/loyaltyProfile';
const FAVORITES = 'GET /customer/account/preferences/favorite/items';
const PROMOTION = 'GET /contentful/get-promotion-banner';
const ALERT = 'GET /contentful/alert-banner-data';

afterEach(() => jest.restoreAllMocks());

describe('start-up', () => {
  /** Starts the app's loads. Also returns the routes that were requested. */
  async function start(app: App) {
    const visit = await renderHookOnScreen(app, appHooks().useAppInit);
    const earlier = app.sandbox.requests().length;
    await visit.perform(() => visit.result.current.initApp());
    const asked = app.sandbox.requests().slice(earlier);
    return { ...visit, asked: asked.map(({ route }) => route) };
  }

  test.each([
    ['Mervos', [PROMOTION, ALERT]],
    ['ZAQ', []],
    ['Nobix', [ALERT, GUEST_REWARDS]],
  ] as const)('a guest of %s gets the content, the menu and the brand’s extras', async (brand, extras) => {
    const app = await startApp({ brand });
    const { result, asked } = await start(app);

    const optional = [PROMOTION, ALERT, GUEST_REWARDS, REWARDS, SURVEY, LOYALTY, FAVORITES];
    expect(asked).toEqual(expect.arrayContaining([CONTENT, MENU]));
    expect(optional.filter((route) => asked.includes(route))).toEqual(extras);
    expect(result.current).toMatchObject({ isLoading: false, error: undefined });
    expect(app.read(app.select.menu.products)).not.toEqual({});
    expect(app.read(app.select.suggestedSell.correlationId)).toMatch(/^[\da-f-]{36}$/);
  });

  test('the menu of a ZAQ member waits neither for the loyalty data nor for the favorites', async () => {
    const app = await startApp({ brand: 'ZAQ', signedIn: true });
    app.sandbox.faults.add('GET /customer/account', { isHeld: true, times: 9 });
    const { result } = await renderHookOnScreen(app, appHooks().useAppInit);
    act(() => result.current.initApp());
    await app.until(app.select.menu.hasProducts);

    app.sandbox.faults.release();
    await act(app.settled);
    const asked = app.sandbox.requests().map(({ route }) => route);
    expect(asked).toEqual(expect.arrayContaining([REWARDS, SURVEY, LOYALTY, CONTENT, FAVORITES]));
  });

  test('a failed menu is reported by the use of the hook that started it, and a retry loads again without the old error', async () => {
    const app = await startApp({ brand: 'Nobix', restaurant: true });
    app.dispatch(app.slices.menu.actions.setMenu({ products: {}, loadedAt: undefined }));
    const { useAppInit } = appHooks();
    app.sandbox.faults.add(MENU, { status: 400 });
    const { result, perform } = await renderHookOnScreen(app, () => ({ root: useAppInit(), tabs: useAppInit() }));
    const { initApp } = result.current.root;

    await perform(initApp);
    expect(result.current.root).toMatchObject({ error: expect.anything(), isLoading: false });
    expect(result.current.tabs).toMatchObject({ error: undefined, isLoading: false });
    expect(result.current.root.initApp).toBe(initApp);

    app.sandbox.faults.add(MENU, { isHeld: true });
    act(initApp);
    await waitFor(() => expect(result.current.root).toMatchObject({ isLoading: true, error: undefined }));
    app.sandbox.faults.release();
    await act(app.settled);
    expect(result.current.root).toMatchObject({ isLoading: false, error: undefined });
  });

  test('a retry loads only what has failed', async () => {
    const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
    app.sandbox.faults.add(CONTENT, { status: 400 });
    const { result, perform } = await start(app);
    const earlier = app.sandbox.requests().length;
    await perform(() => result.current.retryFailed());
    await perform(() => result.current.retryFailed());

    expect(app.sandbox.requests().slice(earlier)).toMatchObject([{ route: CONTENT }]);
  });

  test.each([
    ['MENU', 'MENU_STACK'],
    ['Home', undefined],
  ])('the landing variant %s opens the tab %s', async (landingScreenVariant, tab) => {
    const app = await startApp();
    app.sandbox.flags.setExperiments({
      landing_screen_experiment: { enabled: true, variables: { landingScreenVariant } },
    });
    const { result } = await renderHookOnScreen(app, appHooks().useAppInit);
    expect(result.current.initialTabsRoute).toBe(tab);
  });
});

test('after a return to the app, the function runs at once, then once a minute unless the customer waits, and always when the network is back', async () => {
  const run = jest.fn((): unknown => undefined);
  const isAwaited = jest.fn(() => false);
  const isNeeded = jest.fn(() => true);
  phone.isOnline = false;
  const { perform } = await renderHookOnScreen(await startApp(), () =>
    appHooks().useReloadOnReturn(run, { isNeeded, isAwaited }),
  );
  const runsAfter = async (change: () => void) => {
    run.mockClear();
    await perform(change);
    return run.mock.calls.length;
  };
  const returnAfter = (seconds: number) => () => {
    phone.setAppState('background');
    jest.setSystemTime(Date.now() + seconds * 1000);
    phone.setAppState('active');
  };

  expect(await runsAfter(() => phone.setOnline(true))).toBe(1);
  expect(await runsAfter(() => phone.setOnline(false))).toBe(0);
  expect(await runsAfter(() => phone.setOnline(true))).toBe(1);

  // Nothing needs loading at the first return, so the second return needn't wait a minute before it calls `run`.
  isNeeded.mockReturnValueOnce(false);
  expect(await runsAfter(returnAfter(60))).toBe(0);
  expect(await runsAfter(returnAfter(10))).toBe(1);
  expect(await runsAfter(returnAfter(10))).toBe(0);
  isAwaited.mockReturnValueOnce(true);
  expect(await runsAfter(returnAfter(10))).toBe(1);

  expect(await runsAfter(returnAfter(10))).toBe(0);
  await runsAfter(returnAfter(49.8));
  await waitFor(() => expect(run).toHaveBeenCalledTimes(1));
});

test.each([
  ['ios', 'keyboardWillChangeFrame', 'keyboardWillHide'],
  ['android', 'keyboardDidShow', 'keyboardDidHide'],
])('the keyboard’s height on %s follows its frame, and is 0 after it is hidden', async (os, opens, closes) => {
  const { result } = await renderHookOnScreen(
    await startApp({ keys: { PLATFORM_OS: os } }),
    appHooks().useKeyboardHeight,
  );
  act(() => DeviceEventEmitter.emit(opens, { endCoordinates: { height: 300, screenY: 500 } }));
  expect(result.current.height).toBe(300);
  act(() => DeviceEventEmitter.emit(closes, {}));
  expect(result.current.height).toBe(0);
});

test('an iPhone’s keyboard that moves below the screen counts as closed, even without an event that it is hidden', async () => {
  const app = await startApp({ keys: { PLATFORM_OS: 'ios' } });
  const { result } = await renderHookOnScreen(app, appHooks().useKeyboardHeight);
  const screenHeight = Dimensions.get('window').height;
  for (const [screenY, height] of [
    [screenHeight - 300, 300],
    [screenHeight, 0],
    [screenHeight - 300, 300],
    // With the iOS setting "Prefer Cross-Fade Transitions", the `screenY` of a closed keyboard is 0.
    [0, 0],
  ]) {
    act(() => DeviceEventEmitter.emit('keyboardWillChangeFrame', { endCoordinates: { height: 300, screenY } }));
    expect(result.current.height).toBe(height);
  }
});

describe('the update prompt', () => {
  async function checkAgainst(minimumAppVersion?: string, showOptimizelyEnabled = true) {
    const updateRedirectionURLs = { android: 'https://store.example/android', ios: 'https://store.example/ios' };
    const variables = { minimumAppVersion, updatePromptText: 'Time to update', updateRedirectionURLs };
    const app = await startApp({
      before({ flags }) {
        flags.setRemoteConfig({ showOptimizelyEnabled });
        flags.setExperiments({ soft_notification_flag: { enabled: true, variables } });
      },
    });
    const visit = await renderHookOnScreen(app, appHooks().useAppUpdatePrompt);
    await visit.perform(() => visit.result.current.checkVersion());
    return { ...visit, app };
  }

  test.each([
    ['the app is new enough', '0.1', true],
    ['no version is named', undefined, true],
    ['experiments are off', '99', false],
  ])('isn’t shown when %s', async (_, version, areExperimentsOn) => {
    const { result } = await checkAgainst(version, areExperimentsOn);
    expect(result.current.shouldPromptUpdate).toBe(false);
  });

  test('opens the app store, counts only a press that succeeded, and can be dismissed', async () => {
    const { app, result, perform } = await checkAgainst('99');
    expect(result.current).toMatchObject({ shouldPromptUpdate: true, appUpdateBannerText: 'Time to update' });

    jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No app for this address'));
    await perform(() => result.current.handleUpdatePress());
    await perform(() => result.current.handleUpdatePress());
    expect(phone.openedUrls).toEqual(['https://store.example/android']);
    expect(eventsNamed('modal')).toMatchObject([
      { modal_interaction: 'Impression' },
      { modal_interaction: 'CTA Click' },
    ]);

    await perform(() => result.current.handleDismissUpdatePrompt());
    expect(result.current.shouldPromptUpdate).toBe(false);
    expect(app.read(app.select.appUpdateBanner.isUpdateBannerDismissed)).toBe(true);
  });
});

test('headers get a shadow over scrolled content, and keep it while the list bounces', async () => {
  const app = await startApp();
  const { useShadowOnScroll, useNavigationShadow } = appHooks();
  const shadow = { elevation: 9 };
  const { result, perform, navigation } = await renderHookOnScreen(app, () => ({
    own: useShadowOnScroll({ enabled: true, shadow }),
    off: useShadowOnScroll({ enabled: false, shadow }),
    header: useNavigationShadow({ enabled: true }),
  }));

  const seen = [];
  for (const y of [12, -5, 0]) {
    const event = { nativeEvent: { contentOffset: { x: 0, y } } } as NativeSyntheticEvent<NativeScrollEvent>;
    await perform(() => Object.values(result.current).map(({ onScroll }) => onScroll?.(event)));
    seen.push([result.current.own.shadowStyle === shadow, navigation.getCurrentOptions()]);
    expect(result.current.off.shadowStyle).toEqual({});
  }
  expect(seen).toEqual([true, true, false].map((isShown) => [isShown, { headerShadowVisible: isShown }]));
});

test('a content card’s button opens its screen or its URL, and does nothing without them', async () => {
  const app = await startApp();
  const { perform, place } = await mountTabs(app, {});
  const { result } = app.renderHook(appHooks().useCarouselCardActionHandler);
  const { getNavigationActionHandler: toScreen, getExternalNavigationActionHandler: toAddress } = result.current;

  await perform(toScreen({}));
  await perform(toAddress({}));
  expect([place(), phone.openedUrls]).toEqual(['HOME_STACK HOME', []]);

  await perform(toScreen({ routeName: 'MENU_STACK', screenName: 'MENU' }));
  expect(place()).toBe('MENU_STACK MENU');
  await perform(toScreen({ screenName: 'APP_MENU_SCREEN' }));
  await perform(toAddress({ url: 'https://example.com/trivia' }));
  expect([place(), phone.openedUrls]).toEqual(['MENU_STACK MENU APP_MENU_SCREEN', ['https://example.com/trivia']]);
});

test('the data of a deep link stays the same object until the link changes', async () => {
  const app = await startApp();
  const { result, rerender, perform } = await renderHookOnScreen(app, appHooks().useDeeplinkData);
  const before = result.current;
  rerender(undefined);
  expect(result.current).toBe(before);
  expect(before).toEqual({ isDeeplinkClicked: false, deeplinkParams: undefined });

  const params = { '+clicked_branch_link': true, utm_source: 'mail' };
  await perform(() => app.dispatch(app.slices.deeplink.actions.setDeeplinkData({ params })));
  expect(result.current).toEqual({ isDeeplinkClicked: true, deeplinkParams: params });
});
