import { aProduct, productsOf } from '../../testing/builders';
import { withoutUnknownToppings } from './withoutUnknownToppings';

const item = (modifierProductId: string, minQuantity = 0) => ({ modifierProductId, minQuantity });
const group = (minQuantity: number, ...modifierItems: ReturnType<typeof item>[]) => ({
  productGroupId: 'g',
  minQuantity,
  modifierItems,
});

test('toppings that the menu lacks are removed from a dish, but not if the dish requires them', () => {
  const bacon = aProduct({ id: 'bacon' });
  const dishWith = (...modifiers: ReturnType<typeof group>[]) => productsOf(bacon, aProduct({ modifiers }));
  const itemGroups = { onions: { name: 'Onions' } };
  const needed = [group(0, item('patty', 1)), group(1, item('bun'))];

  const sent = [group(0, item('bacon'), item('onions'), item('gone')), group(0, item('gone')), group(1), ...needed];
  const kept = [group(0, item('bacon'), item('onions')), group(1), ...needed];
  expect(withoutUnknownToppings({ products: dishWith(...sent), itemGroups })).toEqual(dishWith(...kept));
});
