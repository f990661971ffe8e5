import { act } from '@testing-library/react-native';
import type { Chance } from '../../testing/chance';
import type { Brand } from '../../testing/setBuild';
import { applyPromoCode, confirmAddress } from '../testing/checkout';
import {
  endPatience,
  goToCheckout,
  moveClock,
  type Protocol,
  payByWallet,
  payWithoutAnswer,
  pressIfShown,
  type Visitor,
} from './customer';
import { nameOf, type PlannedDish, planDish } from './planDish';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

export type Step = { words: string; run: (app: Visitor, protocol: Protocol) => unknown };

const ALEX = 'alex@example.com';
const SANDBOX_BRANDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;
const FIRST_RESTAURANTS = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };

/** Some lie shortly before a happy hour or a daypart begins or ends. */
const TIMES = ['10:20', '10:52', '12:00', '13:36', '13:55', '14:30', '15:52', '16:45', '18:50', '21:10'];
const CODES = ['SAVE10', 'FIVEOFF', 'TREAT', 'FREETREAT', 'NOFEES', 'SORRY', 'MEMBERS', 'EVENING', 'ONTHEHOUSE'];

const MINUTE = 60_000;

/** Something that changes the app's state without a press. */
const step = (words: string, run: (app: Visitor) => unknown): Step => ({
  words,
  run: (app) => act(async () => void (await run(app))),
});

export const planStart = (chance: Chance) => ({
  time: chance.oneOf(TIMES),
  signedIn: chance.happens(0.7),
});

const LATER_TIMES = ['14:15', '15:00', '17:30', '19:15', '22:00'];

const CARD = '6006490000000005';

/** As the form for gift cards does. */
async function addGiftCard({ brand, dispatch, endpoints, read, sandbox, select }: Visitor) {
  if (brand === 'Nobix') {
    return dispatch(endpoints.postRetrieveGiftCardPrepaidBalance.initiate({ number: CARD, pin: '1234' })).unwrap();
  }
  const { sessionKey, paymentKeys, maskedCardNumber } = sandbox.gateway.enterCard(CARD);
  const body = { sessionKey, paymentKey: paymentKeys[0], fulfillmentType: read(select.user.orderOption) };
  const retrieveBalanceRequest = { locationId: read(select.user.storeId), body };
  const card = { retrieveBalanceRequest, sessionKey, paymentKeys, maskedCardNumber };
  return dispatch(endpoints.postRetrieveGiftCardBalance.initiate(card)).unwrap();
}

/** One visit of a customer, with one order or two. Nothing here depends on what the app does. */
export function planVisit(
  sandbox: Sandbox,
  brand: Brand,
  { time, signedIn }: ReturnType<typeof planStart>,
  chance: Chance,
) {
  const backEndBrand = SANDBOX_BRANDS[brand];
  const storeId = FIRST_RESTAURANTS[brand];
  const { products } = sandbox.catalog.menuOf(backEndBrand, storeId);
  const offers = sandbox.offers.heldBy(sandbox.accounts.named(backEndBrand, ALEX));

  const add = ({ productId, quantity, modifierGroups, words }: PlannedDish) =>
    step(`Adds ${words}`, (app) => app.add(productId, { quantity, ...(modifierGroups && { modifierGroups }) }));

  function planDiscount(): { wanted: string[]; steps: Step[] } {
    const kind = chance.oneOf(['none', 'offer', 'offer', 'code']);
    if (kind === 'code') {
      const code = chance.oneOf(CODES);
      return { wanted: [], steps: [step(`Types the promo code ${code}`, (app) => applyPromoCode(app, code))] };
    }
    if (kind === 'none' || !signedIn) return { wanted: [], steps: [] };
    const offer = chance.oneOf(offers);
    const { eligibleIds = [], buyIds = [], getIds = [] } = offer.applicability ?? {};
    const ids = [eligibleIds, ...[...buyIds, ...getIds].map(({ menuIds = [] }) => menuIds)].flat();
    return {
      wanted: ids.map(({ menuId }) => menuId),
      steps: [step(`Redeems "${offer.name}"`, (app) => app.redeem(offer.id))],
    };
  }

  /** What can happen at the restaurant while somebody orders these dishes. */
  function planEvent(dishes: PlannedDish[]): Step {
    const { productId, modifierGroups } = chance.oneOf(dishes);
    const product = products[productId];
    const toppings = product?.modifiers?.flatMap(({ modifierItems = [] }) => modifierItems) ?? [];
    const included = toppings.filter(({ defaultQuantity }) => defaultQuantity).map((item) => item.modifierProductId);
    const chosen =
      modifierGroups?.flatMap(({ modifiers = [] }) => modifiers.map((modifier) => modifier.productId)) ?? [];
    const soldOut = chance.oneOf([productId, ...included, ...included, ...chosen, ...chosen]);
    const isHeard = chance.happens(0.6);
    const minutes = chance.oneOf([5, 10, 25, 90]);
    const price = Number(((product?.defaultPrice || 4) + chance.oneOf([-1, 0.5, 2])).toFixed(2));

    const nameOfProduct = (id: string) => (products[id] ? nameOf(products[id]) : id);
    return chance.oneOf([
      step(
        `${nameOfProduct(soldOut)} sells out${isHeard ? ', and the app hears of it' : ''}`,
        async ({ sandbox, dispatch, endpoints }) => {
          sandbox.catalog.setUnavailable(soldOut);
          const poll = endpoints.getUnavailableMenuItems.initiate({ locationId: storeId }, { forceRefetch: true });
          if (isHeard) await dispatch(poll);
        },
      ),
      step(`${nameOfProduct(productId)} now costs ${price}`, ({ sandbox }) =>
        sandbox.catalog.setPrice(productId, price),
      ),
      // Git names a difference after the line above it that begins with a letter.
      { words: `Time passes: ${minutes} minutes`, run: (app) => moveClock(app, Date.now() + minutes * MINUTE) },
    ]);
  }

  const maybe = (probability: number, steps: () => Step[]): Step[] => (chance.happens(probability) ? steps() : []);

  function planBag() {
    const discount = planDiscount();
    const dishes = Array.from({ length: chance.oneOf([1, 2, 3]) }, () =>
      planDish(products, time, chance, discount.wanted),
    );
    return { dishes, steps: [...dishes.map(add), ...discount.steps] };
  }

  function planTime(): Step[] {
    const later = LATER_TIMES.filter((candidate) => candidate > time);
    if (later.length === 0) return [];
    const chosen = chance.oneOf(later);
    return [
      step(`Wants it at ${chosen}`, ({ core, dispatch }) =>
        dispatch(core.setFulfillmentTimeAction(new Date(`2026-06-10T${chosen}:00-05:00`).toISOString())),
      ),
    ];
  }

  const planExtras = (): Step[] => [
    ...maybe(0.3, () => [{ words: 'Gives a tip, if asked', run: (app) => pressIfShown(app, /^(20%|\$2)$/) }]),
    ...maybe(0.2, () => [step('Adds a gift card with $5', addGiftCard)]),
  ];

  function planOrder(): Step[] {
    const { dishes, steps } = planBag();
    return [
      ...steps,
      ...maybe(0.2, () => [step('Wants it delivered to 77 W Madison', (app) => confirmAddress(app))]),
      ...maybe(0.2, planTime),
      ...maybe(0.3, () => [planEvent(dishes)]),
      { words: 'Goes to checkout', run: goToCheckout },
      ...planExtras(),
      ...maybe(0.6, () => [planEvent(dishes)]),
      { words: 'Pays with the phone’s wallet', run: payByWallet },
    ];
  }

  const nextOrder = (): Step[] => [
    {
      words: 'Comes back for another order',
      async run(app) {
        await act(() => app.pickRestaurant());
        await app.open('BAG_SCREEN', undefined);
      },
    },
    ...planOrder(),
  ];

  const lostOrder = (): Step[] => [
    ...planBag().steps,
    { words: 'Goes to checkout', run: goToCheckout },
    ...planExtras(),
    { words: 'Pays, and the answer gets lost', run: payWithoutAnswer },
    { words: 'Returns to the bag', run: (app) => app.open('BAG_SCREEN', undefined) },
    ...planBag().steps,
    { words: 'Goes to checkout', run: goToCheckout },
    ...planExtras(),
    step('The lost order is found', endPatience),
    { words: 'Pays with the phone’s wallet', run: payByWallet },
  ];

  return chance.happens(0.2) ? lostOrder() : [...planOrder(), ...maybe(0.4, nextOrder)];
}
