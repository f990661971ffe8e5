/*
 * Checks how extras are counted against the limit per product when they are added together with a
 * main product. Each row gives the extras, the count already in the bag and the edited quantity,
 * and expects the merged lines with their quantities.
 */
import { aSelection } from '../../../../testing/menuBuilders';
import { validateAndAddExtraItems } from './validateAndAddExtraItems';

describe('the extras for three portions of wings, with a limit of 50', () => {
  const extra = (productId: string, sauce = 'hot') => ({
    productId,
    price: 2,
    quantity: 1,
    modifierGroups: aSelection('sauce', sauce),
  });

  // The same `inBag` count is returned for whichever product is asked about. With 46 in the bag,
  // the first fries take 3 of the 4 free places and the dry ones get 1. For wings as an extra, 45
  // + 3 leaves 2.
  test.each`
    name                            | extras                                     | inBag | editedQuantity | quantities | isCut
    ${'come once for each portion'} | ${[extra('fries'), extra('cola')]}         | ${0}  | ${0}           | ${[3, 3]}  | ${false}
    ${'join when they are equal'}   | ${[extra('fries'), extra('fries')]}        | ${44} | ${0}           | ${[6]}     | ${false}
    ${'share their product’s room'} | ${[extra('fries'), extra('fries', 'dry')]} | ${46} | ${0}           | ${[3, 1]}  | ${true}
    ${'have no room'}               | ${[extra('fries')]}                        | ${50} | ${0}           | ${[0]}     | ${true}
    ${'leave room for the wings'}   | ${[extra('wings')]}                        | ${45} | ${0}           | ${[2]}     | ${true}
    ${'count an edited line once'}  | ${[extra('wings')]}                        | ${47} | ${3}           | ${[3]}     | ${false}
  `('$name', ({ extras, inBag, editedQuantity, quantities, isCut }) => {
    const order = { productId: 'wings', productQuantity: 3, editedQuantity, maxAllowedPerProduct: 50 };
    const result = validateAndAddExtraItems(extras, { ...order, getPrevProductCount: () => inBag });
    expect(result.updatedExtraProducts.map(({ quantity }) => quantity)).toEqual(quantities);
    expect(result.isExtraItemMaxLimitReached).toBe(isCut);
  });
});
