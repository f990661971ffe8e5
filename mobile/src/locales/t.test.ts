import { loadAs } from '../../../testing/loadAs';
import { localeResources } from './localeResources';
import type { StringTable } from './StringTable';
import type { TextKey } from './TextKey';
import { type TextOptions, t, tUnchecked } from './t';

type Row = [key: TextKey, options: TextOptions, text: string];

test.each([
  ['Mervos', "Mervo's", 'ADD ONS FOR YOU', '3 mi'],
  ['ZAQ', 'Zaquintar', 'Add extras', '3 mi'],
  ['Nobix', 'Nobix', 'Add extras', '> 3 mi'],
] as const)('a %s build uses its own texts before the shared ones', (brand, ...texts) => {
  const { t } = loadAs<typeof import('./t')>(brand, () => require('./t'));
  expect([t('brandLabel'), t('bag.suggestedSell'), t('storesList.moreDistanceToStore', { distance: 3 })]).toEqual(
    texts,
  );
});

describe('finding the text', () => {
  test.each<Row>([
    ['bag.yourBagTitle', { ns: 'ZAQ' }, 'My Bag'],
    ['bag.suggestedSell', { ns: 'ZAQ' }, 'Add extras'],
    ['brandLabel', { ns: 'OSV' }, ''],
    ['profile.form.birthDate.placeholder', {}, ''],
    ['more.locations', {}, 'Locations'],
    ['bag.unavailableCountDescription', { count: 1 }, 'You have 1 unavailable item in your bag.'],
    ['bag.unavailableCountDescription', { count: 0 }, 'You have 0 unavailable items in your bag.'],
    ['menu.productDetails.calorieWithCount', { count: 1 }, '1 calorie'],
    ['menu.productDetails.calorieWithCount', { count: 1.5 }, '1.5 calories'],
    ['menu.productDetails.calorieWithCount', { count: '250' }, '250 calorie'],
    ['components.priceCaloriesString.withCount', { ns: 'NOBIX', count: 250 }, '250 cal'],
  ])('%s with %j is "%s"', (key, options, text) => {
    expect(t(key, options)).toBe(text);
  });

  test.each(['myTeams.title', 'bag.unavailableCountDescription', 'bag', 'brandLabel.0', 'constructor.name'])(
    '%s is reported as missing',
    (key) => expect(tUnchecked(key)).toBe(`Translation missed: ${key}`),
  );
});

describe('filling in values', () => {
  test.each<Row>([
    ['reviewOrder.maxTipExceedError', { currency: '$', amount: 0 }, 'The maximum allowable tip amount is $0'],
    ['checkout.payWith', { name: "$& <Joe's>", number: null }, "Pay with $& <Joe's> "],
    ['checkout.payWith', { name: '{{number}}', number: 12 }, 'Pay with 12 12'],
    ['menu.productDetails.tryThe', { item: '$t(menu.navTitle){{toString}}' }, 'Try the Menu'],
  ])('%s with %j is "%s"', (key, options, text) => {
    expect(t(key, options)).toBe(text);
  });

  test.each([
    [{ name: '{{name}}!' }, 'Pay with {{name}}! '],
    [{ name: 'a{{number}}', number: 'b{{name}}' }, 'Pay with ab{{name}} ba{{number}}'],
    [{ name: '$t(checkout.payWith)' }, 'Pay with $t(checkout.payWith) '],
    [{ name: '$t(menu.personalizedTopPicksHeader.top)' }, 'Pay with Hi, {{name}}! '],
  ])('a value that contains its own placeholder isn’t replaced again: %j', (values, text) => {
    expect(t('checkout.payWith', values)).toBe(text);
  });
});

const keysOf = (table: StringTable): string[] =>
  Object.entries(table).flatMap(([key, node]) =>
    typeof node === 'string' ? [key] : keysOf(node).map((below) => `${key}.${below}`),
  );

test.each(['DEFAULT', 'MERVOS', 'ZAQ', 'NOBIX'] as const)('no placeholder is left in any text of %s', (ns) => {
  const keys = keysOf(localeResources.en[ns] ?? {});
  const withoutTagPairs = (key: string) => tUnchecked(key, { ns }).replace(/<(\w+)>(.*?)<\/\1>/g, '$2');

  expect(keys).toContain('brandLabel');
  expect(keys.filter((key) => /Translation missed|[{}<]|\$t\(/.test(withoutTagPairs(key)))).toEqual([]);
});
