import { generateUniqueHash } from '../../rules/favorites/favoriteHash';
import { parseErrorBody, parseResponseBody } from './responseParsers';

const hours = { openTime: '08:00', closeTime: '20:00' };
const store = (fields: object) => ({ storeId: '1', ...fields });
const fullDay = (isTwentyFourHourService: unknown) =>
  store({ locationHours: [{ dayOfWeek: 'Monday', isTwentyFourHourService }] });
const opening = (openTime: string, closeTime: string) =>
  store({ locationHours: [{ dayOfWeek: 'Monday', openTime, closeTime }] });
const profile = { customerId: 'c', firstName: 'Alex' };
const menu = (product?: object) => ({ products: product ? { dish: { id: 'dish', ...product } } : {} });
const combo = (choice: object) => menu({ childProducts: [{ products: [{ products: [{ id: 'fries' }], ...choice }] }] });

const phone = { number: '5550142' };
const offer = (...ranges: [weekday: string, startTime: string, endTime: string][]) => ({
  offers: [{ redemptionTimeRanges: ranges.map(([weekday, startTime, endTime]) => ({ weekday, startTime, endTime })) }],
});

const listed = (category: object, entry: object) => ({ ...menu(), categories: [{ ...category, products: [entry] }] });

const document = (value: string) => ({
  nodeType: 'document',
  content: [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value }] }],
});

test.each`
  what                            | url                            | answer                                                              | read
  ${'a weekday in capitals'}      | ${'/stores/1/details'}         | ${store({ locationHours: [{ dayOfWeek: 'MONDAY', ...hours }] })}    | ${store({ locationHours: [{ dayOfWeek: 'Monday', ...hours }] })}
  ${'hours with "AM" and "PM"'}   | ${'/stores/1/details'}         | ${opening('8 a.m.', '12:30 PM')}                                    | ${opening('08:00', '12:30')}
  ${'a switch as a text'}         | ${'/stores/1/details'}         | ${fullDay('false')}                                                 | ${fullDay(false)}
  ${'limits in another form'}     | ${'/stores/1/details'}         | ${store({ orderLimits: 'none' })}                                   | ${store({})}
  ${'a wait as a text'}           | ${'/stores/1/details'}         | ${store({ additionalFeatures: { prepTime: '15' } })}                | ${store({ additionalFeatures: { prepTime: 15 } })}
  ${'dates in another form'}      | ${'/retrieveCustomerinfo'}     | ${{ ...profile, birthDate: [4, 17], createdDate: 7 }}               | ${{ ...profile, birthDate: [4, 17], createdDate: 7 }}
  ${'a birthday that means none'} | ${'/retrieveCustomerinfo'}     | ${{ ...profile, birthDate: '0001-01-01' }}                          | ${profile}
  ${'a phone without a mark'}     | ${'/retrieveCustomerinfo'}     | ${{ ...profile, phones: [phone, phone] }}                           | ${{ ...profile, phones: [{ ...phone, isPreferred: true }, phone] }}
  ${'a phone as a text'}          | ${'/retrieveCustomerinfo'}     | ${{ ...profile, phones: ['5550142'] }}                              | ${{ ...profile, phones: [{ ...phone, isPreferred: true }] }}
  ${'a second phone with one'}    | ${'/retrieveCustomerinfo'}     | ${{ ...profile, phones: [phone, { ...phone, isPreferred: true }] }} | ${{ ...profile, phones: [phone, { ...phone, isPreferred: true }] }}
  ${'an evening until 2 AM'}      | ${'/customer/account/rewards'} | ${offer(['Sunday', '6 PM', '2 AM'])}                                | ${offer(['Sunday', '18:00', '24:00'], ['MONDAY', '00:00', '02:00'])}
  ${'an evening until midnight'}  | ${'/customer/account/rewards'} | ${offer(['FRIDAY', '18:00', '00:00'])}                              | ${offer(['FRIDAY', '18:00', '24:00'])}
  ${'a description in two parts'} | ${'/menu/products'}            | ${menu({ description: ['Hot', 'Fresh'], defaultPrice: 5 })}         | ${menu({ defaultPrice: 5 })}
  ${'a price in words'}           | ${'/menu/products'}            | ${menu({ defaultPrice: 'five' })}                                   | ${menu()}
  ${'a group without an id'}      | ${'/menu/products'}            | ${combo({ groupId: 'sides' })}                                      | ${combo({ id: 'sides', groupId: 'sides' })}
  ${'a group with only an id'}    | ${'/menu/products'}            | ${combo({ id: 'sides' })}                                           | ${combo({ id: 'sides', groupId: 'sides' })}
  ${'a dish that is not hidden'}  | ${'/menu/products'}            | ${listed({ categoryId: 'hot' }, { id: 'dish' })}                    | ${listed({ id: 'hot', categoryId: 'hot' }, { id: 'dish', isVisible: true })}
  ${'a plain calorie statement'}  | ${'/menu/products'}            | ${{ ...menu(), caloriesLegal: '2,000 a day' }}                      | ${{ ...menu(), caloriesLegal: document('2,000 a day') }}
  ${'an order of another number'} | ${'/order/history'}            | ${[{ orderId: '7', confirmationNumber: 'A-7' }]}                    | ${[{ orderId: '7', confirmationNumber: '7' }]}
  ${'an order without a number'}  | ${'/order/history'}            | ${[{ orderId: '7', instructions: 'Ring twice' }]}                   | ${[{ orderId: '7', confirmationNumber: '7', instructions: ['Ring twice'] }]}
`('$what is converted or omitted, and the rest stays', ({ url, answer, read }) => {
  expect(parseResponseBody({ url }, answer)).toEqual(read);
});

const YEAR_1 = '0001-01-01T00:00:00';
const rewards = (fields: object) => ({ offers: [fields] });
const closure = { temporaryCloseDate: YEAR_1, reOpenDate: '2026-07-01T12:00:00' };
const always = [{ Date: [{ dayOfTheWeek: ['MONDAY'], value: '0001-01-01/9999-12-31' }] }];
const topping = (maxQuantity?: number) => ({ ...(maxQuantity !== undefined && { maxQuantity }), defaultQuantity: 0 });
const group = (level: object) =>
  menu({ modifiers: [{ maxQuantity: 0, modifierItems: [{ ...level, modifierItems: [level] }] }] });

test.each`
  what                               | url                            | answer                                                                               | read
  ${'no date'}                       | ${'/customer/account/rewards'} | ${rewards({ redemptionDate: YEAR_1, displayExpirationDate: '01/01/0001', id: '7' })} | ${rewards({ id: '7' })}
  ${'a date, whatever its form'}     | ${'/customer/account/rewards'} | ${rewards({ redemptionDate: 1780000000000 })}                                        | ${rewards({ redemptionDate: 1780000000000 })}
  ${'no use, but words'}             | ${'/customer/account/rewards'} | ${rewards({ redemptionDate: 'N/A', id: '7' })}                                       | ${rewards({ id: '7' })}
  ${'no use, but 1970'}              | ${'/customer/account/rewards'} | ${rewards({ redemptionDate: '1970-01-01T00:00:00Z', id: '7' })}                      | ${rewards({ id: '7' })}
  ${'closed until July'}             | ${'/stores/1/details'}         | ${store({ exceptions: [closure] })}                                                  | ${store({ exceptions: [closure] })}
  ${'never closed'}                  | ${'/stores/1/details'}         | ${store({ exceptions: [{ ...closure, reOpenDate: YEAR_1 }] })}                       | ${store({ exceptions: [] })}
  ${'always on the menu'}            | ${'/menu/products'}            | ${menu({ validityIntervals: always })}                                               | ${menu({ validityIntervals: always })}
  ${'no limits, but a closed group'} | ${'/menu/products'}            | ${group(topping(0))}                                                                 | ${group(topping())}
`('the year 1 and a 0 can mean: $what', ({ url, answer, read }) => {
  expect(parseResponseBody({ url }, answer)).toEqual(read);
});

const words = { nodeType: 'text', value: '2,000 a day' };
test.each([
  { what: 'a gap', content: [null, words], read: [words] },
  { what: 'a single node in place of a list', content: words, read: undefined },
])('$what in a calorie statement is removed', ({ content, read }) => {
  const answer = { ...menu(), caloriesLegal: { nodeType: 'document', content } };
  const caloriesLegal = { nodeType: 'document', content: read };
  expect(parseResponseBody({ url: '/menu/products' }, answer)).toEqual({ ...menu(), caloriesLegal });
});

test('a rejected discount has the amount 0, and any other a positive amount', () => {
  const applied = { success: false };
  const refused = { amount: 5, applied: { success: 'false' }, appliedItems: [{ menuItemId: 'dish', amount: 5 }] };
  const discounts = [{ ...refused, applied }, refused, { amount: -1.1 }];
  expect(parseResponseBody({ url: '/bag/tally', method: 'POST' }, { total: 4, discounts })).toEqual({
    total: 4,
    discounts: [
      { amount: 0, applied, appliedItems: [] },
      { amount: 0, applied, appliedItems: [] },
      { amount: 1.1, applied: { success: true } },
    ],
  });
});

test.each`
  what                            | sent                                       | read
  ${'an id as a number'}          | ${{ id: 4711 }}                            | ${{ id: '4711' }}
  ${'an id that looks like one'}  | ${{ id: '0815', size: '' }}                | ${{ id: '0815', size: '' }}
  ${'itself among its sizes'}     | ${{ id: 7, relatedProducts: [7, '8'] }}    | ${{ id: '7', relatedProducts: ['8'] }}
  ${'ids in lists'}               | ${{ categoryIds: [7, '8', null] }}         | ${{ categoryIds: ['7', '8'] }}
  ${'an amount as a text'}        | ${{ defaultPrice: '4.99' }}                | ${{ defaultPrice: 4.99 }}
  ${'a count in a nested record'} | ${{ modifiers: [{ maxQuantity: '2' }] }}   | ${{ modifiers: [{ maxQuantity: 2 }] }}
  ${'a limit in words'}           | ${{ modifiers: [{ maxQuantity: 'any' }] }} | ${{ modifiers: [{}] }}
`('$what is parsed in a dish', ({ sent, read }) => {
  const dish = menu(sent);
  expect(parseResponseBody({ url: '/menu/products' }, dish)).toEqual(menu(read));
  expect(dish).toEqual(menu(sent));
});

test.each(['4,99', '1,299.00', ' 4.99', '1e3', '$5', '', '-', '.'])('the price "%s" is omitted', (defaultPrice) => {
  expect(parseResponseBody({ url: '/menu/products' }, menu({ defaultPrice }))).toEqual(menu());
});

test.each`
  balance                                  | read
  ${25}                                    | ${{ value: 25 }}
  ${'25.00'}                               | ${{ value: 25 }}
  ${{ value: '25.00', timestamp: '9:41' }} | ${{ value: 25, timestamp: '9:41' }}
  ${{ value: 'plenty' }}                   | ${undefined}
  ${undefined}                             | ${undefined}
`('the balance $balance of a gift card is parsed', ({ balance, read }) => {
  const wallet = (sent: unknown) => ({ giftCards: [{ number: '7', balance: sent }] });
  expect(parseResponseBody({ url: '/wallet/cards' }, wallet(balance))).toEqual(wallet(read));
  for (const url of ['/gift-card/prepaid', '/gift-card/balance']) {
    expect(parseResponseBody({ url, method: 'POST' }, { balance })).toEqual(read && { balance: read });
  }
});

test('a dish is omitted if its numeric id is too long to be exact', () => {
  const answer = JSON.parse('{"products":{"1":{"id":12345678901234567890}}}');
  expect(parseResponseBody({ url: '/menu/products' }, answer)).toEqual({ products: {} });
});

test.each([
  ['/customer/account/discount', { items: [], discountedPrice: '', subTotal: '$4.99' }, { items: [] }],
  ['/order/status', { isOrderExists: true, orderId: 2 ** 60 }, { isOrderExists: true }],
])('POST %s: only the unreadable amount or id is omitted from %j', (url, answer, read) => {
  expect(parseResponseBody({ url, method: 'POST' }, answer)).toEqual(read);
});

const FORM = 'https://pay.example.com/form?id=1&x=2';
const framed = (address: string) => `<iframe src="${address}" data-help="https://example.com/help">`;

test.each([
  { iframeURL: FORM, iframePayload: framed('https://old.example.com') },
  { hostedPageUrl: FORM, iframeURL: '' },
  { iframePayload: framed(FORM) },
  { iframePayload: framed(FORM.replace('&', '&amp;')) },
  { iframePayload: framed(FORM.replace('&', '&#38;')) },
])('the URL of a card form is found in %j', (session) => {
  for (const url of ['/payment', '/wallet/init']) {
    const read = parseResponseBody({ url, method: 'POST' }, session);
    expect(read).toMatchObject({ hostedPageUrl: FORM, iframeURL: FORM });
  }
});

test('a session with two URLs keeps both', () => {
  const session = { hostedPageUrl: 'https://pay.example.com/page', iframeURL: FORM };
  expect(parseResponseBody({ url: '/payment', method: 'POST' }, session)).toEqual(session);
});

test('the ids and prices in a tally error are converted as in the menu', () => {
  const body = { code: 7, data: { errors: [{ productId: 5, products: [{ productId: 6, actualPrice: '5.49' }] }] } };
  expect(parseErrorBody({ url: '/bag/tally', method: 'POST' }, body)).toEqual({
    code: 7,
    data: { errors: [{ productId: '5', products: [{ productId: '6', actualPrice: 5.49 }] }] },
  });
});

test.each([
  ['INVALID_REQUEST', undefined],
  ['PROMO_CODE_REFUSED', 'Too small'],
])('customers read the message of an error with the code %s: %s', (code, message) => {
  const body = { code, message: 'Too small', data: {} };
  expect(parseErrorBody({ url: '/customerInfo', method: 'PUT' }, body)).toEqual({ code, message, data: {} });
});

const WRITTEN = 'Mac &amp; Cheese<sup>&reg;</sup>';
const SHOWN = 'Mac & Cheese®';

test.each<[url: string, answer: object, read: object]>([
  ['/menu/products', menu({ displayName: WRITTEN }), menu({ displayName: SHOWN })],
  ['/menu/products', listed({}, { id: 'dish', displayName: WRITTEN }), listed({}, { id: 'dish', displayName: SHOWN })],
  ['/menu/products', { ...menu(), caloriesLegal: WRITTEN }, { ...menu(), caloriesLegal: document(SHOWN) }],
  ['/menu/products', { ...menu(), topPicks: [{ title: WRITTEN }] }, { topPicks: [{ categoryName: SHOWN }] }],
  ['/stores/1/details', store({ displayName: WRITTEN }), store({ displayName: SHOWN })],
  ['/order/history', [{ items: [{ description: WRITTEN }] }], [{ items: [{ description: SHOWN }] }]],
  [
    '/customer/account/rewards',
    { offers: [{ name: WRITTEN, terms: '<p>Valid Mon</p>' }] },
    { offers: [{ name: SHOWN, writtenName: WRITTEN, terms: 'Valid Mon' }] },
  ],
])('%s: the HTML of %j is removed', (url, answer, read) => {
  expect(parseResponseBody({ url }, answer)).toMatchObject(read);
});

test('the sodium threshold is parsed from "2,300 mg"', () => {
  const read = parseResponseBody(
    { url: '/stores/1/details' },
    store({ legalSodiumWarning: { sodiumThreshold: '2,300 mg' } }),
  );
  expect(read).toEqual(store({ legalSodiumWarning: { sodiumThreshold: 2300 } }));
});

test.each([
  ['1,250 Cal', '1250'],
  ['540', '540'],
  ['540-620', '540-620'],
])('the calories "%s" are parsed as %s', (calories, read) => {
  const dish = menu({ nutritionData: { calories } });
  expect(parseResponseBody({ url: '/menu/products' }, dish)).toEqual(menu({ nutritionData: { calories: read } }));
});

test('each favorite keeps its unique hash, or gets one that stays the same when others are added', () => {
  const [burger, fries] = [{ productId: 'burger' }, { productId: 'fries' }];
  const [burgerHash, friesHash] = [generateUniqueHash(burger), generateUniqueHash(fries)];
  const favorites = [
    { ...fries, favItemUuid: 'late', createdDate: '2026-06-02T12:00:00Z' },
    { ...fries, favItemUuid: 'early', createdDate: '2026-06-01T12:00:00Z', favHashCode: 0 },
    { ...burger, favItemUuid: 'lunch' },
    { ...burger, favItemUuid: 'dinner', favHashCode: burgerHash },
    { ...burger, favItemUuid: 'kept', favHashCode: 'kept' },
  ];
  const hashes = [`${friesHash} late`, friesHash, `${burgerHash} lunch`, burgerHash, 'kept'];
  const read = (sent: object[]) => parseResponseBody({ url: '/customer/account/preferences/favorite/items' }, sent);

  expect(read(favorites)).toMatchObject(hashes.map((favHashCode) => ({ favHashCode })));
  expect(read(favorites.slice(1))).toMatchObject(hashes.slice(1).map((favHashCode) => ({ favHashCode })));
  expect(read(favorites.map((item) => ({ ...item, favHashCode: burgerHash })))).toMatchObject([
    ...[{ favHashCode: `${friesHash} late` }, { favHashCode: friesHash }, { favHashCode: burgerHash }],
    ...[{ favHashCode: `${burgerHash} dinner` }, { favHashCode: `${burgerHash} kept` }],
  ]);
});
