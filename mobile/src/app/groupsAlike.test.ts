import { EModifierGroupType, type ModifierGroup, type SelectedModifierGroup } from '@corvane/core';
import { priceBag } from '../../testing/checkout';
import { aChoice, aGroup, anItem, chosen } from '../../testing/menuBuilders';
import { startApp } from '../../testing/startApp';
import { BRAND_IDS } from '../config/brandIds';

const { WINGTYPE, EXTRAS, RECIPE } = EModifierGroupType;

/** Three ingredients of the brand, which each row puts into groups of its own. */
type Ingredients = [a: string, b: string, c: string];

type Row = {
  dish: string;
  groups: (...ingredients: Ingredients) => ModifierGroup[];
  selection: (...ingredients: Ingredients) => SelectedModifierGroup[];
  asks: boolean;
};

const sides =
  (fields: Partial<ModifierGroup>) =>
  (...ids: Ingredients) => [
    aGroup(
      'sides',
      ids.map((id) => anItem(id, { price: 0 })),
      fields,
    ),
  ];
const EXACTLY_TWO = sides({ minQuantity: 2, maxQuantity: 2 });
const ONE = { minQuantity: 1, maxQuantity: 1 };
const withMore = (...ids: Ingredients) => [
  ...sides(ONE)(...ids),
  ...sides({})(...ids).map((group) => ({ ...group, productGroupId: 'more' })),
];
const withDefaults = (a: string, b: string, c: string) => [
  aGroup('sides', [anItem(a, { defaultQuantity: 1 }), anItem(b, { defaultQuantity: 1 }), anItem(c)], {
    minQuantity: 2,
    maxQuantity: 2,
  }),
];

const ROWS: Row[] = [
  { dish: 'two sides, none chosen', groups: EXACTLY_TWO, selection: () => [], asks: true },
  { dish: 'two sides, one chosen', groups: EXACTLY_TWO, selection: (a) => chosen('sides', a), asks: true },
  { dish: 'two sides, both chosen', groups: EXACTLY_TWO, selection: (a, b) => chosen('sides', a, b), asks: false },
  {
    dish: 'two sides, the same twice',
    groups: EXACTLY_TWO,
    selection: (a) => chosen('sides', aChoice(a, { quantity: 2 })),
    asks: false,
  },
  { dish: 'a dip from the wrong group', groups: withMore, selection: (a) => chosen('more', a), asks: true },
  {
    dish: 'the same dip from both groups',
    groups: withMore,
    selection: (a) => [...chosen('sides', a), ...chosen('more', a)],
    asks: false,
  },
  { dish: 'two that come with it', groups: withDefaults, selection: () => [], asks: false },
  {
    dish: 'another in place of one that comes with it',
    groups: withDefaults,
    selection: (a, b, c) => chosen('sides', aChoice(a, { quantity: 0 }), b, c),
    asks: false,
  },
  {
    dish: 'at least one',
    groups: sides({ minQuantity: 1 }),
    selection: (a, b, c) => chosen('sides', a, b, c),
    asks: false,
  },
  { dish: 'no limits', groups: sides({}), selection: (a, b, c) => chosen('sides', a, b, c), asks: false },
  ...[WINGTYPE, EXTRAS, RECIPE, undefined].flatMap((modifierGroupType) => [
    {
      dish: `a required ${modifierGroupType}`,
      groups: sides({ ...ONE, modifierGroupType }),
      selection: () => [],
      asks: true,
    },
    {
      dish: `a chosen ${modifierGroupType}`,
      groups: sides({ ...ONE, modifierGroupType }),
      selection: (a: string) => chosen('sides', a),
      asks: false,
    },
  ]),
];

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s asks for the same choices on a page, in the bag and over checkout',
  async (brand) => {
    const dishes: string[] = [];
    const ingredients: string[] = [];
    const app = await startApp({
      brand,
      restaurant: true,
      before({ catalog }) {
        const products = Object.values(catalog.menuOf(BRAND_IDS[brand]).products);
        ingredients.push(
          ...products
            .filter(({ id, isAvailable, modifiers }) => id.startsWith('with-') && isAvailable && !modifiers?.length)
            .map(({ id }) => id),
        );
        const plain = products.filter(
          (product) =>
            product.modifiers?.length &&
            product.isAvailable &&
            !product.hasChildItems &&
            !product.validityIntervals?.length &&
            !product.id.startsWith('with-'),
        );
        dishes.push(...plain.map(({ id }) => id));
        ROWS.forEach(({ groups }, index) =>
          catalog.changeProduct(dishes[index] ?? '', { modifiers: groups(...(ingredients as Ingredients)) }),
        );
      },
    });
    const { select, read } = app;
    const { groupsToChoose } =
      jest.requireActual<typeof import('../utils/product/groupRules')>('../utils/product/groupRules');
    const { unavailableLines } =
      jest.requireActual<typeof import('../screens/bag/bagSelectors')>('../screens/bag/bagSelectors');
    const { collectSingleItemsBagChanges } = jest.requireActual<typeof import('../screens/bag/changes/bagChanges')>(
      '../screens/bag/changes/bagChanges',
    );

    const answers = [];
    for (const [index, { dish, selection }] of ROWS.entries()) {
      const id = dishes[index] ?? '';
      const modifierGroups = selection(...(ingredients as Ingredients));
      app.dispatch(app.slices.bag.actions.clearBag());
      app.add(id, { modifierGroups });
      const products = read(select.menu.products);
      const page = groupsToChoose(read(select.product.filledModifiers(id)), modifierGroups, products).length > 0;
      const bag = read(unavailableLines).size > 0;
      const { error } = await priceBag(app);
      const [change] = collectSingleItemsBagChanges(read(select.bag.items), {
        products,
        unavailableIds: error ? [id] : [],
      });
      answers.push({
        dish,
        page,
        bag,
        isRefused: !!error,
        canBeMended: !!change?.missingChoices?.length && change.modifyingEnabled,
      });
    }
    expect(answers).toEqual(
      ROWS.map(({ dish, asks }) => ({ dish, page: asks, bag: asks, isRefused: asks, canBeMended: asks })),
    );
  },
);
