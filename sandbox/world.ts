/*
 * Creates the state behind one sandbox: a clock, accounts, a catalog and the stores of the
 * features that depend on them. Parts that others need are made first and passed in as arguments,
 * so dependents hold the same objects that routes and tests get. Each call builds a new set, which
 * `startSandbox` does once per server.
 */
import { createResponseFormatControls } from './answers/answers';
import { createCatalog } from './catalog/catalog';
import { createClock } from './clock';
import { createAppVersionControls } from './content/appVersion';
import { createContentControls } from './content/contentRoutes';
import { createOneTimeCodes } from './customers/oneTimeCodes';
import { createProfiles } from './customers/profiles';
import { createTeamSurvey } from './customers/surveyRoutes';
import { createFlags } from './flags/flags';
import { createFaults } from './http/faults';
import { createAccounts } from './identity/accounts';
import { createCertificates } from './loyalty/certificates';
import { createPoints } from './loyalty/points';
import { createOffers } from './offers/offers';
import { createPromoCodes } from './offers/promoCodes';
import { createOrders } from './orders/orders';
import { createTimeSlots } from './orders/timeSlots';
import { createHostedForms } from './payments/forms/hostedForms';
import { createGateway } from './payments/gateway';
import { createGiftCards } from './payments/giftCards';
import { createWallets } from './payments/wallets';
import { createQuotes } from './pricing/quotes';

/**
 * Derived from the returned object, so a part added there reaches the types of routes and tests
 * without a second declaration.
 */
export type World = ReturnType<typeof createWorld>;

/** `startSandbox` passes this state to the routes, and returns it to tests. */
export function createWorld(url: string, now?: string | number) {
  // Comes first because most parts take it. Sharing one clock means that a test that sets it moves
  // offers, time slots and orders together, and also the `date` header.
  const clock = createClock(now);
  const accounts = createAccounts();
  const catalog = createCatalog(url, clock);
  // Kept in a variable because the wallets and the returned world must hold the same gateway. The
  // same goes for `points` and the certificates.
  const gateway = createGateway();
  const points = createPoints(clock, accounts);
  return {
    url,
    clock,
    faults: createFaults(),
    answers: createResponseFormatControls(),
    flags: createFlags(catalog),
    accounts,
    appVersion: createAppVersionControls(),
    content: createContentControls(),
    catalog,
    profiles: createProfiles(clock, accounts),
    teams: createTeamSurvey(accounts),
    oneTimeCodes: createOneTimeCodes(clock),
    gateway,
    hostedForms: createHostedForms(),
    wallets: createWallets(clock, accounts, gateway),
    giftCards: createGiftCards(accounts),
    points,
    certificates: createCertificates(clock, catalog, points, accounts),
    offers: createOffers(clock, catalog, accounts),
    promoCodes: createPromoCodes(clock, catalog),
    timeSlots: createTimeSlots(clock),
    quotes: createQuotes(),
    orders: createOrders(clock, catalog, accounts),
  };
}
