/*
 * Checks how prices in the bag are derived anew from the menu: first for whole lines, then for
 * modifiers, and last for the children of combos. These tests run once for each brand's copy of
 * the rules, and only the combo prices depend on the brand. The final test stands apart and covers
 * the sum of a line with its upcharges.
 */
import { PriceType } from '@corvane/core';
import { aBagLine } from '@corvane/core/testing';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { getFlatModifiers } from './lineContents';
import { sumProductPriceWithUpcharges } from './sumProductPriceWithUpcharges';

/**
 * `typeof import` is only a type and loads nothing. The module is loaded by the `require` in the
 * callback, when `inEachBrand` calls it.
 */
const rules = inEachBrand<typeof import('./refreshPrices')>(() => require('./refreshPrices'));

describe.each(Object.entries(rules))('%s', (brand, { updateBagItemsPrices }) => {
  const isNobix = brand === 'Nobix';

  test.each([
    [
      'a promotion as low as happy hour',
      { defaultPrice: 5.49, promoPrice: 4.99, happyHourPrice: 4.99 },
      4.99,
      PriceType.PROMO,
    ],
    [
      'a happy hour lower still',
      { defaultPrice: 5.49, promoPrice: 4.99, happyHourPrice: 4.49 },
      4.49,
      PriceType.HAPPY_HOUR,
    ],
    ['a promotion of 0', { defaultPrice: 5.49, promoPrice: 0 }, 5.49, undefined],
    ['a default price of 0', { defaultPrice: 0 }, 3, undefined],
    ['no product', undefined, 3, undefined],
  ])('the new price of a line that cost 3, with %s', (_, burger, price, priceType) => {
    // The line starts as a promotion, so the rows that expect `undefined` also prove that an
    // outdated `priceType` is cleared. In the last row, the whole menu is missing.
    const line = aBagLine({ price: 3, priceType: PriceType.PROMO });
    expect(updateBagItemsPrices([line], burger && aMenu({ burger }), true)).toEqual([{ ...line, price, priceType }]);
  });

  test("a modifier has its dish's price, or else its own, or else its previous price", () => {
    const top = aGroup('top', [
      aModifier('onions', { modifierItems: [aModifier('extraOnions', { price: 0.3 })] }),
      aModifier('bacon', { price: 0 }),
      aModifier('cheese'),
    ]);
    // Garlic costs 0.2 within the blend but 2 on its own, which shows that a nested modifier is
    // priced by the modifier that holds it.
    const blend = { defaultPrice: 1, modifiers: [aGroup('mix', [aModifier('garlic', { price: 0.2 })])] };
    const products = aMenu({ burger: { modifiers: [top] }, extraOnions: 0.9, bacon: 1.5, cheese: 1, garlic: 2, blend });
    const choices = ['extraOnions', 'bacon', 'cheese', aChoice('gone', { price: 0.25 }), 'neverPriced'];
    const nested = aChoice('blend', { modifierGroups: aSelection('mix', 'garlic') });
    const [line] = updateBagItemsPrices(
      [aBagLine({ modifierGroups: [...aSelection('top', ...choices), ...aSelection('sauce', nested)] })],
      products,
    );
    const modifiers = getFlatModifiers(line?.modifierGroups);
    // The extra onions cost 0.3 as on the burger, not their own 0.9. A dish price of 0 counts too,
    // so bacon is free despite its 1.5. Something that was never priced ends up at 0.
    expect(modifiers.map(({ price }) => price)).toEqual([0.3, 0, 1, 0.25, 0, 1]);
    expect(modifiers.at(-1)?.modifierGroups).toEqual(aSelection('mix', aChoice('garlic', { price: 0.2 })));
  });

  test.each([
    ['large', 0.79, 1.79],
    ['small', 0, 0.5],
    ['built', 0, 4],
    ['notInSlot', 1.5, 2.5],
    ['gone', 0, 0],
  ])(
    "a combo's child %s has its upcharge as price for Nobix (%d), and its full price for other brands (%d)",
    (childId, upcharge, full) => {
      // The regular entry is the base for upcharges: large is 1.79 - 1 = 0.79, and small is 0
      // rather than -0.5. The `built` entry has no upcharge in spite of its price of 4.
      const entries = [
        { id: 'regular', price: 1 },
        { id: 'large', price: 1.79 },
        { id: 'small', price: 0.5 },
        { id: 'built', price: 4, metadata: { COMBO_DEFAULT_BUILD: 'true' } },
      ];
      const products = aMenu({
        combo: { defaultPrice: undefined, childProducts: [{ products: entries }] },
        notInSlot: 2.5,
      });
      // The old child price of 9 must never survive, not even for a product that is gone. The
      // combo has no default price: Nobix keeps the 8, and other brands get 0.
      const line = aBagLine({ productId: 'combo', price: 8, childItems: [aComboItem(childId, { price: 9 })] });
      expect(updateBagItemsPrices([line], products)).toMatchObject([
        { price: isNobix ? 8 : 0, childItems: [{ price: isNobix ? upcharge : full }] },
      ]);
    },
  );

  test('a product that two slots of a combo offer has the price of each slot', () => {
    const slotAt = (price: number) => ({ products: [{ id: 'wrap' }, { id: 'fries', price }] });
    const products = aMenu({ combo: { childProducts: [slotAt(1), slotAt(2)] } });
    const line = aBagLine({ productId: 'combo', childItems: [aComboItem('fries'), aComboItem('fries')] });
    // Both children have the same id, so a lookup by id alone would give them one price. Their
    // positions decide which slot applies.
    expect(updateBagItemsPrices([line], products)).toMatchObject([{ childItems: [{ price: 1 }, { price: 2 }] }]);
  });
});

test("a line's price with upcharges counts each priced row by its quantity, for every unit", () => {
  const displayItems = [{ price: 0.5, quantity: 2 }, { quantity: 1 }, { price: Number.NaN, quantity: 1 }];
  // (4 + 2 × 0.5) × 3 = 15. Rows whose price is missing or `NaN` add nothing.
  expect(sumProductPriceWithUpcharges({ price: 4, quantity: 3, displayItems })).toBe(15);
});
