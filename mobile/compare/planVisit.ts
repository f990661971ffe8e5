import type { MenuProduct } from '@corvane/core';
import { act } from '@testing-library/react-native';
import type { Random } from '../../testing/random';
import type { Brand } from '../../testing/setBuild';
import { applyPromoCode, confirmAddress } from '../testing/checkout';
import { runStatusTimers } from './appTimers';
import {
  addGiftCard,
  choosePayment,
  goToCheckout,
  payByNewCard,
  payWithoutResponse,
  placeAndCheckOrder,
  writeNote,
} from './customer';
import { type CustomerApp, isCurrentScreen } from './customerApp';
import { addFavoriteToBag, addFromMenu, chooseTime, editLine, reorder } from './menuSteps';
import { nameOf, type PlannedDish, planDish } from './planDish';
import { planEvent } from './planEvent';
import { chooseIfShown, pressIfShown, pressNth } from './press';
import { type Step, stateChange } from './step';
import { SANDBOX_BRAND_IDS } from './wishes';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** A customer of the sandbox with past orders, saved cards and favorites. */
export const ALEX_EMAIL = 'alex@example.com';
/** The last restaurant of each brand has a menu of its own. */
export const RESTAURANTS = {
  Mervos: ['1001', '1002', '1003', '1046'],
  ZAQ: ['2001', '2002', '2003', '2046'],
  Nobix: ['3001', '3002', '3003', '3046'],
};

/** When visits begin. Some times are just before the menu or the prices change, such as the end of breakfast. */
const TIMES = [
  '09:30',
  '10:07',
  '10:16',
  '10:57',
  '12:00',
  '13:36',
  '13:55',
  '14:30',
  '15:52',
  '16:45',
  '18:50',
  '21:10',
];
const CODES = ['SAVE10', 'FIVEOFF', 'TREAT', 'FREETREAT', 'NOFEES', 'SORRY', 'MEMBERS', 'EVENING', 'ONTHEHOUSE'];

export const planStart = (random: Random) => ({
  time: process.env.COMPARE_TIME || random.oneOf(TIMES),
  signedIn: random.happens(0.7),
});

const LATER_TIMES = ['14:15', '15:00', '17:30', '19:15', '22:00'];

const WAYS_TO_GET_IT = /^(drive-thru|in store|carry-out|patio|leave at door|hand it to me)\b/i;

/** Replaces the bag's offer, if there is one. */
function redeem({ dispatch, read, select, slices, ...app }: CustomerApp, offerId: string) {
  const [applied] = read(select.bag.appliedDiscounts);
  if (applied) dispatch(slices.bag.actions.removeOfferFromBagAction(applied.id));
  app.redeem(offerId);
}

/** The plan doesn't depend on the app, so that two versions of the app can be compared. */
export function planVisit(
  sandbox: Sandbox,
  brand: Brand,
  { time, signedIn }: ReturnType<typeof planStart>,
  random: Random,
) {
  const backEndBrand = SANDBOX_BRAND_IDS[brand];
  const [storeId = ''] = RESTAURANTS[brand];
  const menu = sandbox.catalog.menuOf(backEndBrand, storeId);
  const { products } = menu;
  const hasHours = (id: string) =>
    !!products[id]?.validityIntervals?.length ||
    menu.categories.some(
      ({ categoryId, validityIntervals }) =>
        validityIntervals?.length && products[id]?.categoryIds?.includes(categoryId),
    );
  const idsWithHours = Object.keys(products).filter(hasHours);
  const lacksChoice = (id = ''): boolean =>
    !!products[id]?.childProducts?.some(({ defaultProductId }) => lacksChoice(defaultProductId)) ||
    !!products[id]?.modifiers?.some(
      ({ minQuantity, modifierItems = [] }) => minQuantity && !modifierItems.some((item) => item.defaultQuantity),
    );
  /** Dishes with serving hours or a required choice often reveal bugs, so customers order them more often. */
  const errorProneIds = Object.keys(products).filter((id) => hasHours(id) || lacksChoice(id));
  const offers = sandbox.offers
    .heldBy(sandbox.accounts.named(backEndBrand, ALEX_EMAIL))
    .filter(({ isRedeemableOnline }) => isRedeemableOnline);

  /** Up to two random sizes. The customer selects one after the other, to test changing the size. */
  function pickSizes({ id, relatedProducts = [] }: MenuProduct): string[] {
    if (relatedProducts.length === 0) return [];
    const names = [id, ...relatedProducts].flatMap((size) => menu.sizeGroups[products[size]?.size ?? '']?.name ?? []);
    return Array.from({ length: random.oneOf([0, 1, 2]) }, () => random.oneOf(names));
  }

  function planAddition({ productId, quantity, modifierGroups, description }: PlannedDish): Step {
    const product = products[productId];
    const place = random.oneOf(['', '', 'menu', 'page']);
    const taste = random.oneOf([0, 1, 2, 3, 4]);
    if (product && place) {
      const usesPage = place === 'page';
      const sizes = usesPage ? pickSizes(product) : [];
      const onPage = ['on its page', ...sizes].join(', then ');
      return {
        description: `Adds ${nameOf(product)} ${usesPage ? onPage : 'from the menu'}`,
        run: (app, log) => addFromMenu(app, log, product, { menu, usesPage, taste, sizes }),
      };
    }
    return stateChange(`Adds ${description}`, ({ add, sandbox }) =>
      add(productId, { quantity, ...(modifierGroups && { modifierGroups: sandbox.answers.idInApp(modifierGroups) }) }),
    );
  }

  function planDiscount(): { wanted: string[]; steps: Step[] } {
    const kind = random.oneOf(['none', 'offer', 'offer', 'code']);
    if (kind === 'code') {
      const code = random.oneOf(CODES);
      return { wanted: [], steps: [stateChange(`Types the promo code ${code}`, (app) => applyPromoCode(app, code))] };
    }
    if (kind === 'none' || !signedIn) return { wanted: [], steps: [] };
    const offer = random.oneOf(offers);
    const { eligibleIds = [], buyIds = [], getIds = [] } = offer.applicability ?? {};
    const ids = [eligibleIds, ...[...buyIds, ...getIds].map(({ menuIds = [] }) => menuIds)].flat();
    return {
      wanted: ids.map(({ menuId }) => menuId),
      steps: [stateChange(`Redeems "${offer.name}"`, (app) => redeem(app, offer.id))],
    };
  }

  // True with `npm run compare -- --disturbed`, which simulates each visit without and with interruptions.
  const comparesInterruptions = !!process.env.COMPARE_CUSTOMER;
  // With interruptions, plan no events, because the two visits could notice a new price at different times.
  const planEvents = (probability: number, dishes: PlannedDish[]): Step[] =>
    withProbability(comparesInterruptions ? 0 : probability, () => [planEvent(products, dishes, random)]);

  const withProbability = (probability: number, steps: () => Step[]): Step[] =>
    random.happens(probability) ? steps() : [];

  function planBag() {
    const discount = planDiscount();
    const usualWishes = discount.wanted.length > 0 || random.happens(0.5) ? discount.wanted : errorProneIds;
    const wanted = process.env.COMPARE_DISH ? [process.env.COMPARE_DISH] : usualWishes;
    const dishes = Array.from({ length: random.oneOf([1, 2, 3]) }, () => planDish(products, time, random, wanted));
    const number = random.oneOf([0, 1, 2, 3, 4, 5]);
    const earlierDish = random.oneOf<Step>([
      { description: `Adds favorite ${number + 1}`, run: (app) => addFavoriteToBag(app, number) },
      { description: `Orders past order ${number + 1} again`, run: (app) => reorder(app, number) },
    ]);
    const edit = {
      description: 'Edits a dish in the bag',
      run: (app: CustomerApp) => editLine(app, number, number + 1),
    };
    return {
      dishes,
      steps: [
        ...dishes.map(planAddition),
        ...withProbability(signedIn ? 0.25 : 0, () => [earlierDish]),
        ...discount.steps,
        ...withProbability(0.2, () => [edit]),
      ],
    };
  }

  /** The customer selects a later time in checkout, and then ASAP again. */
  function planLookAtTimes(): Step[] {
    const look = random.oneOf(['12:30 PM', '3:00 PM', '9:00 PM']);
    return [
      { description: `Looks at ${look} in checkout`, run: (app) => chooseTime(app, look) },
      {
        description: 'Wants it as soon as possible after all',
        async run(app) {
          const isAsapButtonCovered = isCurrentScreen(app, 'BAG_CHANGES');
          // Close the page that covers the "ASAP" button, because both visits must order ASAP.
          if (comparesInterruptions && isAsapButtonCovered) await pressIfShown(app, /^close$/i);
          await pressIfShown(app, /^asap\b/i);
        },
      },
    ];
  }

  function planOtherRestaurant(): Step[] {
    const other = random.oneOf(RESTAURANTS[brand].slice(1));
    return [stateChange(`Changes to restaurant ${other}`, (app) => app.pickRestaurant(other))];
  }

  function planLaterTime(): Step[] {
    const later = LATER_TIMES.filter((candidate) => candidate > time);
    if (later.length === 0) return [];
    const chosen = random.oneOf(later);
    const instant = new Date(`2026-06-10T${chosen}:00-05:00`).toISOString();
    return [
      stateChange(`Wants it at ${chosen}`, (app) => {
        app.wishedTime = instant;
        return app.dispatch(app.core.setFulfillmentTimeAction(instant));
      }),
    ];
  }

  function planCheckoutChoices(): Step[] {
    const number = random.oneOf([0, 1, 2]);
    return [
      ...withProbability(0.3, () => [
        { description: `Chooses way ${number + 1} to get it`, run: (app) => pressNth(app, WAYS_TO_GET_IT, number) },
      ]),
      ...withProbability(0.3, () => [{ description: 'Writes a note for the driver', run: writeNote }]),
      ...withProbability(0.3, () => [
        { description: 'Gives a tip, if asked', run: (app) => chooseIfShown(app, /^(20%|\$2)$/) },
      ]),
      // Only at ZAQ, a gift card can pay for a part of an order.
      ...withProbability(0.2, () =>
        brand === 'ZAQ' ? [{ description: 'Adds a gift card with $5', run: addGiftCard }] : [],
      ),
      ...withProbability(0.4, () => [
        { description: `Chooses way ${number + 1} to pay`, run: (app) => choosePayment(app, number) },
      ]),
    ];
  }

  function planOrder(): Step[] {
    const { dishes, steps } = planBag();
    const isForLater = random.happens(0.2);
    const hasDishWithHours = dishes.some(({ productId }) => idsWithHours.includes(productId));
    return [
      ...steps,
      ...withProbability(0.2, () => [
        stateChange('Wants it delivered to 77 W Madison', (app) => {
          app.isForDelivery = true;
          return confirmAddress(app);
        }),
      ]),
      ...(isForLater ? planLaterTime() : []),
      ...withProbability(0.15, planOtherRestaurant),
      ...planEvents(0.3, dishes),
      { description: 'Goes to checkout', run: goToCheckout },
      ...(isForLater ? [] : withProbability(hasDishWithHours ? 0.7 : 0.2, planLookAtTimes)),
      ...planCheckoutChoices(),
      ...planEvents(0.6, dishes),
      signedIn && random.happens(0.3)
        ? { description: 'Pays with a new card', run: payByNewCard }
        : { description: 'Pays with the phone’s wallet', run: placeAndCheckOrder },
    ];
  }

  const nextOrder = (): Step[] => [
    {
      description: 'Comes back for another order',
      async run(app) {
        await act(() => app.pickRestaurant());
        await app.open('BAG_SCREEN', undefined);
      },
    },
    ...planOrder(),
  ];

  const lostOrder = (): Step[] => [
    ...planBag().steps,
    { description: 'Goes to checkout', run: goToCheckout },
    ...planCheckoutChoices(),
    { description: 'Pays, and the answer gets lost', run: payWithoutResponse },
    { description: 'Returns to the bag', run: (app) => app.open('BAG_SCREEN', undefined) },
    ...planBag().steps,
    { description: 'Goes to checkout', run: goToCheckout },
    ...planCheckoutChoices(),
    stateChange('The lost order is found', runStatusTimers),
    { description: 'Pays with the phone’s wallet', run: placeAndCheckOrder },
  ];

  const isLost = random.happens(0.2) && !comparesInterruptions;
  return isLost ? lostOrder() : [...planOrder(), ...withProbability(0.4, nextOrder)];
}
