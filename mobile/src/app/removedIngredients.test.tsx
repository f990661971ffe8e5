/*
 * Checks that a dish keeps the ingredients that the customer chose when the recipe around it
 * changes. The first test removes bacon and tomato on the product page, then follows the dish
 * through a change of restaurant, an order, the order's details and a reorder. The second puts a
 * selection straight into the bag and changes the menu under it. Both use `getCookedItems` to turn
 * a line into the ingredients that end up in the dish, since an ingredient that the line doesn't
 * mention can still come by default.
 */
import { EModifierGroupType, type ModifierGroup, type SelectedModifierGroup } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { placeOrder, priceBag } from '../../testing/checkout';
import { aGroup, aModifier, aSelection } from '../../testing/menuBuilders';
import { openScreen } from '../../testing/openScreen';
import { startApp } from '../../testing/startApp';

const [BACON, LETTUCE, TOMATO] = ['with-bacon', 'with-lettuce', 'with-tomato'] as const;

/** Returns two modifier groups: all items of the first come with the dish, and the second allows only one item. */
const recipe = (several: string[], one: string[]): ModifierGroup[] =>
  Object.entries({ several, one }).map(([id, items]) =>
    aGroup(
      id,
      items.map((item) => aModifier(item, { defaultQuantity: 1, maxQuantity: 1 })),
      { modifierGroupType: EModifierGroupType.MODIFICATIONS, ...(id === 'one' && { maxQuantity: 1 }) },
    ),
  );

/**
 * The position decides which restaurant gets the recipe. The first is the one where the dish is
 * chosen, so it must stay first. In the last, bacon and tomato have changed groups, so a removal
 * can't be found by its group alone.
 */
const RECIPES = {
  'the same recipe': recipe([BACON, LETTUCE], [TOMATO]),
  'a recipe without them': recipe([LETTUCE], []),
  'a recipe that has them in each other’s places': recipe([TOMATO, LETTUCE], [BACON]),
};

/** What to press on each brand's page to remove bacon and tomato. */
const BRANDS = {
  Mervos: {
    dish: 'hearth-classic',
    takeOff: ['PDP Modify Button', 'Bacon-modifierProductContainer', 'Tomato-modifierProductContainer', 'Save'],
  },
  ZAQ: { dish: 'rookie-burger', takeOff: ['modifierProductContainer - Bacon', 'modifierProductContainer - Tomato'] },
  Nobix: { dish: 'cruiser-burger', takeOff: ['container - Bacon', 'container - Tomato'] },
};

/**
 * The dollar sign is literal and no end is required, so any price may follow.
 */
const MAIN_BUTTON = /^PDP .+ - \$/;

/** The ordered modifiers, and the default items that the order doesn't mention. */
function getCookedItems(groups: ModifierGroup[] = [], ordered: SelectedModifierGroup[] = []): string[] {
  // Includes modifiers with quantity 0. They must count as mentioned, or a removed default item
  // would come back in `unnamed`.
  const named = ordered.flatMap(({ modifiers = [] }) => modifiers);
  // Compares by product only, not by group. If bacon, lettuce and tomato come by default and the
  // order has bacon and tomato with quantity 0, only lettuce remains; with an empty order, all
  // three do.
  const unnamed = groups.flatMap(({ modifierItems = [] }) =>
    modifierItems.filter(
      (item) => item.defaultQuantity && !named.some(({ productId }) => productId === item.modifierProductId),
    ),
  );
  return [
    ...named.flatMap(({ productId, quantity }) => (quantity > 0 ? productId : [])),
    ...unnamed.map(({ modifierProductId }) => modifierProductId),
  ].sort();
}

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s: removed ingredients stay removed', async (brand) => {
  const { dish, takeOff } = BRANDS[brand];
  // Relies on the order of the keys in `BRANDS`: Mervos gets 1001 to 1003, ZAQ 2001 to 2003 and
  // Nobix 3001 to 3003.
  const storeOf = (recipe: number) => `${Object.keys(BRANDS).indexOf(brand) + 1}00${recipe + 1}`;
  const recipes = Object.values(RECIPES);
  const app = await openScreen('MENU', undefined, {
    brand,
    signedIn: true,
    restaurant: storeOf(0),
    before({ catalog }) {
      // Gives the same dish another recipe at each of the three restaurants.
      for (const [index, modifiers] of recipes.entries()) catalog.changeProduct(dish, { modifiers }, storeOf(index));
    },
  });
  const goTo = (recipe: number) => act(() => app.pickRestaurant(storeOf(recipe)));
  // Looks at the first line only, and reads it with the recipe of the first restaurant. Call it
  // only while that one is picked and the bag holds just this dish.
  const inBag = () => getCookedItems(recipes[0], app.read(app.select.bag.items)[0]?.modifierGroups);

  const roads: Record<string, unknown> = {};
  for (const [index, name] of Object.keys(RECIPES).entries()) {
    await app.open('SINGLE_PRODUCT_DETAILS', { id: dish });
    for (const control of takeOff) await app.press(control);
    // The page stays open while the restaurant changes to the other one and back.
    await goTo(index);
    // The customer's changes must survive this round trip on the open page, before the dish is in
    // the bag.
    await goTo(0);
    await app.press(MAIN_BUTTON);
    const added = inBag();
    // The dish is now in the bag, and the order goes to the restaurant with the other recipe.
    await goTo(index);
    const { confirmationNumber } = await act(() => placeOrder(app));
    const [line] = app.sandbox.orders.placed().at(-1)?.items ?? [];
    // Uses the recipe of the restaurant that cooks the order, because its default items count if
    // the order doesn't mention them.
    const ordered = getCookedItems(recipes[index], line?.modifierGroups);

    await goTo(0);
    await app.open('COMPLETED_ORDER_DETAILS', { orderId: String(confirmationNumber) });
    // Keeps the last word of each note, because brands may write "No Bacon" or "Remove Bacon".
    const onCard = screen.getAllByText(/^(No|Remove) /).map(({ props }) => String(props.children).split(' ').at(-1));
    await app.press(/Button - Reorder/);
    roads[name] = { added, ordered, onCard, reordered: inBag() };
    // The next round reads the first line again, so the reordered dish must be gone by then.
    app.dispatch(app.slices.bag.actions.clearBag());
  }
  // Bacon and tomato stay out at every stage, even where the other recipe lacks them or has them
  // in another group.
  const road = { added: [LETTUCE], ordered: [LETTUCE], onCard: ['Bacon', 'Tomato'], reordered: [LETTUCE] };
  expect(roads).toEqual(Object.fromEntries(Object.keys(RECIPES).map((name) => [name, road])));
});

type Row = [
  what: string,
  before: ModifierGroup[],
  chosen: SelectedModifierGroup[],
  after: ModifierGroup[],
  cooked: string[],
];

// If a line doesn't mention a group, the dish gets the default items of this group.
const ROWS: Row[] = [
  ['with more in its group', recipe([BACON], []), aSelection('several', BACON), recipe([BACON, TOMATO], []), [BACON]],
  [
    'with more in another group',
    recipe([BACON], []),
    aSelection('several', BACON),
    recipe([BACON], [TOMATO]),
    [BACON, TOMATO],
  ],
];

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s: a dish in the bag stays as it was chosen', async (brand) => {
  const { dish } = BRANDS[brand];
  const app = await startApp({ brand, restaurant: true });
  const seen: Record<string, string[]> = {};
  for (const [what, before, modifierGroups, after] of ROWS) {
    app.sandbox.catalog.changeProduct(dish, { modifiers: before });
    // Picking the restaurant again gives the app the changed menu. The same is done below after
    // the second change.
    await app.pickRestaurant();
    app.dispatch(app.slices.bag.actions.clearBag());
    app.add(dish, { modifierGroups });
    app.sandbox.catalog.changeProduct(dish, { modifiers: after });
    await app.pickRestaurant();
    const { data } = await priceBag(app);
    seen[what] = getCookedItems(after, data?.items[0]?.modifierGroups);
  }
  // In the first row, tomato joins the group that the customer chose from, so the priced line must
  // mention it with quantity 0 to leave only bacon. In the second row, tomato comes in a group
  // that the line doesn't mention, so the dish has both.
  expect(seen).toEqual(Object.fromEntries(ROWS.map(([what, , , , food]) => [what, food])));
});
