/*
 * Checks what becomes of an open product page, and of the order made from it, when the customer
 * switches to a restaurant that sells the dish differently. Each test opens a dish, presses some
 * controls, and moves between the first restaurant and the brand's one in `OTHER`. The tables hold
 * the dishes with the expected results. The page is compared by its visible texts, and the order
 * by a short description of its bag line, after its subtotal has been checked against the back
 * end's price.
 */
import type { BagLine, SelectedModifierGroup } from '@corvane/core';
import { act, screen, within } from '@testing-library/react-native';
import { priceBag } from '../../../testing/checkout';
import { textOf } from '../../../testing/openCheckout';
import { openScreen } from '../../../testing/openScreen';
import { fetchBagPrice } from '../../../testing/productPage';
import { eventually } from '../../../testing/showApp';

/** For each brand, a restaurant that sells some dishes differently. */
const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };
type Brand = keyof typeof OTHER;

/**
 * ZAQ's rows use this id as well, for the tiles that open from a bundle's page. `zaqTile` is for
 * the tiles of its single dishes.
 */
const tile = (name: string) => `${name}-modifierProductContainer`;
const zaqTile = (name: string) => `modifierProductContainer - ${name}`;
const nobixTile = (name: string) => `container - ${name}`;
/**
 * Wraps the presses in opening and saving the sheet. For example, `modified(tile('Bacon'))`
 * presses 'PDP Modify Button', 'Bacon-modifierProductContainer' and 'Save', in this order.
 */
const modified = (...presses: string[]) => ['PDP Modify Button', ...presses, 'Save'];

async function openDish(brand: Brand, id: string, presses: string[]) {
  const app = await openScreen('MENU', undefined, { brand, restaurant: true });
  // The id alone decides which page opens, so a combo's id in the tables has to contain "meal",
  // "bundle" or "combo".
  await app.open(/meal|bundle|combo/.test(id) ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', { id });
  for (const control of presses) await app.press(control);
  // A sheet closes by itself, a moment after the press.
  await eventually(() => expect(app.currentRoute()?.name).toMatch(/_DETAILS$/));
  // Without `storeId`, goes back to the first restaurant. It waits until the app is idle, because
  // texts read earlier could still belong to the previous restaurant.
  const move = async (storeId?: string) => {
    await act(() => app.pickRestaurant(storeId));
    await app.idle();
  };
  return { app, move };
}

/** The texts of the page, without those of the tab bar and of anything above the page. */
function textsOnPage() {
  const texts = screen.getAllByText(/./).map(textOf);
  // The tab bar's texts come after those of the page, so the last 'Home' marks the page's end. An
  // earlier 'Home' on the page itself wouldn't cut it short.
  return texts.slice(0, texts.lastIndexOf('Home'));
}

/**
 * Returns an empty list if the page has no size picker. The pattern leaves out a text that is just
 * "Size", in upper or lower case, because that is not a size to choose.
 */
function sizesOnPage() {
  const sizes = screen.queryByTestId('productSizeContainer');
  return sizes
    ? within(sizes)
        .getAllByText(/^(?!size$)/i)
        .map(textOf)
    : [];
}

/**
 * The quantity is used as an index for the prefix: 0 gives "-pickles", 1 gives "pickles" and 2
 * gives "2 pickles". Quantities above 2 have no prefix in this list. An id such as "no-onions" is
 * a product of its own with quantity 1, whereas "-add-bacon" is the product "add-bacon" with
 * quantity 0.
 */
const namesIn = (groups: SelectedModifierGroup[] = []) =>
  groups
    .flatMap(({ modifiers = [] }) => modifiers)
    .map(({ productId, quantity }) => `${['-', '', '2 '][quantity]}${productId.replace('with-', '')}`);

/** Describes the modifiers of a dish, or the items of a combo with their removed ingredients and their dips. */
const contentsOf = ({ childItems = [], modifierGroups }: Partial<BagLine> = {}) =>
  childItems.length === 0
    ? namesIn(modifierGroups).join(', ')
    : childItems
        .map((item) =>
          [item.productId, ...namesIn(item.modifierGroups).filter((name) => /^-|^no-|-cup$/.test(name))].join(' '),
        )
        .join(', ');

/** Checks the dish's price against the back end's. Nobix's combos have a page for each of the `picks`. */
async function order(app: Awaited<ReturnType<typeof openScreen>>, picks: string[] = []) {
  // For the picks 'Onion Hoops' and 'Sweet Tea', this makes four rounds: the dish's own page, one
  // page for each pick, and a last page. The first and last rounds only press the button. Without
  // picks, there is a single round.
  for (const pick of picks.length > 0 ? ['', ...picks, ''] : ['']) {
    if (pick) await app.press(nobixTile(pick));
    await app.press(/PDP .+ - \$/);
  }
  // Both sides are compared as text with two decimals. If the back end returns no price, the
  // expected value is `undefined`, so a subtotal fails the check.
  expect(app.read(app.select.bag.subtotals())).toBe((await fetchBagPrice(app))?.toFixed(2));
  return contentsOf(app.read(app.select.bag.items)[0]);
}

// biome-ignore format: one dish a row
const WITHOUT: { brand: Brand; id: string; off: string[]; more: string[]; sent: string }[] = [
  { brand: 'Mervos', id: 'porch-pulled-pork', off: modified(tile('Pickles')), more: modified(tile('Bacon')), sent: '-pickles' },
  { brand: 'ZAQ', id: 'fast-break-chicken', off: [zaqTile('Pickles')], more: [zaqTile('Bacon')], sent: '-pickles' },
  { brand: 'Nobix', id: 'bacon-roadster', off: [nobixTile('Onions')], more: [nobixTile('Chili')], sent: 'no-onions' },
];

// Goes through the change twice: first on the product page, before the dish is in the bag, and
// then on the bag line that the first round has added.
test.each(WITHOUT)(
  '$brand: $id keeps $sent in the order, even if it is edited at a restaurant without this ingredient',
  async (dish) => {
    const { brand, id, off, more, sent } = dish;
    const { app, move } = await openDish(brand, id, off);
    async function changeElsewhere() {
      await move(OTHER[brand]);
      // In the first round the bag is still empty, so the presses go to the page that is already
      // open. In the second, the line has to be opened for editing first.
      if (app.read(app.select.bag.items).length > 0) await app.open('PRODUCT_SINGLE_MODIFY', { id, lineItemId: 101 });
      for (const control of more) await app.press(control);
      await eventually(() => expect(app.currentRoute()?.name).toMatch(/_DETAILS$|_SINGLE_MODIFY$/));
    }
    // Reads the modifiers from the back end's answer instead of the app's state, so the ingredient
    // must have survived the request too. The result is a list, so `toContain` needs the whole
    // name: "pickles" doesn't pass for "-pickles".
    const priced = async () => namesIn((await act(() => priceBag(app))).data?.items[0]?.modifierGroups);

    await changeElsewhere();
    // Here the customer moves back before adding the dish, so the line is made at the first
    // restaurant from a selection that was changed at the other one.
    await move();
    await app.press(/PDP .+ - \$/);
    expect(await priced()).toContain(sent);

    await changeElsewhere();
    // This time the line is saved while the other restaurant is still picked, and the move back
    // comes afterwards.
    await app.press(/^update bag$/i);
    await move();
    expect(await priced()).toContain(sent);
  },
);

type MissingDish = {
  brand: Brand;
  id: string;
  name: string;
  /**
   * The sizes that the page offers at the other restaurant, in the order shown. The test orders
   * the last one. With an empty list, the page has to suggest another location.
   */
  sizes: string[];
  presses?: string[];
  picks?: string[];
  /**
   * The expected contents of the order at the other restaurant. Leave it out if the dish can't be
   * ordered there, and the test stops before ordering.
   */
  there?: string;
};

// biome-ignore format: one dish a row
const MISSING: MissingDish[] = [
  { brand: 'Mervos', id: 'pitmaster-brisket-meal-medium', name: 'Pitmaster Brisket Meal', sizes: [] },
  { brand: 'ZAQ', id: 'slam-dunk-bundle', name: 'Slam Dunk Bundle', sizes: [] },
  { brand: 'Nobix', id: 'chili-hot-rod-combo-medium', name: 'Chili Hot Rod Combo', sizes: [] },
  { brand: 'Mervos', id: 'corkscrew-fries-large', name: 'Corkscrew Fries', sizes: ['Small', 'Medium'], presses: modified(tile('Garlic Mayo')), there: 'garlic-mayo' },
  { brand: 'ZAQ', id: 'sideline-fries-large', name: 'Sideline Fries', sizes: ['Small', 'Regular'], there: '' },
  { brand: 'Nobix', id: 'potato-pops-large', name: 'Potato Pops', sizes: ['Small', 'Medium'], presses: [nobixTile('Ketchup')], there: 'no-ketchup' },
  { brand: 'Mervos', id: 'carvers-baguette-meal-large', name: 'Carver’s Baguette Meal', sizes: ['Small', 'Medium'], presses: ['Sandwich - modifyButton', tile('Swiss'), 'Save'], there: 'carvers-baguette -swiss, corkscrew-fries-medium, house-cola-medium' },
  { brand: 'ZAQ', id: 'halftime-bundle-large', name: 'Halftime Bundle', sizes: ['Regular'], presses: ['Sandwich - modifyButton', tile('Tomato'), 'buttonOK'], there: 'halftime-wrap -tomato, sideline-fries-regular, fountain-cola-regular' },
  { brand: 'Nobix', id: 'pit-crew-strips-combo-large', name: 'Pit Crew Strips Combo', sizes: ['Medium'], presses: [nobixTile('BBQ Cup')], picks: ['Onion Hoops', 'Sweet Tea'], there: 'pit-crew-strips bbq-cup, onion-hoops-medium, sweet-tea-medium' },
];

test.each(MISSING)(
  '$brand: at a restaurant without $id, the page keeps its name and offers the sizes $sizes',
  async (dish) => {
    const { brand, id, name, sizes, presses = [], picks, there } = dish;
    const { app, move } = await openDish(brand, id, presses);
    const before = textsOnPage();

    await move(OTHER[brand]);
    const headings = screen.getAllByTestId('productName').map(textOf);
    // Comparing both in one array also checks that there is exactly one heading.
    expect([headings, sizesOnPage()]).toEqual([[name], sizes]);
    expect(screen.queryByText(/^0 cal|discount/i)).toBeNull();
    // Compares two booleans, so the hint must be there when no size is left and must be absent
    // when there is one.
    expect(screen.queryByText(/^select a different location$/i) !== null).toBe(sizes.length === 0);
    await move();
    expect(textsOnPage()).toEqual(before);
    if (there === undefined) return;

    await move(OTHER[brand]);
    // For the large Carver’s Baguette Meal, this presses 'Medium'. The order must then hold medium
    // fries and a medium cola, and still "-swiss", so the removal has to outlast the change of
    // size.
    await app.press(sizes.at(-1) ?? '');
    expect(await order(app, picks)).toBe(there);
  },
);

// The reverse of the table above: the size is chosen at the other restaurant, and it is the first
// one that doesn't sell it.
test('ZAQ: a size that is only sold at the other restaurant keeps its name', async () => {
  const { app, move } = await openDish('ZAQ', 'sideline-fries-regular', []);
  await move(OTHER.ZAQ);
  await app.press('Small');
  await move();
  expect(textsOnPage()).toContain('Sideline Fries (Small)');
});

type OtherDish = {
  brand: Brand;
  id: string;
  /**
   * Only completes the test's title. The checks don't use it.
   */
  has: string;
  presses: string[];
  picks?: string[];
  /**
   * Lists the contents in the order of the bag line, so a combo that has its drink first there
   * names the drink before the side.
   */
  there: string;
  says?: string;
};

// biome-ignore format: one dish a row
const DIFFERING: OtherDish[] = [
  { brand: 'Mervos', id: 'hearth-classic', has: 'more in its recipe', presses: modified(tile('Pickles')), there: 'roast-beef, -pickles, sesame-bun, bacon', says: 'Remove Pickles' },
  { brand: 'Mervos', id: 'porch-pulled-pork', has: 'less in its recipe', presses: modified(tile('Slaw')), there: 'pulled-pork, -slaw, brioche' },
  { brand: 'Mervos', id: 'sunday-chicken', has: 'no bacon', presses: modified(tile('Bacon'), tile('Tomato')), there: 'crispy-chicken, lettuce, -tomato, brioche', says: 'Remove Tomato Bacon Unavailable' },
  { brand: 'Mervos', id: 'cheddar-hearth', has: 'one bacon at most', presses: modified(tile('Bacon'), 'Increase amount of Bacon'), there: 'roast-beef, cheddar, red-onion, brioche, bacon' },
  { brand: 'Mervos', id: 'hearth-classic-meal-medium', has: 'another usual drink', presses: [], there: 'hearth-classic, corkscrew-fries-medium, peach-iced-tea-medium' },
  { brand: 'Mervos', id: 'cheddar-hearth-meal-medium', has: 'fewer sides', presses: ['replace - Side', tile('Onion Hoops'), 'buttonOK'], there: 'cheddar-hearth, corkscrew-fries-medium, house-cola-medium', says: 'Onion Hoops Unavailable' },
  { brand: 'Mervos', id: 'turkey-trail-club-meal-medium', has: 'its drink first', presses: ['replace - Side', tile('Onion Hoops'), 'buttonOK'], there: 'turkey-trail-club, house-cola-medium, onion-hoops-medium' },
  { brand: 'Mervos', id: 'hot-honey-chicken-meal-medium', has: 'a dessert', presses: ['replace - Drink', tile('Zero Cola'), 'buttonOK'], there: 'hot-honey-chicken, corkscrew-fries-medium, apple-hand-pie, zero-cola-medium' },
  { brand: 'ZAQ', id: 'rookie-burger', has: 'more in its recipe', presses: [zaqTile('Pickles')], there: 'double-beef, cheddar, -pickles, potato-bun, bacon', says: 'Remove Pickles' },
  { brand: 'ZAQ', id: 'fast-break-chicken', has: 'less in its recipe', presses: [zaqTile('Slaw')], there: 'fried-chicken, -slaw, potato-bun' },
  { brand: 'ZAQ', id: 'halftime-wrap', has: 'no bacon', presses: [zaqTile('Bacon')], there: 'fried-chicken, cheddar, lettuce, tomato, flour-tortilla', says: 'Bacon Unavailable' },
  { brand: 'ZAQ', id: 'outfield-burger', has: 'one bacon at most', presses: [zaqTile('Bacon'), 'plus-Bacon'], there: 'double-beef, mushrooms, cheddar, grilled-onions, potato-bun, bacon' },
  { brand: 'ZAQ', id: 'kickoff-bundle', has: 'another usual drink', presses: [], there: 'rookie-burger, sideline-fries-small, iced-tea-regular' },
  { brand: 'ZAQ', id: 'title-game-bundle', has: 'fewer sides', presses: ['replaceButton - Side', tile('Onion Hoops')], there: 'title-game-burger, sideline-fries-small, fountain-cola-regular', says: 'Onion Hoops Unavailable' },
  { brand: 'ZAQ', id: 'hat-trick-bundle', has: 'its drink first', presses: ['replaceButton - Side', tile('Onion Hoops')], there: 'hat-trick-tacos, fountain-cola-regular, onion-hoops-regular' },
  { brand: 'ZAQ', id: 'fast-break-bundle', has: 'a dessert', presses: ['replaceButton - Drink', tile('Zero Cola')], there: 'fast-break-chicken, sideline-fries-small, fudge-brownie, zero-cola-regular' },
  { brand: 'ZAQ', id: 'fast-break-bundle', has: 'less in its recipe', presses: ['Sandwich - modifyButton', tile('Slaw'), 'buttonOK'], there: 'fast-break-chicken -slaw, sideline-fries-small, fudge-brownie, fountain-cola-regular' },
  { brand: 'Nobix', id: 'cruiser-burger', has: 'more in its recipe', presses: [nobixTile('Pickles')], there: 'beef-patty, toasted-bun, no-pickles' },
  { brand: 'Nobix', id: 'cruiser-burger', has: 'bacon in its recipe', presses: [nobixTile('Bacon')], there: 'beef-patty, toasted-bun' },
  { brand: 'Nobix', id: 'bacon-roadster', has: 'less in its recipe', presses: [nobixTile('Ketchup'), nobixTile('Onions')], there: 'double-beef, toasted-bun, no-ketchup, no-onions' },
  { brand: 'Nobix', id: 'crispy-coupe', has: 'no bacon', presses: [nobixTile('Bacon'), nobixTile('Mayo')], there: 'crispy-chicken, toasted-bun, no-mayo', says: 'Bacon: Unavailable' },
  { brand: 'Nobix', id: 'redline-burger', has: 'no extra bacon', presses: [nobixTile('Bacon'), 'Bacon, Regular', 'SelectIntensity EXTRA'], there: 'beef-patty, toasted-bun, -add-bacon', says: 'Extra Bacon: Unavailable' },
  { brand: 'Nobix', id: 'double-cruiser-combo-medium', has: 'fewer sides', presses: [nobixTile('Pickles')], picks: ['Shoestring Fries', 'Sweet Tea'], there: 'double-cruiser no-pickles, shoestring-fries-medium, sweet-tea-medium' },
  { brand: 'Nobix', id: 'cruiser-combo-medium', has: 'bacon in its recipe', presses: [nobixTile('Bacon'), 'Bacon, Regular', 'SelectIntensity EXTRA'], picks: ['Onion Hoops', 'Sweet Tea'], there: 'cruiser-burger -add-bacon, onion-hoops-medium, sweet-tea-medium', says: 'Extra Bacon: Unavailable' },
  { brand: 'Nobix', id: 'bacon-roadster-combo-medium', has: 'its drink first, and no onions', presses: [nobixTile('Bacon'), nobixTile('Onions')], picks: ['Sweet Tea', 'Onion Hoops'], there: 'bacon-roadster no-bacon no-onions, sweet-tea-medium, onion-hoops-medium' },
  { brand: 'Nobix', id: 'crispy-coupe-combo-medium', has: 'a dessert, and no bacon', presses: [nobixTile('Mayo'), nobixTile('Bacon')], picks: ['Onion Hoops', 'Soft-Serve Cone', 'Sweet Tea'], there: 'crispy-coupe no-mayo, onion-hoops-medium, soft-serve-cone, sweet-tea-medium', says: 'Bacon: Unavailable' },
];

test.each(DIFFERING)(
  '$brand: at the other restaurant, $id has $has, and back at the first one everything is as before',
  async (dish) => {
    const { brand, id, presses, picks, there, says = '' } = dish;
    const { app, move } = await openDish(brand, id, presses);
    const before = textsOnPage();

    await move(OTHER[brand]);
    // Joined with spaces, so that `says` can span neighbouring texts, as in "Remove Tomato Bacon
    // Unavailable".
    const texts = textsOnPage().join(' ');
    expect(texts).toContain(says);
    // Works in both directions: if `says` doesn't mention "unavailable", or the row has no `says`,
    // the word must not appear anywhere on the page.
    expect(/unavailable/i.test(texts)).toBe(/unavailable/i.test(says));
    await move();
    // The other restaurant's limits must not stick. In the row for 'cheddar-hearth', bacon is
    // pressed up to two, and the page has to show the same texts again although only one is
    // allowed there.
    expect(textsOnPage()).toEqual(before);

    // Orders in a second visit, because the comparison above has to happen before the order
    // changes the bag. For 'cheddar-hearth', the line then ends with "bacon", not "2 bacon".
    await move(OTHER[brand]);
    expect(await order(app, picks)).toBe(there);
  },
);
