import type { RouteName } from '../src/config/navigation/routeParams';
import { openScreen } from './openScreen';

/** A customer of the sandbox with past orders, saved cards and favorites. */
export const ALEX_EMAIL = 'alex@example.com';

/** Like `openScreen`, but by default, opens ZAQ's app, and signs in the sample customer Alex. */
export const openRewards = <Route extends RouteName>(
  name: Route,
  params: Parameters<typeof openScreen<Route>>[1],
  visit: Parameters<typeof openScreen>[2] = {},
) => openScreen(name, params, { brand: 'ZAQ', signedIn: true, ...visit });
