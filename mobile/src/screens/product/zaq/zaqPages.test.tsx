/*
 * Drives the product pages of one brand through a whole app, from the taps on a page to the lines
 * in the bag. The tests open a page, press what a customer would press, and then read the bag from
 * the store. Many of them also compare the price on the button with the price fetched for the bag,
 * so the page and the bag can't drift apart. Prices and availability are changed in `before`,
 * while `arrange` fills the bag, so each test states its own starting point.
 */
import { screen } from '@testing-library/react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';
import { fetchBagPrice, mainButton, modifiersOf, priceOnButton } from '../../../../testing/productPage';
import { eventually } from '../../../../testing/showApp';

/**
 * Fields of `visit` replace the defaults, so a test can name another restaurant. The result keeps
 * everything that `openScreen` returns and adds two helpers for modifiers.
 */
async function openPage(id: string, visit: Parameters<typeof openScreen>[2] = {}) {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true, ...visit });
  await app.open('SINGLE_PRODUCT_DETAILS', { id });

  return {
    ...app,
    tap: (name: string) => app.press(`modifierProductContainer - ${name}`),
    // An extra is chosen in a modal, so the choice has to be confirmed with OK before the page can
    // be used again.
    async addExtra(groupName: string, name: string) {
      await app.press(`Add ${groupName}`);
      await app.press(`${name}-modifierProductContainer`);
      await app.press('buttonOK');
    },
  };
}

const tile = (name: string) => screen.getByTestId(`modifierProductContainer - ${name}`);

test('wings need a sauce, cost what the page says, and show the same choices when they are edited', async () => {
  const app = await openPage('bone-in-wings-10');
  expect(mainButton()).toHaveTextContent('Choose Sauce');
  expect(screen.getByTestId('checkbox - extra sauce')).toBeDisabled();

  await app.tap('Honey Ember');
  // The price is read before the box is ticked. The difference to the later price must equal the
  // surcharge that is printed beside the box.
  const plainPrice = priceOnButton();
  await app.press('checkbox - extra sauce');
  expect(screen.getByText(`+ $${(priceOnButton() - plainPrice).toFixed(2)}`)).toBeOnTheScreen();
  expect(screen.getByTestId('checkbox - sauce on side')).toBeDisabled();
  await app.press('CUSTOMIZE YOUR WINGS');
  await app.press('All Drums');
  await app.addExtra('Sides', 'Fudge Brownie');
  // Presses the size that is already selected. This must not reset the page: the drums, the extra
  // sauce and the brownie are all expected in the bag below.
  await app.press('selected-10');
  await app.press('Increase quantity');
  const price = priceOnButton();
  await app.press('Add to Bag');

  // The brownie was chosen once but follows the quantity of the wings, so both lines have 2.
  expect(app.lines()).toEqual(['101: 2 bone-in-wings-10', '201: 2 fudge-brownie']);
  // A function, not a value, because the bag is read again after the edit.
  const wings = () => modifiersOf(app.read(app.select.bag.items)[0]);
  expect(wings()).toEqual(['honey-ember-EX', 'with-all-drums', 'with-extra-sauce', 'with-ranch']);
  expect(await fetchBagPrice(app)).toBe(price);

  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'bone-in-wings-10', lineItemId: 101 });
  expect(tile('Honey Ember')).toBeChecked();
  // The extra sauce has to go first, since "sauce on side" is disabled while it is ticked. The
  // sauce then changes from its `EX` variant to its `OS` variant, and `with-extra-sauce`
  // disappears.
  await app.press('checkboxSelected - extra sauce');
  await app.press('checkbox - sauce on side');
  await app.press('Update Bag');
  expect(wings()).toEqual(['honey-ember-OS', 'with-all-drums', 'with-ranch']);
  // The line keeps its id and quantity, so the edit replaced the line and didn't add a second one.
  expect(app.lines()[0]).toBe('101: 2 bone-in-wings-10');
});

const side = 'Sauce on the side';

// Each row lists the presses that follow a first tap on Honey Ember, so a later "Honey Ember"
// takes that sauce away again. In the first row the box is ticked, the sauce is removed, and
// Backyard BBQ still comes as `OS`. In the third row the box is unticked while no sauce is chosen,
// which gives `RG`.
test.each([
  ['on the side, as the last one was', [side, 'Honey Ember', 'Backyard BBQ'], 'backyard-bbq-OS'],
  ['on the side after "No Sauce", too', [side, 'No Sauce', 'Backyard BBQ'], 'backyard-bbq-OS'],
  ['on the wings once the box is unticked', [side, 'Honey Ember', side, 'Backyard BBQ'], 'backyard-bbq-RG'],
  ['on the wings if the last one was in the end', [side, side, 'Honey Ember', 'Backyard BBQ'], 'backyard-bbq-RG'],
  ['on the side if the last one was in the end', [side, side, side, 'Honey Ember', 'Backyard BBQ'], 'backyard-bbq-OS'],
  ['without the extra sauce of the last one', ['Extra Sauce', 'Honey Ember', 'Backyard BBQ'], 'backyard-bbq-RG'],
])('the next sauce is served %s', async (_, presses, ordered) => {
  const app = await openPage('bone-in-wings-10');
  // The checkboxes are found by their label. A name without such a label is taken as a tile.
  for (const name of ['Honey Ember', ...presses])
    await (screen.queryByLabelText(name) ? app.press(name) : app.tap(name));
  await app.press('Add to Bag');
  expect(modifiersOf(app.read(app.select.bag.items)[0])).toEqual([ordered, 'with-ranch']);
});

test('the page asks for every required choice of a dish, and these choices stay part of the dish', async () => {
  // The button names the next group that still lacks a choice, so the order of the presses below
  // follows the groups of the dish.
  const app = await openPage('draft-day-wings');
  await app.press('Choose Pick Your Wings');
  await app.press('All Flats-modifierProductContainer');
  await app.press('buttonOK');
  // These two groups are shown as tiles on the page itself, so they need no modal.
  for (const name of ['Smoke Rub', 'Cornbread']) await app.tap(name);
  await app.press('Choose A Side to Go With It');
  // The group contains two sizes of the corn, which share one card.
  expect(screen.getAllByTestId('Charred Corn-modifierProductContainer')).toHaveLength(1);
  await app.press('Charred Corn-modifierProductContainer');
  await app.press('buttonOK');
  const price = priceOnButton();
  await app.press('Add to Bag');

  // A single line proves that the cornbread and the corn are modifiers of the dish and not extras
  // with lines of their own.
  expect(app.lines()).toEqual(['101: 1 draft-day-wings']);
  expect(await fetchBagPrice(app)).toBe(price);
});

test('a group rejects more items than its maximum, and another size starts with its defaults', async () => {
  const app = await openPage('bone-in-wings-10');
  // The group takes two sauces, so the third tap is refused with a message and leaves the first
  // two as they are.
  for (const sauce of ['Honey Ember', 'Backyard BBQ', 'Garlic Butter Parm']) await app.tap(sauce);
  await eventually(() => screen.getByText('Max number for Sauce is 2.'));
  expect(tile('Garlic Butter Parm')).not.toBeChecked();

  // After the change of size the box is found under `checkbox`, not `checkboxSelected`, so the
  // tick is gone, and so is the chosen sauce.
  await app.press('checkbox - sauce on side');
  await app.press('15');
  expect(mainButton()).toHaveTextContent('Choose Sauce');
  expect(screen.getByTestId('checkbox - sauce on side')).toBeOnTheScreen();
});

test('only toppings that cost something show a price', async () => {
  await openPage('rookie-burger');
  expect(tile('Bacon')).toHaveTextContent(/\$/);
  expect(tile('Cheddar')).not.toHaveTextContent(/\$/);
});

test('two groups of sauces share one extra sauce, and removing an extra drink keeps the same drink in the dish', async () => {
  const app = await openPage('split-decision-platter');
  // One Ranch fills only half of the dips, so the button keeps asking until `plus-Ranch` adds the
  // second.
  for (const name of ['Honey Ember', 'Penalty Box', 'Ranch']) await app.tap(name);
  expect(mainButton()).toHaveTextContent('Choose Two Dips');
  await app.press('plus-Ranch');
  // A ticked box gets another test id, so the second press reaches the box of the other sauce
  // group. Both sauces become `EX`, yet `with-extra-sauce` appears only once in the bag.
  await app.press('checkbox - extra sauce');
  await app.press('checkbox - extra sauce');
  await app.tap('Pitcher of Cola');
  // The same drink is now chosen twice, once as a part of the dish and once as an extra. Removing
  // the extra must leave `with-pitcher-of-cola` in the dish and no separate line.
  await app.addExtra('Refills', 'Pitcher of Cola');
  await app.press('Remove Pitcher of Cola');
  const price = priceOnButton();
  await app.press('Add to Bag');

  const lines = app.read(app.select.bag.items);
  expect(lines.map(modifiersOf)).toEqual([
    ['honey-ember-EX', 'penalty-box-EX', 'with-extra-sauce', 'with-pitcher-of-cola', 'with-ranch'],
  ]);
  expect(await fetchBagPrice(app)).toBe(price);
});

test('extras are cut to the limit, and a product that isn’t added adds no extras either', async () => {
  const app = await openPage('bone-in-wings-10', {
    // The two sizes of wings count together: 18 and the 2 new ones make 20, which fills the limit.
    // Of the 2 brownies only one fits beside the 19 in the bag.
    arrange({ add }) {
      add('bone-in-wings-6', { quantity: 18 });
      add('fudge-brownie', { quantity: 19 });
    },
  });
  await app.tap('Honey Ember');
  await app.addExtra('Sides', 'Fudge Brownie');
  await app.press('Increase quantity');
  await app.press('Add to Bag');
  const full = ['101: 18 bone-in-wings-6', '201: 20 fudge-brownie', '301: 2 bone-in-wings-10'];
  expect(app.lines()).toEqual(full);
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');

  // The wings are now at their limit, so nothing of this order may reach the bag. The corn alone
  // would still have room, but it has to be left out together with its wings.
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'bone-in-wings-10' });
  await app.tap('Honey Ember');
  await app.addExtra('Sides', 'Charred Corn');
  await app.press('Add to Bag');
  expect(app.lines()).toEqual(full);
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
});

test('an extra has the current price of its own product, on the page and in the bag', async () => {
  const app = await openPage('bone-in-wings-10', {
    // The promotion belongs to the brownie as a product. The extra must follow it, so the button
    // shows 16.99, of which 2.00 is the brownie.
    before: ({ catalog }) => catalog.changeProduct('fudge-brownie', { promoPrice: 2 }),
  });
  await app.tap('Honey Ember');
  await app.addExtra('Sides', 'Fudge Brownie');
  expect(screen.getByTestId('Fudge Brownie-extrasCardProductPriceAndCalories')).toHaveTextContent(/\$2\.00/);
  expect(priceOnButton()).toBe(16.99);

  await app.press('Add to Bag');
  expect(app.read(app.select.bag.subtotals())).toBe('16.99');
  expect(await fetchBagPrice(app)).toBe(16.99);
});

test('a product that is not for sale or outside its hours can’t be added', async () => {
  const app = await openPage('bleacher-lager', {
    // Without its categories, the product's hours are only known from the route parameter `categoryValidity`.
    before: ({ catalog }) => catalog.changeProduct('rookie-burger', { categoryIds: [] }),
  });
  expect(mainButton()).toBeDisabled();

  // This window reaches the page only as a route parameter, because the burger's categories were
  // emptied above.
  const categoryValidity = [{ Time: [{ dayOfTheWeek: ['WEDNESDAY'], value: '05:00/10:00' }] }];
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'rookie-burger', categoryValidity });
  expect(screen.getByText('Only served at certain hours')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();
});

test('a combo warns of the sodium of its items, is added with a quantity of one, and keeps its quantity when it is edited', async () => {
  // The sodium is put on the burger, which is only an item of the combo. The value has a thousands
  // separator and a unit, so it has to be parsed before it can be compared.
  const salty = { nutritionData: { nutritionalFacts: [{ name: 'Sodium (mg)', value: '2,450 mg' }] } };
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: '2041',
    before: ({ catalog }) => catalog.changeProduct('rookie-burger', salty),
    // The bag starts with 3 bundles. The page adds one more to the same line, which gives 4 and
    // not 6.
    arrange: ({ add }) => add('kickoff-bundle', { quantity: 3 }),
  });
  const bundles = app.read(app.select.menu.categories).find(({ categoryName }) => categoryName === 'Bundles');
  // The category is passed along because the `add_to_cart` event is expected to name it.
  await app.open('COMBO_PRODUCT_DETAILS', { id: 'kickoff-bundle', category: bundles });
  expect(screen.getAllByText(/Sodium Warning/)[0]).toBeOnTheScreen();
  await app.press('Add to Bag');
  expect(app.lines()).toEqual(['101: 4 kickoff-bundle']);
  expect(eventsNamed('add_to_cart')).toMatchObject([{ item_id: 'kickoff-bundle', item_category: 'Bundles' }]);

  await app.open('PRODUCT_COMBO_MODIFY', { id: 'kickoff-bundle', lineItemId: 101 });
  await app.press('replaceButton - Drink');
  await app.press('Berry Lemonade-modifierProductContainer');
  await app.press('Update Bag');

  expect(app.lines()).toEqual(['101: 4 kickoff-bundle']);
  expect(app.read(app.select.bag.items)[0]?.childItems?.at(-1)?.productId).toBe('berry-lemonade-regular');
});

test('a burger in the bag can’t become a bundle if this exceeds the limit, and a message says why', async () => {
  const app = await openScreen('BAG_SCREEN', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    // With a limit of 5, turning 3 burgers into bundles would make 3 + 3 = 6 bundles. The bag must
    // then stay as it was.
    before: ({ catalog }) => catalog.changeStore('2001', { orderLimits: { maxAllowedPerProduct: 5 } }),
    arrange({ add }) {
      add('rookie-burger', { quantity: 3 });
      add('kickoff-bundle', { quantity: 3 });
    },
  });
  await app.press('Rookie Burger - modify');
  await app.press('Make it a Meal');
  await eventually(() => screen.getByText('Maximum quantity reached for this product'));
  await app.press('Update Bag');
  expect(app.lines()).toEqual(['101: 3 rookie-burger', '201: 3 kickoff-bundle']);

  // One bundle fewer leaves 2, and 2 + 3 = 5 just fits. The burgers then join the existing bundles
  // in a single line.
  await app.press(/^Kickoff Bundle - itemMinus/);
  await app.press('Rookie Burger - modify');
  await app.press('Make it a Meal');
  await app.press('Update Bag');
  // Only the quantity and the product are fixed here, so either line's id may survive the merge.
  expect(app.lines()).toEqual([expect.stringMatching(/: 5 kickoff-bundle$/)]);
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

test('the page of a sold-out burger only offers another restaurant', async () => {
  const app = await openPage('title-game-burger', { restaurant: '2004' });

  expect(screen.queryByText(/^(Make it a Meal|Delivery)$/i)).toBeNull();
  // The button has to lead out of the product page to the list of restaurants, which is a stack at
  // the root.
  await app.press('Select a different location');

  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
});

test('a bundle can be added from its tile, at the price on the tile', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true });
  await app.press('Category Bundles Container');
  expect(screen.queryByText('Temporarily Unavailable')).toBeNull();

  // The label contains the product's name, which tells this button apart from those of other
  // tiles.
  await app.press('Add to Bag, Kickoff Bundle');

  expect(await fetchBagPrice(app)).toBe(15.47);
});

test('wings can be extra crispy although the kitchen can’t sort them', async () => {
  const app = await openPage('bone-in-wings-10', {
    before({ catalog }) {
      // Both ways of sorting are sold out, but the third option in the same chooser must stay
      // usable.
      for (const id of ['with-all-drums', 'with-all-flats']) catalog.setUnavailable(id);
    },
  });
  await app.tap('Honey Ember');
  await app.press('CUSTOMIZE YOUR WINGS');
  await app.press('Extra Crispy');
  await app.press('Add to Bag');
  expect(modifiersOf(app.read(app.select.bag.items)[0])).toContain('with-extra-crispy');
});

test('a burger without its beef is unavailable', async () => {
  // Only a modifier is sold out, not the burger itself. Since the burger can't be made without it,
  // the whole product counts as unavailable.
  await openPage('rookie-burger', { before: ({ catalog }) => catalog.setUnavailable('with-double-beef') });
  expect(screen.getByText('Item is temporarily unavailable')).toBeOnTheScreen();
  expect(mainButton()).toHaveTextContent('Select a different location');
});
