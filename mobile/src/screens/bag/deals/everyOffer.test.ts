/*
 * Goes through the offers of each brand in one open bag and compares what the app does with a
 * table of expectations. For each offer the bag gets the dishes that begin the deal, the offer is
 * redeemed, and the alert and the page behind the question at checkout are noted. The remaining
 * dishes are then added and the price is read in checkout. The results have the same shape as the
 * table rows, so one comparison at the end covers a whole brand.
 */
import { isAutoDiscount, roundToCents } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { openBag } from '../../../../testing/openBag';
import { withModifier } from '../../../../testing/withModifier';

const NOTHING = 'No qualifying items have been added to the bag.';
const MORE = 'To redeem this offer, please add a qualifying item to your order.';
const TOO_FEW = 'Insufficient number of items added to bag.';
/**
 * The amount is what the bag lacks to reach the minimum: with a $9.99 dish and a minimum of $15,
 * it is 5.01.
 */
const dollars = (amount: string) => `Only $${amount} more needed to use this deal.`;

/**
 * One offer and what is expected of it. For "Two Minis for $3", the bag starts with `mini-chicken`
 * and says that there are too few items, the question at checkout leads to the picker, and adding
 * `mini-ham` completes the deal for $3. In `begun` and `rest`, dishes are separated by spaces, and
 * a `+` joins a dish to its modifier.
 */
type Row = [
  card: string,
  begun: string,
  /** What the bag says when it holds the dishes in `begun`. */
  says: string,
  /** The page that "Add more items" opens before checkout. Empty if there is no dish. */
  leadsTo: string,
  rest: string,
  /** With the offer, before tax and fees. `undefined` if the bag can't redeem the offer. */
  pays?: number,
];

/**
 * The table uses these short names for routes to keep a row on one line.
 */
const [PICKER, PRODUCT, MENU] = ['REDEEM_DEAL', 'SINGLE_PRODUCT_DETAILS', 'MENU'];

// biome-ignore format: one offer a row
const OFFERS: Record<'MERVOS' | 'ZAQ' | 'NOBIX', Row[]> = {
  MERVOS: [
    ['$3 Hearth Classic', '', NOTHING, '', 'hearth-classic', 3],
    ['$2 Off a Smoked Sandwich', '', NOTHING, '', 'pitmaster-brisket', 5.49],
    ['Half-Price Hand Pie', '', NOTHING, '', 'apple-hand-pie', 1.1],
    ['Free Fries with a Tall Order', 'tall-order', MORE, PICKER, 'corkscrew-fries-small', 8.49],
    ['$1 Off a Shake with Any Chicken', 'vanilla-bean-shake-small', MORE, PICKER, 'hot-honey-chicken', 8.28],
    ['Second Roast Half Price', 'cheddar-hearth', MORE, PICKER, 'cheddar-hearth', 8.69],
    ['20% Off Orders of $15 or More', 'whole-smokehouse', dollars('5.01'), MENU, 'whole-smokehouse', 15.98],
    ['$1 Cookie at Our First Restaurant', 'side-salad', NOTHING, PRODUCT, 'brown-butter-cookie', 3.99],
    ['Free Custard at the Counter', '', '', '', 'caramel-custard'],
    ['Two Minis for $3', 'mini-chicken', TOO_FEW, PICKER, 'mini-ham', 3],
    ['$2 Potatoes, Up to Three', '', NOTHING, '', 'loaded-potato loaded-potato loaded-potato', 6],
    ['A Cupcake on Us', '', NOTHING, '', 'cocoa-cupcake', 0],
    ['Buy a Meadow Wrap, Get One Free', 'meadow-wrap', MORE, PICKER, 'meadow-wrap', 5.99],
    ['Second Little Rooster Meal Free', 'little-rooster-meal', MORE, PICKER, 'little-rooster-meal', 4.87],
    ['Two Free Sweets with a Whole Smokehouse', 'whole-smokehouse berry-shortcake', MORE, PICKER, 'berry-shortcake', 9.99],
    ['Free Mac with Two Smoked Specials', 'harbor-press brisket-mac', MORE, PICKER, 'smoke-ring-wrap', 13.98],
    ['Free Salad with a Firecracker Roast, from $15', 'firecracker-roast side-salad', dollars('5.72'), MENU, 'firecracker-roast', 12.58],
    ['$2 Off a Little Carver Meal', '', NOTHING, '', 'little-carver-meal', 2.87],
    ['Free Pretzel Knots with Any Purchase', 'pretzel-knots', MORE, MENU, 'side-salad', 2.99],
    ['$1 Cold Brew When You Spend $10', 'cold-brew-small', dollars('10.00'), MENU, 'whole-smokehouse side-salad', 13.98],
    ['$1 Off a Root Beer', '', NOTHING, '', 'barrel-root-beer-small', 0.79],
    ['$1 Mini Roast', '', '', '', 'mini-roast'],
  ],
  ZAQ: [
    ['$8 Rookie Burger', 'fudge-brownie', '', PRODUCT, 'rookie-burger', 12.99],
    ['$3 Off Wings', 'fudge-brownie', '', PICKER, 'bone-in-wings-10+honey-ember-RG', 16.98],
    ['Half-Price Starter', 'fudge-brownie', '', PICKER, 'pretzel-bats', 9.24],
    ['Free Fries with a Title Game Burger', 'title-game-burger', '', PICKER, 'sideline-fries-regular', 13.49],
    ['$2 Off Dessert with a Wrap', 'fudge-brownie', '', PICKER, 'halftime-wrap', 13.48],
    ['Second Burger Half Price', 'red-card-burger', '', PICKER, 'red-card-burger', 18.74],
    ['$5 Off Orders of $30 or More', 'title-game-burger', '', MENU, 'title-game-burger title-game-burger', 35.47],
    ['$2 Corn at Our First Sports Bar', 'fudge-brownie', '', PICKER, 'charred-corn-regular', 6.99],
    ['Free Cinnamon Rings', '', '', '', 'cinnamon-rings'],
    ['Buy Pepper Bombs, Get More Free', 'pepper-bombs', '', PICKER, 'pepper-bombs', 7.99],
    ['$3 Off a Hat Trick Bundle', 'fudge-brownie', '', 'COMBO_PRODUCT_DETAILS', 'hat-trick-bundle', 18.46],
    ['$1 Hot Popcorn', '', '', '', 'hot-popcorn'],
  ],
  NOBIX: [
    ['$3 Cruiser Burger', '', NOTHING, '', 'cruiser-burger', 3],
    ['$1 Off a Hot Dog', '', NOTHING, '', 'chili-hot-rod', 2.99],
    ['Half-Price Sundaes, Up to Two', '', NOTHING, '', 'fudge-sundae', 1.6],
    ['Two Wraps for $5', 'glovebox-wrap', TOO_FEW, PICKER, 'spark-plug-wrap', 5],
    ['Free Potato Pops with a Bacon Roadster', 'bacon-roadster', MORE, PICKER, 'potato-pops-small', 7.29],
    ['$1 Off a Shake with a Crispy Coupe', 'vanilla-shake-small', MORE, PICKER, 'crispy-coupe', 7.48],
    ['Second Burger Half Price', 'redline-burger', MORE, PICKER, 'redline-burger', 8.99],
    ['15% Off Orders of $10 or More', 'cruiser-burger', dollars('4.71'), MENU, 'cruiser-burger', 8.99],
    ['$1 Pretzel at Our First Drive-In', '', NOTHING, '', 'soft-pretzel', 1],
    ['Buy a Banana Boat, Get One Free', 'banana-boat', MORE, PICKER, 'banana-boat', 4.49],
    ['Second Back Seat Dog Free', 'back-seat-dog', MORE, PICKER, 'back-seat-dog', 5.57],
    ['$2 Off a Crispy Coupe Combo', '', NOTHING, '', 'crispy-coupe-combo-medium', 6.87],
    ['$1 Off a Double Cruiser, Also in a Combo', '', NOTHING, '', 'double-cruiser', 5.79],
    ['$2 Off Pit Crew Strips', '', NOTHING, '', 'pit-crew-strips+with-ranch-cup', 2.99],
    ['Free Sundae with a Club and a Coffee', 'club-convertible', MORE, PICKER, 'iced-coffee-small strawberry-sundae', 8.78],
    ['Free Popcorn with Anything Else', 'movie-popcorn', MORE, MENU, 'soft-pretzel', 2.49],
    ['Free Chicken Pebbles When You Spend $10', 'chicken-pebbles-small', dollars('10.00'), MENU, 'cruiser-burger cruiser-burger', 10.58],
    ['Half-Price Banana Shake After 7 PM', 'banana-shake-small', 'This offer can be used from 7:00 PM.', '', '', 1.65],
    ['$1 Cone', '', '', '', 'soft-serve-cone'],
  ],
};

// Gives the name for opening the app and the key for the table and the sandbox. One test walks
// through all offers of a brand, hence the timeout of five minutes at the end.
test.each([
  ['Mervos', 'MERVOS'],
  ['ZAQ', 'ZAQ'],
  ['Nobix', 'NOBIX'],
] as const)(
  '%s: each offer says what it wants, and does what it says',
  async (brand, brandId) => {
    const bag = await openBag({ brand, signedIn: true });
    // Read before `startWith` replaces what the customer holds, so this is the full list.
    // Automatic discounts are left out, because the customer doesn't redeem them.
    const offers = bag.read(bag.select.user.yourRewardsOffers).filter((offer) => !isAutoDiscount(offer));

    // Resets the bag between offers, since they share one app. The applied offer and the items
    // both have to go, or they would affect the next row.
    async function startWith(offerId: string) {
      bag.sandbox.offers.set(brandId, 'alex@example.com', [offerId]);
      await act(async () => {
        const [applied] = bag.read(bag.select.bag.appliedDiscounts);
        if (applied) bag.dispatch(bag.slices.bag.actions.removeOfferFromBagAction(applied.id));
        bag.dispatch(bag.core.setBagItems([]));
        // `forceRefetch` is needed because the sandbox has changed behind the cache, which would
        // otherwise answer with the previous offer. `subscribe: false` leaves no subscription
        // behind after each round.
        await bag.dispatch(bag.endpoints.getUserRewards.initiate(undefined, { forceRefetch: true, subscribe: false }));
      });
      await bag.open('BAG_SCREEN', undefined);
    }

    async function add(dishes: string) {
      await act(async () => {
        // Splitting an empty string gives one empty entry, not none. The filter drops it, so a row
        // without dishes adds nothing.
        for (const dish of dishes.split(' ').filter(Boolean)) {
          // `bone-in-wings-10+honey-ember-RG` gives the dish `bone-in-wings-10` and the modifier
          // `honey-ember-RG`. Without a `+`, `modifier` is `undefined`.
          const [id = '', modifier] = dish.split('+');
          bag.add(id, modifier ? withModifier(bag, id, modifier) : {});
        }
      });
      await bag.idle();
    }

    async function redeem(card: string) {
      // A card without the button is an expected result, not an error. No offer gets applied then,
      // and the row ends without a price.
      if (screen.queryByTestId(`Redeem Button - ${card}`)) await bag.press(`Redeem Button - ${card}`);
    }

    // Tries to check out with an unfinished deal and answers the question that comes up. Returns
    // the page this leads to, or an empty string if the customer stays in the bag.
    async function followQuestion() {
      await bag.press('CheckoutButton');
      await bag.press(/^(Add more items|Go back)$/i);
      // Has to be read before the bag is opened again, because that changes the route.
      const route = bag.route() ?? '';
      await bag.open('BAG_SCREEN', undefined);
      return route === 'BAG_SCREEN' ? '' : route;
    }

    // Adds to what the bag already holds, so the price covers `begun` and `rest` together. Two
    // $9.99 dishes with 20% off give $19.98 − $4.00 = $15.98.
    async function payFor(dishes: string) {
      await add(dishes);
      await bag.press('CheckoutButton');
      expect(bag.route()).toBe('CHECKOUT');
      const { subTotal, offersDiscountsAmount } = bag.select.tally;
      return roundToCents((bag.read(subTotal) ?? 0) - bag.read(offersDiscountsAmount));
    }

    // Rows are collected and compared at the end, so a failure shows all offers that differ and
    // not just the first one.
    const found: Row[] = [];
    for (const { id, name: card = '' } of offers) {
      // An offer that the table lacks gets empty dishes instead of stopping the loop. It then
      // shows up as an extra row in the comparison.
      const [, begun = '', , , rest = ''] = OFFERS[brandId].find(([name]) => name === card) ?? [];
      await startWith(id);
      await add(begun);
      // Redeemed after the first dishes are in the bag, so that the alert describes a deal that
      // has been begun.
      await redeem(card);
      const says = screen.queryAllByTestId(/^alert - /).map(({ children }) => children[0]);
      // With an empty bag there is nothing to check out, so the question is skipped.
      const leadsTo = begun ? await followQuestion() : '';
      // The clock moves after the alert has been read, because the alert has to appear while it is
      // still too early. Only then can the price be checked with the offer in force. The clock
      // isn't turned back for offers that follow.
      if (card.endsWith('After 7 PM')) bag.setNow('2026-06-10T19:30:00-05:00');
      const row: Row = [card, begun, says.join(), leadsTo, rest];
      if (bag.appliedOffers().length > 0) row.push(await payFor(rest));
      found.push(row);
    }
    // The order counts as well: the rows of the table must stand in the order in which the app
    // lists the offers.
    expect(found).toEqual(OFFERS[brandId]);
  },
  300_000,
);
