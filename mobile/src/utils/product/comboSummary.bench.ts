/*
 * Times the price and calorie summary of a large combo. The menu, the filled slots and the
 * selection are built once beforehand, so the timed callback holds only `summarizeCombo` and a
 * check of its total, which fails the run if modifiers are left out.
 */
import '../../../../testing/asNobix';
import { bench } from '../../../../bench/bench';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection } from '../../../testing/menuBuilders';
import { collectFilledChildGroups } from './childSlots';
import { summarizeCombo } from './getItemSingleAndComboPrice';

const groups = Array.from({ length: 10 }, (_, group) => ({
  id: `group${group}`,
  modifierIds: Array.from({ length: 20 }, (_, at) => `modifier${group}-${at}`),
}));
/**
 * Three defaults in each of 10 groups give 30 included units, so 200 - 30 = 170 are charged, and 9
 * + 170 × 0.35 = 68.5. Changing a count or price here changes the expected total.
 */
const modifiers = groups.map(({ id, modifierIds }) =>
  aGroup(
    id,
    modifierIds.map((modifierId, at) => aModifier(modifierId, { price: 0.35, defaultQuantity: at < 3 ? 1 : 0 })),
  ),
);
/**
 * Each modifier is also a product with calories, because a combo's calories take in those of its
 * modifiers.
 */
const allProducts = aMenu({
  ...Object.fromEntries(
    groups.flatMap(({ modifierIds }) => modifierIds.map((id) => [id, { nutritionData: { calories: '15' } }])),
  ),
  combo: { childProducts: ['burger', 'fries', 'cola'].map((id) => ({ products: [{ id, price: 2 }] })) },
  burger: { modifiers },
  fries: {},
  cola: {},
});
const everyModifier = groups.flatMap(({ id, modifierIds }) =>
  aSelection(id, ...modifierIds.map((modifierId) => aChoice(modifierId, { price: 0.35 }))),
);
const combo = {
  basePrice: 9,
  allProducts,
  itemGroups: {},
  currentProduct: allProducts.combo,
  childProducts: collectFilledChildGroups(allProducts.combo, allProducts),
  selectedChildProducts: [
    aComboItem('burger', { modifierGroups: everyModifier }),
    aComboItem('fries'),
    aComboItem('cola'),
  ],
};

bench('price and calories of a combo with 10 groups of 20 modifiers, all chosen', { targetMs: 2 }, () => {
  // The combo costs 9, and 170 modifiers cost 0.35 each. The other 30 are free, because they come with the burger.
  if (summarizeCombo(combo).totalPrice !== 68.5) throw new Error('Not every modifier was counted');
});
