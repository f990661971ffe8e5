import {
  ActionCodes,
  type BagLine,
  type FavoriteItem,
  type MenuProducts,
  type ModifierGroup,
  type ModifierItem,
  type PricedLine,
  type RootState,
  type StoreInfo,
} from '@corvane/core';
import { type App, startApp } from '../../testing/startApp';
import { ERouteNames } from '../analytics/vocabulary/ERouteNames';

const loadRules = () => ({
  ...jest.requireActual<typeof import('../hooks/orders/useReorder')>('../hooks/orders/useReorder'),
  ...jest.requireActual<typeof import('../store/select/tallyProducts')>('../store/select/tallyProducts'),
  ...jest.requireActual<typeof import('../utils/bag/lineContents')>('../utils/bag/lineContents'),
  ...jest.requireActual<typeof import('../utils/bag/lineProblems')>('../utils/bag/lineProblems'),
  ...jest.requireActual<typeof import('../utils/bag/recipeNotes')>('../utils/bag/recipeNotes'),
  ...jest.requireActual<typeof import('../utils/bag/refusals')>('../utils/bag/refusals'),
  ...jest.requireActual<typeof import('../utils/bag/withMenuData')>('../utils/bag/withMenuData'),
  ...jest.requireActual<typeof import('../utils/favorites/favoritePayload')>('../utils/favorites/favoritePayload'),
  ...jest.requireActual<typeof import('../utils/favorites/favoriteToBag')>('../utils/favorites/favoriteToBag'),
  ...jest.requireActual<typeof import('../utils/favorites/fitToMenu')>('../utils/favorites/fitToMenu'),
  ...jest.requireActual<typeof import('../utils/product/selectionAvailability')>(
    '../utils/product/selectionAvailability',
  ),
});

const isFixed = (item: ModifierItem) => !!item.minQuantity;
const isRemoval = (item: ModifierItem) => item.actionCodes?.[0] === ActionCodes.NO;
const isIncluded = (item: ModifierItem) => !!item.defaultQuantity || !!item.modifierItems?.some(isRemoval);

const HOME = 'home';

type Change = (items: ModifierItem[]) => ModifierItem[];
const inOptionalGroups = (change: Change) => (groups: ModifierGroup[]) =>
  groups.map((group) => (group.minQuantity ? group : { ...group, modifierItems: change(group.modifierItems ?? []) }));

const withFirstExtra = inOptionalGroups((items) =>
  items.map((item, index) =>
    index > 0 || items.some(isIncluded) || item.modifierItems ? item : { ...item, defaultQuantity: 1 },
  ),
);

const SAUCE: ModifierItem = { modifierProductId: 'peanut-sauce', defaultQuantity: 1, minQuantity: 1, maxQuantity: 1 };

function withoutRemoval(item: ModifierItem): ModifierItem {
  if (!isIncluded(item)) return item;
  const modifierItems = item.modifierItems?.filter((amount) => !isRemoval(amount));
  return { ...item, defaultQuantity: 1, modifierItems, ...(!modifierItems && { minQuantity: 1 }) };
}

/** How another restaurant makes the same dishes. */
const RECIPES = {
  'is the same': (groups: ModifierGroup[]) => groups,
  'only has the fixed parts': inOptionalGroups((items) => items.filter(isFixed)),
  'includes the first extra': withFirstExtra,
  'has the ingredients in a second group, with an extra': (groups: ModifierGroup[]) => {
    const items = groups.flatMap((group) => (group.minQuantity ? [] : (group.modifierItems ?? [])));
    const extra = items.find((item) => !isIncluded(item) && !item.modifierItems);
    const more = [
      ...items.filter((item) => item.defaultQuantity && !isFixed(item)),
      ...(extra ? [{ ...extra, defaultQuantity: 1 }] : []),
    ];
    return [...groups, { productGroupId: 'more', modifierItems: more }];
  },
  'has another default choice': (groups: ModifierGroup[]) =>
    groups.map((group) => {
      const defaults = group.modifierItems?.map((item) => item.defaultQuantity) ?? [];
      const rotated = [...defaults.slice(-1), ...defaults];
      return group.maxQuantity === 1
        ? { ...group, modifierItems: group.modifierItems?.map((item, i) => ({ ...item, defaultQuantity: rotated[i] })) }
        : group;
    }),
  'includes the first extra, and sorts all into other groups': (groups: ModifierGroup[]) =>
    withFirstExtra(groups).map((group) => ({ ...group, productGroupId: `other-${group.productGroupId}` })),
  'adds a sauce that nobody can leave out': (groups: ModifierGroup[]) =>
    groups.map((group, index) =>
      index > 0 ? group : { ...group, modifierItems: [...(group.modifierItems ?? []), SAUCE] },
    ),
  'can’t leave out anything': (groups: ModifierGroup[]) =>
    groups.map((group) => ({ ...group, modifierItems: group.modifierItems?.map(withoutRemoval) })),
  'has other ids for amounts': inOptionalGroups((items) =>
    items.map((item) => ({
      ...item,
      modifierItems: item.modifierItems?.map((amount) => ({
        ...amount,
        modifierProductId: `${amount.modifierProductId}-2`,
      })),
    })),
  ),
};

/** Returns the ingredients that the kitchen puts into the ordered dish. */
function getCookedItems({ productId, modifierGroups = [] }: PricedLine, products: MenuProducts): ModifierItem[] {
  return (products[productId]?.modifiers ?? []).flatMap(({ productGroupId, modifierItems = [] }) => {
    const ordered = modifierGroups.find((group) => group.productId === productGroupId)?.modifiers;
    const quantityOf = (item: ModifierItem) =>
      ordered?.find((modifier) => modifier.productId === item.modifierProductId)?.quantity;
    return modifierItems.filter((item) => {
      const amount = item.modifierItems?.find(quantityOf);
      return amount ? !isRemoval(amount) : (quantityOf(item) ?? isIncluded(item));
    });
  });
}

const withoutThoseOf = (items: ModifierItem[], others: ModifierItem[]) =>
  items.filter((item) => !others.some((other) => other.modifierProductId === item.modifierProductId));

/** Returns the dish as it comes, without each of its ingredients, and with an extra or another choice from each group. */
function linesOf({ read, select }: App, productId: string): BagLine[] {
  const usual = read(select.product.defaultChoices(productId)).modifierGroups ?? [];
  const lineWith = (groupId: string, id?: string, isKept = (_id: string) => true): BagLine => {
    const own = usual.find((group) => group.productId === groupId)?.modifiers ?? [];
    const modifiers = own.filter(({ productId: ownId }) => isKept(ownId));
    const changed = { productId: groupId, modifiers: id ? [...modifiers, { productId: id, quantity: 1 }] : modifiers };
    const modifierGroups = [...usual.filter((group) => group.productId !== groupId), changed];
    return { lineItemId: 101, productId, price: 1, quantity: 1, modifierGroups };
  };
  const changed = read(select.product.filledModifiers(productId)).flatMap((group) => {
    const replacesDefault = group.maxQuantity === 1;
    if (group.minQuantity && !replacesDefault) return [];
    const extra = group.modifierItems.findLast((item) => !isIncluded(item));
    const extraId = (extra?.modifierItems?.[0] ?? extra)?.modifierProductId;
    return [
      ...(extraId ? [lineWith(group.productGroupId, extraId, () => !replacesDefault)] : []),
      ...group.modifierItems
        .filter((item) => isIncluded(item) && !isFixed(item) && !group.minQuantity)
        .map(({ modifierItems: amounts, modifierProductId: removedId }) =>
          lineWith(group.productGroupId, amounts?.find(isRemoval)?.modifierProductId, (id) => id !== removedId),
        ),
    ];
  });
  return [{ lineItemId: 101, productId, price: 1, quantity: 1, modifierGroups: usual }, ...changed];
}

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a dish that is moved, reordered or a favorite stays the same at another restaurant, or the bag tells what differs',
  async (brand) => {
    const app = await startApp({ brand, restaurant: true });
    const rules = loadRules();
    const home = app.read(app.select.menu.products);
    const stateWith = (products: MenuProducts, items: BagLine[] = []): RootState => {
      const state = app.getState();
      const menu = { ...state.menu, products, storeId: products === home ? HOME : 'another' };
      return { ...state, menu, bag: { ...state.bag, items } };
    };
    const sent = (line: BagLine, products: MenuProducts) =>
      rules.orderedProducts(stateWith(products, [line]))[0] as PricedLine;
    const add = (line: object | undefined, products: MenuProducts) =>
      rules.withMenuData({ ...line, lineItemId: 101 } as BagLine, stateWith(products).menu);
    const reorder = (order: PricedLine, products: MenuProducts, fitsToMenu: boolean) =>
      add(
        rules.copiedLines(
          stateWith(products),
          { items: [order], storeData: { storeId: HOME } as StoreInfo },
          { fitsToMenu, listName: ERouteNames.ORDERS_LIST },
        )[0],
        products,
      );
    /** Returns `undefined` if the app opens the dish's page before it adds the favorite. */
    const addFavorite = (line: BagLine, products: MenuProducts) => {
      const saved = rules.transformFavoriteItemToBagItemPayload(
        rules.createFavoriteItemPayload({ ...line, favHashCode: '' }) as FavoriteItem,
        products,
      );
      const fitted = rules.fitToMenu(saved, products);
      return fitted.isAsSaved ? add({ ...fitted.line, copyOf: rules.sourceOf(saved, HOME) }, products) : undefined;
    };

    // One of several dishes with the same ingredients is enough.
    const dishes = new Map(
      Object.values(home)
        .filter(({ modifiers }) => modifiers?.length)
        .map((dish) => [JSON.stringify(dish.modifiers), dish.id]),
    );
    const meals = [...dishes.values()]
      .flatMap((id) => linesOf(app, id))
      .map((chosen) => {
        const line = add(chosen, home);
        const order = sent(line, home);
        return { line, order, reorderedEarly: reorder(order, {}, true) };
      });

    const surprises: string[] = [];
    for (const [recipe, change] of Object.entries(RECIPES)) {
      const products: MenuProducts = {
        ...Object.fromEntries(
          Object.entries(home).map(([id, dish]) => [
            id,
            { ...dish, modifiers: dish.modifiers && change(dish.modifiers) },
          ]),
        ),
        [SAUCE.modifierProductId]: { id: SAUCE.modifierProductId, displayName: 'Peanut Sauce', isAvailable: true },
      };
      const copies = meals.flatMap(({ line, order, reorderedEarly }) =>
        Object.entries({
          moved: line,
          reordered: reorder(order, products, false),
          'reordered after a cancellation': reorder(order, products, true),
          'reordered before the menu was there': reorderedEarly,
          'a favorite': addFavorite(line, products),
        }).flatMap(([how, copy]) => (copy ? { how, copy, order, isRecipeKnown: !copy.copyOf } : [])),
      );
      const compared = copies
        .filter(({ isRecipeKnown }) => !isRecipeKnown)
        .map((each) => ({
          ...each,
          copy: rules.withRecipesOfSource(each.copy, { products: home }),
          isRecipeKnown: true,
        }));
      for (const { how, copy, order, isRecipeKnown } of [...copies, ...compared]) {
        // If the dish can't leave out something, the customer presses "Modify" and "Update Bag".
        const isInStock = (line: BagLine) => rules.lineAvailabilityOf(line, products) === 'inStock';
        const line = isInStock(copy) ? copy : add(rules.acceptRecipe(copy, copy, { products }), products);
        if (line !== copy && !isInStock(line)) continue;
        const [before, after] = [getCookedItems(order, home), getCookedItems(sent(line, products), products)];
        // The bag can only tell what the dish lacks if it knows the recipe of the order's restaurant.
        const lost = isRecipeKnown ? withoutThoseOf(before, after) : [];
        const notes = rules.recipeNotesOf(line, { products }).join();
        const different = [...withoutThoseOf(after, before), ...lost];
        const untold = different
          .map((item) => item.modifierProductId)
          .filter((id) => !notes.includes(products[id]?.displayName ?? id));
        const isNeedless = isRecipeKnown && notes && different.length === 0;
        if (untold.length > 0 || isNeedless) {
          surprises.push(`${order.productId} is ${how} where it ${recipe}: ${untold}, and the bag says "${notes}"`);
        }
      }
    }
    expect(surprises).toEqual([]);
  },
);

test('at a restaurant where the burger comes with bacon, the bag still says so after a change of the drink', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: '3001' });
  const { recipeNotesOf } = loadRules();
  const burger = { productId: 'cruiser-burger', price: 1, quantity: 1 };
  const withDrink = (productId: string) => ({ childItems: [burger, { ...burger, productId }] });
  app.add('double-cruiser-combo-medium', withDrink('cola-medium'));
  await app.pickRestaurant('3046');

  const [line] = app.read(app.select.bag.items);
  const { usualIngredients: _, ...edit } = { ...(line as BagLine), ...withDrink('lemonade-medium') };
  app.dispatch(app.core.modifyBagWithUnavailableItems(edit, {}));

  const notes = app.read(app.select.bag.items).map((edited) => recipeNotesOf(edited, app.getState().menu));
  expect(notes).toEqual([['Comes with Bacon here']]);
});
