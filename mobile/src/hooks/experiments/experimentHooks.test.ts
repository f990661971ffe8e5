/*
 * Runs the experiment hooks in a started app and checks the values that a screen would get from
 * them. `decide` stores the decisions before the hook first renders, then returns the live result
 * and `switchOff`, which turns experiments off while the hook stays mounted. Reading the result
 * before and after that call shows which hooks return to the defaults and which keep their last
 * decision. Lists are mostly made of a, b and c and joined into a string such as 'cab', so a
 * failed expectation shows the order directly.
 */
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { startApp } from '../../../testing/startApp';

type Hooks = ReturnType<typeof appHooks>;

/** The keys of `decisions` are the names of flags, without "_flag" at the end. */
async function decide<Result>(
  decisions: Record<string, unknown>,
  useHook: (hooks: Hooks) => Result,
  visit: Parameters<typeof startApp>[0] = {},
) {
  const app = await startApp(visit);
  for (const [name, value] of Object.entries(decisions)) {
    const flag = { enabled: true, variables: { [`${name}_variable`]: value } };
    // Stored with and without the suffix, so a test needn't know which of the two keys its flag
    // has.
    app.sandbox.flags.setExperiments({ [name]: flag, [`${name}_flag`]: flag });
  }
  const hooks = appHooks();
  const { result, perform } = await renderHookOnScreen(app, () => useHook(hooks));
  // Changes the remote configuration and not the decisions: `useGatedDecision` then returns
  // `undefined` although the decisions are still there.
  const switchOff = () =>
    perform(() =>
      app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ showOptimizelyEnabled: { _value: 'false' } })),
    );
  return { result, switchOff };
}

/**
 * Numbers start at 1: `inOrder('id', 'c', 'a')` gives c the sequenceID 1 and a the sequenceID 2.
 */
const inOrder = (key: string, ...ids: string[]) => ids.map((id, index) => ({ [key]: id, sequenceID: index + 1 }));
const PRODUCTS = ['a', 'b', 'c'].map((id) => ({ id, displayName: id }));
const CATEGORIES = ['a', 'b', 'c'].map((id) => ({ categoryId: id, categoryName: id }));
const idsOf = (products: { id?: string }[]) => products.map(({ id }) => id).join('');
const namesOf = (categories: { categoryName?: string }[]) =>
  categories.map(({ categoryName }) => categoryName).join('');

/**
 * Outside its hours c keeps place 3, which is also its place in the menu. Within them the elevated
 * 1 puts it before a, whereas a plain sequenceID of 1 only ties with a.
 */
const lunch = { categoryId: 'c', sequenceID: 3, elevatedSequenceID: 1 };

// In the first case c ties with a for place 1, and a stays ahead because it comes first in the
// menu. In the second, even the valid name 'C' is dropped with the faulty number. The last two
// cases can both pass only if the hook sees a time from 11:00 until just before 13:00.
test.each([
  ['a tie goes by the menu', [{ categoryId: 'c', sequenceID: 1, categoryName: 'C' }], 'aCb'],
  ['a number in quotes voids the decision', [{ categoryId: 'c', sequenceID: '1', categoryName: 'C' }], 'abc'],
  ['one rises in its hours', [{ ...lunch, startTime: '11:00', endTime: '14:00' }], 'cab'],
  ['but not outside them', [{ ...lunch, startTime: '13:00', endTime: '14:00' }], 'abc'],
])('the menu’s categories: %s', async (_, categories, names) => {
  const { result, switchOff } = await decide(
    { menu_categories: { categories } },
    (hooks) => hooks.useMenuCategories(CATEGORIES),
    { restaurant: true },
  );
  expect(namesOf(result.current)).toBe(names);
  await switchOff();
  // Both names and order return to the menu's own, unlike the product lists further down, which
  // keep their last decision.
  expect(result.current).toEqual(CATEGORIES);
});

test('top picks get the order and names of a decision only if it contains exactly these items', async () => {
  // Reversed, so the entries arrive as b, a, c. Only sorting by sequenceID can give c, a, b.
  const products = inOrder('id', 'c', 'a', 'b')
    .map((entry) => ({ ...entry, displayName: 'Hot' }))
    .reverse();
  // Three items, as many as in the decision, but d stands in for a. Comparing the lengths alone
  // would wrongly accept this list.
  const others = [...PRODUCTS.slice(1), { id: 'd' }];
  const { result } = await decide({ top_picks: { products } }, ({ useTopPicks }) =>
    [
      useTopPicks({ topPicksProducts: PRODUCTS }),
      useTopPicks({ topPicksProducts: PRODUCTS.slice(1) }),
      useTopPicks({ topPicksProducts: others }),
    ].map(({ topPicksProductsList }) => topPicksProductsList),
  );
  expect(result.current).toMatchObject([
    ['c', 'a', 'b'].map((id) => ({ id, displayName: 'Hot' })),
    PRODUCTS.slice(1),
    others,
  ]);
});

// The first two rows differ only in the subtitle, which `showProductPriceOnlyInPDP` leaves
// visible. The third choice affects only the button. At Mervos the strongest choice hides nothing,
// because the gate drops the decision for a brand outside the experiment.
test.each([
  ['ZAQ', 'showProductPriceOnlyInPDP', { subtitle: false, buttons: true, tiles: true }],
  ['ZAQ', 'hideProductPriceInPDP', { subtitle: true, buttons: true, tiles: true }],
  ['Nobix', 'hideProductPriceInAddToBagCTA', { subtitle: false, buttons: true, tiles: false }],
  ['Mervos', 'hideProductPriceInPDP', { subtitle: false, buttons: false, tiles: false }],
] as const)('the prices that %s hides for %s', async (brand, choice, hidden) => {
  const { result } = await decide(
    { pdp_price_display_enablement: { [choice]: true } },
    ({ useHideProductPrice, ComponentToHideProductPrice: place }) => ({
      subtitle: useHideProductPrice(place.Subtitle),
      buttons: useHideProductPrice(place.ButtonGroup),
      tiles: useHideProductPrice(),
    }),
    { brand },
  );
  expect(result.current).toEqual(hidden);
});

// Both runs get the same decision. For a guest it has no effect: the link stays in the top picks,
// without the highlight.
test.each([true, false])('the link to the full menu moves only for members (member: %s)', async (signedIn) => {
  const decision = { showViewMenuInWhatsNew: { showViewMenu: true }, highlightViewFullMenuInTopPicks: true };
  const { result } = await decide({ view_menu_cta_in_home: decision }, (hooks) => hooks.useShowViewMenuInHome(), {
    signedIn,
  });
  expect(result.current).toEqual({
    showViewMenuInWhatsNew: { showViewMenu: signedIn },
    highlightViewFullMenuInTopPicks: { showViewMenu: !signedIn, highlightViewFullMenu: signedIn },
  });
});

test('lists get their headers, and their order only from a valid decision; an open screen keeps both', async () => {
  const products = inOrder('id', 'b', 'c', 'a');
  // Spaces and capitals differ from the 'spicy' that is asked for below, and the lookup must still
  // find it.
  const subcategories = [{ defaultName: ' SPICY ', optimizelyName: 'Hot', products }];
  const { result, switchOff } = await decide(
    {
      plp_customization: {
        fits: { categoryHeaderName: ' ', products, subcategories },
        short: { categoryHeaderName: 'Best', products: products.slice(1) },
        unnumbered: { products: [...products.slice(1), { id: 'b' }] },
      },
      submenu_categories: { treats: { categoryHeaderName: 'Cool', categories: inOrder('categoryId', 'c', 'b', 'a') } },
    },
    (hooks) => ({ list: hooks.useProductListCustomization(), nested: hooks.useNestedMenuCategories() }),
  );
  // Everything below is read with experiments off, so a decided header or order that still appears
  // has outlasted the switch.
  await switchOff();
  const { list, nested } = result.current;
  const categories = ['fits', 'short', 'unnumbered', 'unnamed'];

  // Header and order are judged separately. 'short' lists two of the three products, so it loses
  // its order but keeps the title 'Best'. 'fits' has a blank title, so it keeps its order but
  // shows 'Own'. In 'unnumbered', one entry without a sequenceID is enough to void the order.
  expect(categories.map((id) => idsOf(list.getCategoryProduct(id, PRODUCTS)))).toEqual(['bca', 'abc', 'abc', 'abc']);
  expect(categories.map((id) => list.getCategoryHeader(id, 'Own'))).toEqual(['Own', 'Best', 'Own', 'Own']);
  expect(['spicy', 'mild'].map((name) => list.getSubCategoryHeader('fits', name))).toEqual(['Hot', 'mild']);
  expect(idsOf(list.getSubCategoryProduct('fits', 'spicy', PRODUCTS))).toBe('bca');
  expect(nested.getCategoryHeader('treats', 'Own')).toBe('Cool');
  expect(namesOf(nested.reorderNestedCategories('treats', CATEGORIES))).toBe('cba');
});

test('tiles get the labels, names and images that aren’t blank, until experiments are switched off', async () => {
  const { result, switchOff } = await decide(
    {
      plp_cta: { addToBagByOptimizely: 'Grab it', modifyByOptimizely: '  ' },
      plp_product_update: { a: { displayName: 'A' }, b: { displayName: 'B', image: ' b.png ' }, c: 'no record' },
    },
    (hooks) => ({ labels: hooks.useProductListCTA(), ...hooks.useProductAndBadgeCustomization() }),
  );
  expect(result.current.labels).toMatchObject({ addToBagByOptimizely: 'Grab it', modifyByOptimizely: '' });
  expect(['b', 'c'].map(result.current.getProductDetails)).toEqual([
    { displayName: 'B', image: 'b.png', badge: '' },
    null,
  ]);
  // The name 'A' differs from 'a' only in case and brings no image, so that category stays as it
  // is. b gets its new name, and c has a string where a record is needed, so it is skipped.
  expect(namesOf(result.current.updateNestedMenuCategories(CATEGORIES))).toBe('aBc');

  await switchOff();
  expect([result.current.labels.addToBagByOptimizely, result.current.getProductDetails('b')]).toEqual(['', null]);
});

// The argument 'Own' is the fallback: it comes back for an id that the decision doesn't mention,
// and for the extras title, which this decision lacks.
test('a product page renames only what the decision contains', async () => {
  const decision = {
    productNameByOptimizely: { productId: '101', optimizelyName: 'Big One' },
    productModifierGroupsByOptimizely: [{ productGroupId: 'sauces', optimizelyName: 'Dips' }],
  };
  const { result } = await decide({ product_detail_headers: decision }, (hooks) => hooks.useProductDetailHeaders());
  const names = result.current;

  expect(['101', '102'].map((id) => names.getProductNameFromOptimizely(id, 'Own'))).toEqual(['Big One', 'Own']);
  expect(['sauces', 'buns'].map((id) => names.getModifierGroupNameFromOptimizely(id, 'Own'))).toEqual(['Dips', 'Own']);
  expect(names.getExtrasSectionTitleFromOptimizely('Own')).toBe('Own');
});

describe('checkout', () => {
  const USUAL = ['pickupInfo', 'customerInfo', 'reviewDetails', 'paymentPage'];
  const PAYMENT_FIRST = ['paymentPage', ...USUAL.slice(0, 3)];

  // The second list also has four entries, but 'reviewDetails' fills two of them and 'paymentPage'
  // is missing. `entriesMatchItems` looks for each default section among the entries, so it
  // rejects the list and the customer can still pay.
  test.each([
    ['gives each section a place', PAYMENT_FIRST, PAYMENT_FIRST],
    ['would lose the payment', ['reviewDetails', ...USUAL.slice(0, 3)], USUAL],
  ])('with an order that %s', async (_, decided, shown) => {
    // Reversed, so the expected order can come only from the sequence numbers.
    const checkoutSequence = inOrder('sectionName', ...decided).reverse();
    const { result } = await decide({ checkout_reorder: { checkoutSequence } }, (hooks) => hooks.useCheckoutReorder());
    expect(result.current.map(({ sectionName }) => sectionName)).toEqual(shown);
  });

  test('changes one title and keeps the others, even if a string is an object', async () => {
    const titles = { paymentInfoByOptimizely: 'Pay up', pickupInfoByOptimizely: { text: 'Pick up' } };
    const { result, switchOff } = await decide({ checkout_headers: titles }, (hooks) => hooks.useCheckoutHeaders());
    // Kept before the switch, because `result.current` then holds the default titles that the last
    // check compares with.
    const decided = result.current;
    await switchOff();
    expect(result.current.paymentInfoByOptimizely).toMatch(/payment/i);
    // Only the payment title may differ from the defaults. `useCheckoutHeaders` copies whatever
    // titles it gets, so the object must be dropped before it arrives there.
    expect(decided).toEqual({ ...result.current, paymentInfoByOptimizely: 'Pay up' });
  });
});

// A row shows who decides only where decision and switch disagree: at ZAQ the experiment's false
// wins, at Nobix the switch does.
test.each([
  ['Mervos', true, true],
  ['ZAQ', false, false],
  ['Nobix', false, true],
] as const)('suggested items at %s, with the experiment at %s and the switch on', async (brand, decision, isShown) => {
  const { result } = await decide({ suggested_sell: decision }, (hooks) => hooks.useSuggestedSell(), { brand });
  expect(result.current).toBe(isShown);
});
