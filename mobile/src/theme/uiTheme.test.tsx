import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions } from 'react-native';
import { loadAs } from '../../../testing/loadAs';
import type { Brand } from '../../../testing/setBuild';
import { NOON, startApp } from '../../testing/startApp';
import { aStoreOpen } from '../../testing/storeHours';
import { mervosFontFiles, nobixFontFiles, zaqFontFiles } from '../assets/fonts/faces';

const loadTheme = () => ({
  kit: jest.requireActual<typeof import('@corvane/ui-kit')>('@corvane/ui-kit'),
  platform: jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform'),
  ...jest.requireActual<typeof import('./index')>('./index'),
});

/** Returns the texts at any depth, with their keys. */
function textsIn(value: unknown, key = ''): [key: string, text: string][] {
  if (typeof value === 'string') return [[key, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, inner]) => textsIn(inner, name));
}

/** `draw` renders an element with the app's Redux store and theme. */
async function startThemed(visit: Parameters<typeof startApp>[0] = {}) {
  const app = await startApp(visit);
  const theme = loadTheme();
  const { UIComponentsProvider } = theme.kit;
  const { connectedTheme } = jest.requireActual<typeof import('../components/theme/connectedTheme')>(
    '../components/theme/connectedTheme',
  );
  const draw = (element: ReactElement) =>
    app.render(element, ({ children }) => (
      <UIComponentsProvider config={connectedTheme}>{children}</UIComponentsProvider>
    ));
  return { app, draw, ...theme };
}

// A wrong name of a color, font or text causes no error, but black, the system's font, or the text's key.
describe.each([
  ['Mervos', mervosFontFiles],
  ['ZAQ', zaqFontFiles],
  ['Nobix', nobixFontFiles],
] as const)("%s's entries", (brand, faces) => {
  const { kit, uiTheme } = loadAs(brand, loadTheme);
  const texts = textsIn(uiTheme.components);

  it('name only colours of its palette', () => {
    const shades = Object.entries(uiTheme.palette ?? {}).flatMap(([group, colors = {}]) =>
      Object.keys(colors).map((shade) => `${group}.${shade}`),
    );
    const tokens = texts.filter(([key, text]) => /color$/i.test(key) && /^[a-z]+\./.test(text));
    expect(tokens.length).toBeGreaterThan(50);
    expect(tokens.filter(([, token]) => !shades.includes(token))).toEqual([]);
  });

  it('name only fonts that the build carries', () => {
    const tokens = new Set(texts.filter(([key]) => key === 'font').map(([, token]) => token));
    const isCarried = (token: string) => (kit.populateFontInTextView(uiTheme, token).fontFamily ?? '') in faces;
    expect(tokens).toContain('primary.bold');
    expect([...tokens].filter((token) => !isCarried(token))).toEqual([]);
  });

  it('hold no text that is missing from its tables', () => {
    expect(texts.filter(([, text]) => text.startsWith('Translation missed'))).toEqual([]);
  });
});

it('masks what a customer types in recordings, or encrypts it if the screen says so', async () => {
  const { draw, kit, platform, QUANTUM_COMPONENT_ENCRYPT_PROPS } = await startThemed();
  draw(
    <>
      <kit.Input value="SAVE10" />
      <kit.Input value="Alex" wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS} />
      <kit.PickupDate value="05-17" />
    </>,
  );
  const wrappers = screen.UNSAFE_getAllByType(platform.PrivacyWrapper);
  expect(wrappers.map(({ props }) => props.privacy)).toEqual(['mask', 'encrypt', 'mask']);
});

it("lets Mervos's customers choose a pickup day only if later orders are possible", async () => {
  const { app, draw, kit } = await startThemed({
    before: (sandbox) => sandbox.flags.setRemoteConfig({ showFutureOrder: false }),
  });
  draw(<kit.PickupDate label="Day" timezone="America/Chicago" value={new Date().toISOString()} />);
  expect(screen.getByText('Today')).toBeOnTheScreen();
  expect(screen.getByTestId('DayField')).toBeDisabled();

  app.sandbox.flags.setRemoteConfig({ showFutureOrder: true });
  app.setNow('2026-06-10T17:00:00-05:00');
  await act(async () => {
    app.dispatch(app.core.getFirebaseConfig());
    await app.until(app.select.remoteConfig.showFutureOrder);
  });
  expect(screen.getByTestId('DayField')).toBeEnabled();
});

it("tells the store card the store's hours and how the order stands", async () => {
  const { app, draw } = await startThemed();
  const { StoreStatusConsumer } = jest.requireActual<typeof import('../components/theme/StoreStatusConsumer')>(
    '../components/theme/StoreStatusConsumer',
  );
  function statusOf(subject: Omit<Parameters<typeof StoreStatusConsumer>[0], 'children'>) {
    const told = jest.fn((_status: object) => null);
    draw(<StoreStatusConsumer {...subject}>{told}</StoreStatusConsumer>);
    return told.mock.lastCall?.[0];
  }

  const storeId = '1';
  app.dispatch(app.core.setStoreList({ storeList: [aStoreOpen('06:00-12:10')], loadedAt: NOON }));
  expect(statusOf({ storeId })).toMatchObject({ storeStatusMessage: 'Closing Soon', showInformativeImage: true });
  expect(statusOf({ storeId, store: aStoreOpen('17:00-22:00') })).toMatchObject({
    storeStatusMessage: 'Closed',
    showInformativeImage: false,
  });

  for (const [orderStatus, orderFulfilled, orderCancelled, containerType] of [
    [undefined, false, false, undefined],
    ['FULFILLED', true, false, 'fulfilled'],
    ['DELIVERED', true, false, undefined],
    ['CANCELLED', false, true, 'cancelled'],
    ['CANCELLED_BY_SYSTEM', false, true, undefined],
  ] as const) {
    expect(statusOf({ storeId, orderStatus })).toMatchObject({ orderFulfilled, orderCancelled, containerType });
  }
});

it('goes back from a confirmation that has no handlers of its own', async () => {
  const { draw, kit } = await startThemed();
  const { navigationRef } = jest.requireActual('../config/navigation/navigationRef');
  const goBack = jest.fn();
  navigationRef.current = { goBack };
  draw(<kit.ConfirmationModal title="Remove this card?" cancelButtonText="Keep" confirmButtonText="Remove" />);
  for (const text of ['Keep', 'Remove']) fireEvent.press(screen.getByText(text));
  expect(goBack).toHaveBeenCalledTimes(2);
});

it('hides the splash screen when the forced update is shown, and ignores errors', async () => {
  const { draw, kit, platform } = await startThemed();
  const hide = jest.spyOn(platform.splash, 'hide').mockRejectedValue(new Error('No splash'));
  draw(<kit.ForceAppUpdate header="Time for an update" button="Update" />);
  await act(async () => {});
  expect(hide.mock.calls).toEqual([[{ fade: true }]]);
});

it.each<[Brand, string]>([
  ['Mervos', '$0.50'],
  ['Nobix', '+$0.50'],
])('formats prices as %s does', async (brand, modifierPrice) => {
  const { draw, kit } = await startThemed({ brand });
  const items = [{ string: 'Burger', price: 4.99, topLevelRow: true }, { string: 'Bacon', price: 0.5 }, {}, {}, {}];
  draw(
    <>
      <kit.PriceButton text="Add" price={5.5} />
      <kit.PriceButton text="Add" price={2.25} discountPrice={0} />
      <kit.BagItemComponents items={items} shortenIngredientsList totalItemsToShow={2} />
    </>,
  );
  for (const text of ['$5.50', 'Free', '$4.99', modifierPrice, /3 more/i])
    expect(screen.getByText(text)).toBeOnTheScreen();
});

it.each([
  [374, undefined, undefined],
  [375, undefined, 'row-reverse'],
  [376, 207, 'row-reverse'],
])("fits ZAQ's tooltip and price button to a window %d wide", (width, tooltipWidth, flexDirection) => {
  const { components } = loadAs('ZAQ', () => {
    Dimensions.set({ window: { ...Dimensions.get('window'), width } });
    return loadTheme().uiTheme;
  });
  const stylesOf = (key: string): Partial<Record<string, Record<string, unknown>>> =>
    Object(components?.[key]?.baseStyles);
  expect(stylesOf('TooltipWrapper').container?.width).toBe(tooltipWidth);
  expect(stylesOf('PriceButton').btnStyle?.flexDirection).toBe(flexDirection);
});
