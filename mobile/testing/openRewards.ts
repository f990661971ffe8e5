import type { RouteName } from '../src/config/navigation/routeParams';
import { openScreen } from './openScreen';

/** The e-mail address of the sandbox's sample customer. */
export const ALEX_EMAIL = 'alex@example.com';

/** Opens a page of ZAQ's points programme. Alex, the sandbox's sample customer, is signed in. */
export const openRewards = <Route extends RouteName>(
  name: Route,
  params: Parameters<typeof openScreen<Route>>[1],
  visit: Parameters<typeof openScreen>[2] = {},
) => openScreen(name, params, { brand: 'ZAQ', signedIn: true, ...visit });
