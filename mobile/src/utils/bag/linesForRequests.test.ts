/*
 * Checks what happens to bag lines on the way to a request: equal lines merge, combos unfold into
 * product ids, default modifiers become free and the pricing request drops display fields. The
 * tests share no state. Each one builds its own lines, and the expected values mostly reuse the
 * same builders, so a builder's default matters only where a result spells it out, as the pricing
 * JSON does.
 */
import { aBagLine } from '@corvane/core/testing';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { setZeroPriceToDefaultModifiers } from './changeModifiers';
import { flattenBagItems } from './lineContents';
import { mergeEqualBagItems } from './mergeEqualBagItems';

test('equal lines merge into the first, and products keep the order of their first lines, also if their ids are numbers', () => {
  // A plain object would list the keys '7' and '20' in numeric order ahead of 'X12', so these ids
  // reveal a grouping that loses the order. Freezing makes a merge that writes to its input throw.
  const lines = [
    { productId: 'X12' },
    { productId: '20', listName: 'Menu' },
    { productId: '20', modifierGroups: aSelection('top', 'cheese') },
    { productId: '7' },
    { productId: '20', quantity: 2 },
  ].map((fields, lineItemId) => Object.freeze(aBagLine({ ...fields, lineItemId })));

  expect(mergeEqualBagItems(lines)).toEqual([lines[0], { ...lines[1], quantity: 3 }, lines[2], lines[3]]);
});

test('two merged lines keep the removed modifiers of both', () => {
  const lines = ['onion', 'pickles'].map((topping, lineItemId) =>
    aBagLine({ lineItemId, modifierGroups: aSelection('top', 'bacon', aChoice(topping, { quantity: 0 })) }),
  );
  const toppings = ['bacon', aChoice('onion', { quantity: 0 }), aChoice('pickles', { quantity: 0 })];
  expect(mergeEqualBagItems(lines)).toEqual([
    { ...lines[0], quantity: 2, modifierGroups: aSelection('top', ...toppings) },
  ]);
});

test("a combo's children count once for each of its units", () => {
  const combo = aBagLine({
    productId: 'P',
    quantity: 2,
    childItems: [aComboItem('C1', { quantity: 5 }), aComboItem('C2')],
  });
  // The 5 of C1 plays no part: the combo's quantity of 2 applies to both children.
  expect(flattenBagItems([combo])).toEqual(['P', 'P', 'C1', 'C1', 'C2', 'C2']);
});

test('a modifier is free only for the product that includes it by default, also if it is nested', () => {
  const products = aMenu({
    burger: {
      modifiers: [
        aGroup('top', [aModifier('cheese', { defaultQuantity: 1 }), aModifier('bacon')]),
        aGroup('more', [aModifier('cheese')]),
      ],
    },
  });
  const toppings = (cheesePrice: number) => {
    const cheese = aChoice('cheese', { price: cheesePrice });
    const bacon = aChoice('bacon', { price: 2, modifierGroups: aSelection('with', cheese) });
    // Only the cheese in `top` and the one nested in the bacon follow `cheesePrice`. The cheese in
    // `more` stays at 1, as that group doesn't include it by default.
    return [...aSelection('top', cheese, bacon), ...aSelection('more', aChoice('cheese', { price: 1 }))];
  };
  const combo = (burgerCheese: number) =>
    aBagLine({
      productId: 'combo',
      childItems: [
        aComboItem('burger', { modifierGroups: toppings(burgerCheese) }),
        aComboItem('fries', { modifierGroups: toppings(1) }),
      ],
    });

  // The fries keep paying 1 for the same cheese, because the default belongs to the burger.
  expect(setZeroPriceToDefaultModifiers([aBagLine({ modifierGroups: toppings(1) }), combo(1)], products)).toEqual([
    aBagLine({ modifierGroups: toppings(0) }),
    combo(0),
  ]);
});

test('the pricing request contains only the order fields of a line and, for Nobix, of its children', () => {
  const rules = inEachBrand<typeof import('./generateTallyProducts')>(() => require('./generateTallyProducts'));
  const child = aComboItem('fries', { metadata: { COMBO_DEFAULT_BUILD: 'true' } });
  const line = aBagLine({
    childItems: [child],
    note: 'Hot',
    listName: 'Menu',
    displayName: 'Burger',
    categoryValidity: [],
  });

  // Comparing the string also fixes the order of the fields, and shows that the child's `metadata`
  // is left out.
  expect(JSON.stringify(rules.Nobix.generateTallyProducts([line]))).toBe(
    '[{"lineItemId":101,"price":5,"productId":"burger","quantity":1,"note":"Hot","childItems":[{"price":0,"productId":"fries","quantity":1}]}]',
  );
  expect(rules.Mervos.generateTallyProducts([line])).toEqual([aBagLine({ childItems: [child], note: 'Hot' })]);
});
