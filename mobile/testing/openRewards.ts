import type { RouteName } from '../src/config/navigation/routeParams';
import { openScreen } from './openScreen';

/** The e-mail address of the sandbox's sample customer. */
export const ALEX_EMAIL = 'alex@example.com';

/**
 * Opens a screen that shows rewards, with the same parameters as `openScreen`. By default, the sample customer Alex is
 * signed in at ZAQ.
 */
export const openRewards = <Route extends RouteName>(
  name: Route,
  params: Parameters<typeof openScreen<Route>>[1],
  visit: Parameters<typeof openScreen>[2] = {},
) => openScreen(name, params, { brand: 'ZAQ', signedIn: true, ...visit });
