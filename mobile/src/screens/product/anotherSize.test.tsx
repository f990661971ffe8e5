import type { ChildLine, NewBagLine } from '@corvane/core';
import { screen } from '@testing-library/react-native';
import { aGroup, aModifier } from '../../../testing/menuBuilders';
import { openScreen } from '../../../testing/openScreen';
import { fetchBagPrice, priceOnButton } from '../../../testing/productPage';
import { eventually } from '../../../testing/showApp';
import { BRAND_IDS } from '../../config/brandIds';

const MAIN_BUTTON = /PDP .+ - \$/;

/** For each tested brand, a dish with two sizes, and the presses that change one of its toppings. */
const PAGES = {
  Mervos: {
    dish: 'vanilla-bean-shake',
    toggle: (name: string) => ['PDP Modify Button', `${name}-modifierProductContainer`, 'Save'],
  },
  Nobix: { dish: 'vanilla-shake', toggle: (name: string) => [`container - ${name}`] },
};

const groupsWith = (bacon: number) => [
  aGroup('top', [
    aModifier('with-bacon', { price: 0.75, defaultQuantity: bacon }),
    aModifier('with-lettuce', { price: 0.5, defaultQuantity: 1 }),
    aModifier('with-tomato', { price: 0.5 }),
  ]),
];

const contentsOf = (dish?: NewBagLine | ChildLine) =>
  dish?.modifierGroups
    ?.flatMap(({ modifiers = [] }) => modifiers)
    .map(({ productId, quantity }) => `${quantity} ${productId.replace('with-', '')}`)
    .join(', ');

type Row = [from: string, to: string, press: string | undefined, price: number, contents: string, added: string[]];

// The small dish costs $7 and comes with bacon and lettuce. The large one costs $9 and comes with twice the bacon.
const ROWS: Row[] = [
  ['small', 'large', undefined, 9, '2 bacon, 1 lettuce', []],
  ['small', 'large', 'Lettuce', 9, '2 bacon, 0 lettuce', ['No Lettuce']],
  ['small', 'large', 'Bacon', 9, '0 bacon, 1 lettuce', ['No Bacon']],
  ['small', 'large', 'Tomato', 9.5, '2 bacon, 1 lettuce, 1 tomato', ['Tomato']],
  ['large', 'small', undefined, 7, '1 bacon, 1 lettuce', []],
  ['large', 'small', 'Lettuce', 7, '1 bacon, 0 lettuce', ['No Lettuce']],
  ['large', 'small', 'Bacon', 7, '0 bacon, 1 lettuce', ['No Bacon']],
  ['large', 'small', 'Tomato', 7.5, '1 bacon, 1 lettuce, 1 tomato', ['Tomato']],
];

test.each(['Mervos', 'Nobix'] as const)(
  '%s: another size comes with its own defaults, and keeps what the customer has changed',
  async (brand) => {
    const { dish, toggle } = PAGES[brand];
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      before({ catalog }) {
        catalog.changeProduct(`${dish}-small`, { defaultPrice: 7, modifiers: groupsWith(1) });
        catalog.changeProduct(`${dish}-large`, { defaultPrice: 9, modifiers: groupsWith(2) });
      },
    });

    const ordered: Row[] = [];
    for (const [from, to, changed] of ROWS) {
      app.dispatch(app.slices.bag.actions.clearBag());
      await app.open('SINGLE_PRODUCT_DETAILS', { id: `${dish}-${from}` });
      for (const control of changed ? toggle(changed) : []) await app.press(control);
      await app.press(`unselected - ${to}`);
      const price = priceOnButton();
      await app.press(MAIN_BUTTON);
      expect(await fetchBagPrice(app)).toBe(price);

      await app.open('BAG_SCREEN', undefined);
      // Only look for changes, because Nobix also lists the ingredients that come with the dish.
      const rows = screen.queryAllByText(/^(No |Remove )|^Tomato/).map(({ props }) => props.children);
      const names = rows.map((row) => String(row).replace('Remove', 'No'));
      ordered.push([from, to, changed, price, contentsOf(app.read(app.select.bag.items)[0]) ?? '', names]);
    }
    expect(ordered).toEqual(ROWS);
  },
);

const SIZE = 'SelectIntensity Large';

const COMBOS = {
  Mervos: {
    single: 'hearth-classic',
    item: 'cheddar-hearth',
    combo: 'hearth-classic-meal',
    sides: ['corkscrew-fries-small', 'corkscrew-fries-large'],
    presses: ['PDP Make It A Meal', 'unselected - large', MAIN_BUTTON],
  },
  Nobix: {
    single: 'cruiser-burger',
    item: 'double-cruiser',
    combo: 'cruiser-combo',
    sides: ['onion-hoops-medium', 'onion-hoops-large'],
    presses: [
      ...['PDP comboText', MAIN_BUTTON, 'container - Onion Hoops', 'Onion Hoops, Medium', SIZE],
      ...[MAIN_BUTTON, 'container - Zero Cola', MAIN_BUTTON, MAIN_BUTTON],
    ],
  },
};

test.each(['Mervos', 'Nobix'] as const)(
  '%s: a combo made from three dishes does the same, and so does its larger side',
  async (brand) => {
    const { single, item, combo, sides, presses } = COMBOS[brand];
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      before({ catalog }) {
        const { products } = catalog.menuOf(BRAND_IDS[brand]);
        for (const [index, id] of [single, ...sides, item].entries()) {
          catalog.changeProduct(id, { modifiers: groupsWith([1, 1, 2, 2][index] ?? 0) });
        }
        for (const { id, childProducts = [] } of Object.values(products)) {
          const [entree, ...others] = childProducts;
          if (!id.startsWith(combo) || !entree) continue;
          const products = entree.products.map((entry) => ({ ...entry, id: item }));
          catalog.changeProduct(id, { childProducts: [{ ...entree, defaultProductId: item, products }, ...others] });
        }
      },
    });
    await app.open('SINGLE_PRODUCT_DETAILS', { id: single });
    const three = ['Increase quantity', 'Increase quantity'];
    for (const control of [...three, ...PAGES[brand].toggle('Lettuce'), ...presses]) {
      await app.press(control);
      // The sheet closes by itself, a moment after the press.
      if (control === SIZE) await eventually(() => expect(app.currentRoute()?.name).not.toMatch(/^SELECT_/));
    }

    const [line] = app.read(app.select.bag.items);
    expect(line?.quantity).toBe(3);
    const [entree, side] = line?.childItems ?? [];
    expect([entree?.productId, contentsOf(entree)]).toEqual([item, '2 bacon, 0 lettuce']);
    expect([side?.productId, contentsOf(side)]).toEqual([sides[1], '2 bacon, 1 lettuce']);
  },
);
