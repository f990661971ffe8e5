import { EModifierGroupType, type MenuProduct, type ModifierGroup, type SelectedModifierGroup } from '@corvane/core';
import { priceBag } from '../../testing/checkout';
import { aChoice, aGroup, aModifier, aSelection } from '../../testing/menuBuilders';
import { type App, startApp } from '../../testing/startApp';
import { BRAND_IDS } from '../config/brandIds';

const { CRISPYTYPE, EXTRAS, RECIPE, WINGTYPE } = EModifierGroupType;

// Ingredients that every brand has.
const [BACON, LETTUCE, TOMATO] = ['with-bacon', 'with-lettuce', 'with-tomato'] as const;
const ITEMS = [BACON, LETTUCE, TOMATO].map((id) => aModifier(id, { price: 0 }));
const WITH_DEFAULTS = ITEMS.map((item) => ({ ...item, defaultQuantity: item.modifierProductId === TOMATO ? 0 : 1 }));

const ONE = { minQuantity: 1, maxQuantity: 1 };
const TWO = { minQuantity: 2, maxQuantity: 2 };
const twoSides = [aGroup('sides', ITEMS, TWO)];
const twoThatComeWithIt = [aGroup('sides', WITH_DEFAULTS, TWO)];
const dipAndMoreDips = [aGroup('dip', ITEMS, ONE), aGroup('more-dips', ITEMS)];
const inLevels = [aGroup('top', [aModifier(BACON, { modifierItems: [aModifier(LETTUCE)] }), aModifier(TOMATO)], ONE)];
const withoutQuantities = [aGroup('sides', [{ modifierProductId: BACON }, { modifierProductId: LETTUCE }])];

type Row = [dish: string, groups: ModifierGroup[], selection: SelectedModifierGroup[], asks: boolean];

const ROWS: Row[] = [
  ['two sides: none', twoSides, [], true],
  ['two sides: one', twoSides, aSelection('sides', BACON), true],
  ['two sides: both', twoSides, aSelection('sides', BACON, LETTUCE), false],
  ['two sides: the same twice', twoSides, aSelection('sides', aChoice(BACON, { quantity: 2 })), false],
  ['two sides: all three', twoSides, aSelection('sides', BACON, LETTUCE, TOMATO), true],
  ['two that come with it', twoThatComeWithIt, [], false],
  ['one of them taken off', twoThatComeWithIt, aSelection('sides', aChoice(BACON, { quantity: 0 }), LETTUCE), true],
  ['one of them replaced', twoThatComeWithIt, aSelection('sides', LETTUCE, TOMATO), false],
  ['a dip, taken as one more', dipAndMoreDips, aSelection('more-dips', BACON), true],
  ['the same dip twice', dipAndMoreDips, [...aSelection('dip', BACON), ...aSelection('more-dips', BACON)], false],
  ['one topping, in a level', inLevels, aSelection('top', LETTUCE), false],
  ['another one beside it', inLevels, aSelection('top', LETTUCE, TOMATO), true],
  ['a group without items', [...withoutQuantities, aGroup('relish', [], ONE)], [], false],
  ['a menu without quantities', withoutQuantities, aSelection('sides', BACON, LETTUCE), false],
  ...[WINGTYPE, CRISPYTYPE, EXTRAS, RECIPE, undefined].flatMap((modifierGroupType): Row[] => {
    const groups = [aGroup('kind', ITEMS, { ...ONE, modifierGroupType })];
    return [
      [`a required ${modifierGroupType}: none`, groups, [], true],
      [`a required ${modifierGroupType}: one`, groups, aSelection('kind', BACON), false],
    ];
  }),
];

const isPlainDish = ({ id, isAvailable, hasChildItems, modifiers, validityIntervals }: MenuProduct) =>
  isAvailable && !hasChildItems && !!modifiers?.length && !validityIntervals?.length && !id.startsWith('with-');

/** Checks the bag's only line. Returns which pages, and whether the server, ask for a missing choice. */
async function askEveryPlace(app: App) {
  const { groupsToChoose } = jest.requireActual<typeof import('../utils/product/groupsToChoose')>(
    '../utils/product/groupsToChoose',
  );
  const { unavailableLines } =
    jest.requireActual<typeof import('../screens/bag/bagSelectors')>('../screens/bag/bagSelectors');
  const { collectBagChanges, findUnavailableIds } = jest.requireActual<
    typeof import('../screens/bag/changes/bagChanges')
  >('../screens/bag/changes/bagChanges');
  const { read, select } = app;
  const products = read(select.menu.products);
  const lines = read(select.bag.items);
  const [{ productId = '', modifierGroups } = {}] = lines;
  const groups = read(select.product.filledModifiers(productId));
  const { error } = await priceBag(app);
  const unavailableIds = findUnavailableIds(error ? [productId] : [], lines, { products });
  const [change] = collectBagChanges(lines, { products, unavailableIds });

  return {
    page: groupsToChoose(groups, modifierGroups, products).length > 0,
    bag: read(unavailableLines).size > 0,
    server: !!error,
    changesOverCheckout: !!change?.modifyingEnabled && !!change.missingChoices?.length,
  };
}

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: the product page, the bag and checkout ask for the same choices as the server',
  async (brand) => {
    const dishes: string[] = [];
    const app = await startApp({
      brand,
      restaurant: true,
      before({ catalog }) {
        dishes.push(
          ...Object.values(catalog.menuOf(BRAND_IDS[brand]).products)
            .filter(isPlainDish)
            .map(({ id }) => id),
        );
        for (const [index, [, modifiers]] of ROWS.entries()) catalog.changeProduct(dishes[index] ?? '', { modifiers });
      },
    });

    const results = [];
    for (const [index, [dish, , modifierGroups]] of ROWS.entries()) {
      app.dispatch(app.slices.bag.actions.clearBag());
      app.add(dishes[index] ?? '', { modifierGroups });
      results.push({ dish, ...(await askEveryPlace(app)) });
    }
    expect(results).toEqual(
      ROWS.map(([dish, , , asks]) => ({ dish, page: asks, bag: asks, server: asks, changesOverCheckout: asks })),
    );
  },
);
