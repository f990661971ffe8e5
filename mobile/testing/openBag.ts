import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import { eventsNamed } from './checkout';
import { openScreen } from './openScreen';
import type { App, AppOptions } from './startApp';

/** By default, selects a nearby restaurant. `arrange` runs before the bag opens, for example to add dishes. */
export async function openBag(visit: AppOptions, arrange?: (app: App) => unknown) {
  const app = await openScreen('BAG_SCREEN', undefined, { restaurant: true, ...visit, arrange });
  phone.toasts.length = 0;

  return {
    ...app,
    route: () => app.currentRoute()?.name,
    toasts: () => phone.toasts.map(({ text1 }) => text1),
    appliedOffers: () => app.read(app.select.bag.appliedDiscounts).map(({ id }) => id),
    pricings: () => app.sandbox.requests('POST /bag/tally').map(({ status }) => status),
    discountCalls: () => app.sandbox.requests().filter(({ route }) => route.endsWith('/discount')).length,

    events: eventsNamed,

    async enterCode(code: string) {
      await app.fill('Enter promo code', code);
      await app.press('Apply');
    },
  };
}

/** Only for elements that contain nothing but text. */
export const textOfTestId = (testID: string) => screen.getByTestId(testID).children.join('');
