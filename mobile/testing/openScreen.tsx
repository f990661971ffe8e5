import { act, screen, userEvent } from '@testing-library/react-native';
import type { RouteName, RouteParams } from '../src/config/navigation/routeParams';
import { EAppTabsRoutes } from '../src/config/navigation/routes';
import { STACK_ROUTES } from '../src/config/navigation/stackRoutes';
import { eventually, showApp } from './showApp';
import { type App, type AppOptions, startApp } from './startApp';

type StackName = keyof typeof STACK_ROUTES;
type Name = string | RegExp;

type ScreenVisit = AppOptions & {
  /** Arranges the app's state before anything is rendered: `(app) => app.add('hearth-classic')`. */
  arrange?: (app: App) => unknown;
  /** For a screen that several stacks hold. By default it opens in the first. */
  stack?: StackName;
};

const stackOf = (name: string) =>
  Object.entries<readonly string[]>(STACK_ROUTES).find(([, screens]) => screens.includes(name))?.[0];

/** The root route and its parameters that lead to a screen, however deep it lies. */
function wayTo(name: string, params: object | undefined, stack = stackOf(name)): [string, object | undefined] {
  if (stack) return wayTo(stack, { screen: name, params, pop: true });
  const isTab = name in EAppTabsRoutes;
  return isTab ? ['APP_TABS', { screen: name, params }] : [name, params];
}

/** The control that a customer would call so: by its label, else its text, else its test id. The frontmost counts. */
function findControl(name: Name) {
  return eventually(() => {
    const control =
      screen.queryAllByLabelText(name).at(-1) ??
      screen.queryAllByText(name).at(-1) ??
      screen.queryAllByPlaceholderText(name).at(-1) ??
      screen.queryAllByTestId(name).at(-1);
    if (!control) throw new Error(`Nothing on the screen is called ${name}`);
    return control;
  });
}

/** Draws a started app, and gives the customer's hands: `await press('Add to Bag')`. */
export async function handOver(started: App) {
  const app = await showApp(started);
  await app.started();
  const user = userEvent.setup();

  return {
    ...app,
    /** For what must not wait for the answers, such as a press while the sandbox holds one: `user.press(element)`. */
    user,

    /** Opens a further route. */
    async open<Next extends RouteName>(name: Next, params: RouteParams[Next], inStack?: StackName) {
      const [root, rootParams] = wayTo(name, params, inStack);
      const payload = { name: root, params: rootParams, pop: true };
      await act(async () => app.navigationRef.current?.dispatch({ type: 'NAVIGATE', payload }));
      await app.idle();
    },

    /** Presses a control, and waits for the calls that follow. */
    async press(control: Name) {
      await user.press(await findControl(control));
      await app.idle();
    },

    /** Replaces the text of a field and leaves it. */
    async fill(field: Name, text: string) {
      await user.paste(await findControl(field), text);
      await app.idle();
    },

    /** As the phone's back button does. */
    async goBack() {
      await act(async () => app.navigationRef.current?.goBack());
      await app.idle();
    },
  };
}

/** Opens a route in the real app, against a fresh sandbox, and ends when its calls are answered. */
export async function openScreen<Route extends RouteName>(
  name: Route,
  params: RouteParams[Route] | ((app: App) => RouteParams[Route]),
  { arrange, stack, ...visit }: ScreenVisit = {},
) {
  const started = await startApp(visit);
  await arrange?.(started);
  await started.settled();
  const app = await handOver(started);
  await app.open(name, typeof params === 'function' ? params(started) : params, stack);
  return app;
}
