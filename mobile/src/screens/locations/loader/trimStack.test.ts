import { trimStack } from './trimStack';

const menu = { products: { burger: {} }, categoriesById: { mains: { isAvailable: true }, breakfast: {} } };

const ROUTES: Record<string, { name: string; params?: object }> = {
  menu: { name: 'MENU' },
  nested: { name: 'NESTED_MENU' },
  mains: { name: 'PRODUCTS', params: { category: { categoryId: 'mains' } } },
  breakfast: { name: 'PRODUCTS', params: { category: { categoryId: 'breakfast' } } },
  burger: { name: 'SINGLE_PRODUCT_DETAILS', params: { id: 'burger' } },
  meal: { name: 'COMBO_PRODUCT_DETAILS', params: { id: 'burger', isOverDish: true } },
  goneCombo: { name: 'COMBO_PRODUCT_DETAILS', params: { id: 'gone' } },
};
const stackOf = (names: string) => names.split(' ').flatMap((name) => ROUTES[name] ?? []);

test.each`
  before                               | after
  ${'menu'}                            | ${'menu'}
  ${'menu mains burger'}               | ${'menu burger'}
  ${'menu mains burger meal'}          | ${'menu burger meal'}
  ${'menu mains goneCombo'}            | ${'menu mains'}
  ${'menu nested breakfast goneCombo'} | ${'menu'}
  ${'menu nested mains'}               | ${'menu mains'}
  ${'menu breakfast'}                  | ${'menu'}
`('[$before] becomes [$after]', ({ before, after }) => {
  expect(trimStack(stackOf(before), menu)).toEqual(stackOf(after));
});
