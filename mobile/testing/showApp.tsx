import { EPushState } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, renderAsync, screen, waitFor } from '@testing-library/react-native';
import type { Brand } from '../../testing/setBuild';
import { EAppTabsRoutes } from '../src/config/navigation/routes';
import { pause, runClockFrom } from './clock';
import type { LaunchedApp } from './launch';
import { NOON, relaunch } from './startApp';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

const PATIENCE = { timeout: 15_000 };

/** Like `waitFor`, but waits long enough for a start of the whole app on a busy machine. */
export const eventually = <Value,>(check: () => Value) => waitFor(check, PATIENCE);

/** Start the app first: `await showApp(await startApp({ … }))`. */
export async function showApp<SomeRun extends LaunchedApp>(run: SomeRun, { withOnboarding = false } = {}) {
  // Skip Nobix's onboarding, which would cover the first screen.
  if (!withOnboarding) run.dispatch(run.slices.app.actions.setIsOnboardingShown(true));
  // Skip the question about notifications, which Nobix would ask after a sign-in.
  if (run.read(run.select.user.pushState) == null) run.dispatch(run.core.setPushState(EPushState.SELECTED));
  const { AppWrapper } = jest.requireActual<typeof import('../src/app/AppWrapper')>('../src/app/AppWrapper');
  const { navigationRef } = jest.requireActual<typeof import('../src/config/navigation/navigationRef')>(
    '../src/config/navigation/navigationRef',
  );
  await renderAsync(<AppWrapper />);

  /** Also waits for requests that start when a response is rendered. */
  async function idle() {
    for (let round = 0; round < 3; round++) await act(() => run.settled().then(() => pause(20)));
  }

  return {
    ...run,
    navigationRef,
    idle,
    currentRoute: () => navigationRef.current?.getCurrentRoute(),
    rootRoutes: () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name),
    navigate(name: string, params?: object) {
      const toTab = { name: 'APP_TABS', params: { screen: name, params }, pop: true };
      const payload = name in EAppTabsRoutes ? toTab : { name, params };
      return act(() => navigationRef.current?.dispatch({ type: 'NAVIGATE', payload }));
    },

    /** Waits until the app has rendered its tabs, and has no pending requests. */
    async started() {
      await eventually(() => screen.getByTestId('menu tab', { includeHiddenElements: true }));
      await idle();
    },
  };
}

/** For tests of a new customer's first requests. `startApp` would load data before the first render. */
export async function coldStart(brand: Brand, before?: (sandbox: Sandbox) => void, keys?: Record<string, string>) {
  runClockFrom(NOON);
  // Each test starts with a consent record, but a new customer has none.
  phone.keyValues.clear();
  const sandbox = await startSandbox({ now: NOON });
  before?.(sandbox);
  return { ...(await showApp(await relaunch(brand, keys))), sandbox };
}
