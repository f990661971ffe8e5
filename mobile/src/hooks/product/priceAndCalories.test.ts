import '../../../../testing/asNobix';
import { aComboItem, aMenu } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { useSelectedComboPriceAndCalories } from './priceAndCalories';

const products = aMenu({
  combo: { defaultPrice: 8.49, childProducts: [{ products: [{ id: 'burger' }] }] },
  burger: {},
});

test.each([
  [undefined, 9.28],
  [Number.NaN, 9.28],
  [5, 5.79],
])('a Nobix combo at 8.49 with an upcharge of 0.79 and the base price %s costs %d', (basePrice, totalPrice) => {
  const children = [aComboItem('burger', { price: 0.79 })];
  const { result } = renderHookWithMenu({ products }, () =>
    useSelectedComboPriceAndCalories('combo', children, basePrice),
  );
  expect(result.current).toMatchObject({ totalPrice, somePricesAreUnavailable: false });
});
