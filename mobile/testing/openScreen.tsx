import { act, screen, userEvent } from '@testing-library/react-native';
import type { RouteName, RouteParams } from '../src/config/navigation/routeParams';
import { EAppTabsRoutes } from '../src/config/navigation/routes';
import { STACK_ROUTES } from '../src/config/navigation/stackRoutes';
import { eventually, showApp } from './showApp';
import { type App, type AppOptions, startApp } from './startApp';

type StackName = keyof typeof STACK_ROUTES;
type Name = string | RegExp;

type ScreenVisit = AppOptions & {
  /** Runs before anything is rendered: `(app) => app.add('hearth-classic')`. */
  arrange?: (app: App) => unknown;
  /** Only needed if several stacks contain the screen. By default, the first one opens. */
  stack?: StackName;
};

const stackOf = (name: string) =>
  Object.entries<readonly string[]>(STACK_ROUTES).find(([, screens]) => screens.includes(name))?.[0];

/** The root route that contains a screen, and the parameters that open the screen. */
function wayTo(name: string, params: object | undefined, stack = stackOf(name)): [string, object | undefined] {
  if (stack) return wayTo(stack, { screen: name, params, pop: true });
  const isTab = name in EAppTabsRoutes;
  return isTab ? ['APP_TABS', { screen: name, params }] : [name, params];
}

/** Finds a control by its label, text, placeholder or test id. The last match is on the screen in front. */
function findControl(name: Name) {
  return eventually(() => {
    const control =
      screen.queryAllByLabelText(name).at(-1) ??
      screen.queryAllByText(name).at(-1) ??
      screen.queryAllByPlaceholderText(name).at(-1) ??
      screen.queryAllByTestId(name).at(-1);
    if (!control) throw new Error(`The screen has no control named ${name}`);
    return control;
  });
}

/** `open`, `press('Add to Bag')`, `fill` and `goBack` wait until the app's requests have ended. */
export async function renderForCustomer(started: App) {
  const app = await showApp(started);
  await app.started();
  const user = userEvent.setup();

  return {
    ...app,
    /** To press an element without waiting for responses, call `user.press` instead of `press`. */
    user,

    /** `inStack` is only needed if several stacks contain the screen. */
    async open<Next extends RouteName>(name: Next, params: RouteParams[Next], inStack?: StackName) {
      const [root, rootParams] = wayTo(name, params, inStack);
      const payload = { name: root, params: rootParams, pop: true };
      await act(async () => app.navigationRef.current?.dispatch({ type: 'NAVIGATE', payload }));
      await app.idle();
    },

    async press(control: Name) {
      await user.press(await findControl(control));
      await app.idle();
    },

    /** Also moves the focus away. */
    async fill(field: Name, text: string) {
      await user.paste(await findControl(field), text);
      await app.idle();
    },

    async goBack() {
      await act(async () => app.navigationRef.current?.goBack());
      await app.idle();
    },
  };
}

/** Starts the app with a new sandbox, and waits until the page's requests have ended. */
export async function openScreen<Route extends RouteName>(
  name: Route,
  params: RouteParams[Route] | ((app: App) => RouteParams[Route]),
  { arrange, stack, ...visit }: ScreenVisit = {},
) {
  const started = await startApp(visit);
  await arrange?.(started);
  await started.settled();
  const app = await renderForCustomer(started);
  await app.open(name, typeof params === 'function' ? params(started) : params, stack);
  return app;
}
