/** Gets the member's value and the record that holds it. `undefined` leaves the member out. */
type Write = (value: unknown, record: Record<string, unknown>) => unknown;

/** The start of the routes, the members' names, and how these are written there. */
export type OtherForm = [routeStart: string, names: string, write: Write];

/** The customer's own certificates then have a `certificateNumber`, as those of the catalog do. */
const underOneNumber: Write = (certificates) =>
  Array.isArray(certificates)
    ? certificates.map(({ number, ...certificate }) => ({ certificateNumber: number, ...certificate }))
    : certificates;

const asAmount: Write = (value) => (typeof value === 'number' ? value.toFixed(2) : value);

const withUnit =
  (unit: string): Write =>
  (amount) =>
    `${Number(amount).toLocaleString('en-US')} ${unit}`;
const otherBalance: Write = (balance) =>
  typeof balance === 'number' ? { value: balance } : String(Object(balance).value);

/** A discount has `applied`, and its part for a line has `menuItemId`. */
const savingWithMinus: Write = (amount, { applied, menuItemId }) => (applied || menuItemId ? `-${amount}` : amount);

const inCapitals: Write = (value) => String(value).toUpperCase();
const inMilliseconds: Write = (value) => Date.parse(String(value));
const inTwoDigits: Write = (value) => String(value).slice(-2).padStart(2, '0');
const asHtml: Write = (value) => (typeof value === 'string' ? `<p>${value.replaceAll('&', '&amp;')}</p>` : value);
const asPlainText: Write = (value) =>
  JSON.stringify(value)
    .match(/(?<="value":")[^"]+/g)
    ?.join('');

/** Rewrites the entries of a list, but leaves a record of the same name as it is. */
const each =
  (write: (entry: Record<string, unknown>) => Record<string, unknown>): Write =>
  (value) =>
    Array.isArray(value) ? value.map(write) : value;

/** What a server writes where an entry lacks these members. */
const withEmpty = (empty: Record<string, unknown>) => each((entry) => ({ ...empty, ...entry }));

const switchesAsTexts: Write = (config) =>
  Object.fromEntries(
    Object.entries(Object(config)).map(([name, value]) => [name, typeof value === 'boolean' ? String(value) : value]),
  );

const withoutIds: Write = (value) =>
  Array.isArray(value)
    ? value
    : Object.fromEntries(
        Object.entries(Object(value)).map(([key, entry]) => [key, { ...Object(entry), id: undefined }]),
      );

/** A group without toppings is one from which nothing need be chosen, and stays so. */
const withUnknownTopping = each((group) => {
  const toppings = Object(group.modifierItems);
  return toppings.length > 0 ? { ...group, modifierItems: [...toppings, { modifierProductId: 1, price: 1 }] } : group;
});

/** The categories stand beside an empty list of them. */
const besideEmptyCategories: Write = (menu) => {
  const { mappedCategories, ...content } = Object(menu);
  return { ...content, ...mappedCategories, mappedCategories: { categories: [] } };
};
/** An empty list may have a record around it. */
const nullIfEmpty: Write = (answer) => (/^({"\w+":)?\[\]}?$/.test(JSON.stringify(answer)) ? null : answer);
const inWords: Write = (answer) => (Object.keys(Object(answer)).length > 0 ? answer : 'Done successfully');
const typesAlone: Write = (channels) => (Array.isArray(channels) ? channels.map(({ type }) => type) : channels);

const unlessNone: Write = (quantity) => quantity || undefined;
const isIncluded = (levels: unknown) =>
  Array.isArray(levels) && levels.some(({ actionCodes }) => actionCodes?.includes('NO'));

const leftOut: Write = () => undefined;
const unlessEmpty: Write = (list) => (Array.isArray(list) && list.length === 0 ? undefined : list);
const singleAsText: Write = (list) => (Array.isArray(list) && list.length === 1 ? String(list[0]) : list);
const firstAlone: Write = (list) => (Array.isArray(list) ? list.slice(0, 1) : list);
const inReverse: Write = (list) => (Array.isArray(list) ? list.toReversed() : list);
const linesAlone: Write = (value) => ({ items: Object(value).items });

/**
 * What servers are likely to write otherwise than the sandbox does. A row has the start of the routes, the members' names,
 * and how these are written then. A member counts however deep it lies. '' is every route, and the answer itself.
 */
export const OTHER_FORMS: OtherForm[] = [
  // Amounts are texts.
  ['', 'price defaultPrice promoPrice happyHourPrice amount total subTotal tax discountedPrice', asAmount],

  // A gift card's balance is an amount where the sandbox has a record, and the other way round.
  ['GET /wallet/cards', 'balance', otherBalance],
  ['POST /gift-card', 'balance', otherBalance],

  // A dish is among its own sizes.
  ['GET /menu/products', 'relatedProducts', (sizes, { id }) => [id, ...(Array.isArray(sizes) ? sizes : [])]],

  // An ingredient is priced only where it is offered, and has no maximum of its own unless it is fixed: it is left out, or 0.
  // What comes with a dish has the quantity 1, also if it has levels.
  ['GET /menu/products', 'defaultPrice', (price, { categoryIds, tags }) => (categoryIds || tags ? price : undefined)],
  [
    'GET /menu/products',
    'defaultQuantity',
    (quantity, { modifierItems }) => (isIncluded(modifierItems) ? 1 : quantity),
  ],
  ['GET /menu/products', 'defaultQuantity minQuantity freeQuantity', unlessNone],
  [
    'GET /menu/products',
    'maxQuantity',
    (most, { modifierProductId, minQuantity, price }) =>
      modifierProductId && !minQuantity ? (price ? 0 : undefined) : most,
  ],

  // What isn't there is an empty text or list, a 0 or the year 1.
  ['GET /menu/products', 'products', withEmpty({ products: [] })],
  ['GET /menu/products', 'modifierItems', withEmpty({ actionCodes: [] })],
  ['GET /menu/products', '', besideEmptyCategories],
  ['GET /customer/account/rewards', 'offers', withEmpty({ redemptionDate: '0001-01-01T00:00:00' })],
  ['GET /stores', 'MaxOrderTotalAmount', () => ({ value: 0 })],
  ['POST /bag/tally', 'items', withEmpty({ priceType: '' })],

  // Products have their ids only as their keys, and groups name a topping that isn't among them.
  ['GET /menu/products', 'products', withoutIds],
  ['GET /menu/products', 'modifiers', withUnknownTopping],

  ['GET /appVersion', 'config', switchesAsTexts],
  ['GET /menu/products', 'textColor', () => 0],
  ['GET /customer/account/preferences', 'customerFavLabel', () => 7],
  ['', 'caloriesLegal', asPlainText],

  // Only the happy hours of a restaurant are not its opening hours.
  ['', 'hours', (hours, { serviceType }) => (serviceType === 'HAPPY_HOUR' ? hours : undefined)],
  ['GET /menu/products', 'displayName parentName categoryName description name', asHtml],
  ['GET /menu/products', 'calories', withUnit('Cal')],
  ['GET /stores', 'displayName addressLine1', asHtml],
  ['GET /customer/account/rewards', 'name description terms title', asHtml],
  ['', 'dayOfWeek', inCapitals],

  // The discount of a bag has the lines alone, and the tills have a code of their own for an automatic one.
  ['POST /customer/account/discount', '', linesAlone],
  ['POST /guest/discount', '', linesAlone],
  ['', 'code', (code, { autoDiscount, posDiscountId }) => (autoDiscount ? posDiscountId : code)],

  // A price names the promo code's discount by the code alone, has a minus before each saving, and tips in "USD".
  ['POST /bag/tally', 'code', (code, { promocode }) => promocode ?? code],
  ['POST /bag/tally', 'promocode', leftOut],
  ['POST /bag/tally', 'amount', savingWithMinus],
  ['POST /bag/tally', 'currency', () => 'USD'],

  // The customer's certificates have the catalog's names.
  ['GET /customer/account/rewards', 'certificates', underOneNumber],

  // A pickup option has nothing but its kind.
  ['GET /contentful', 'title description image', (value, { serviceType }) => (serviceType ? undefined : value)],

  // Favorites have no hash. Past orders have no empty lists, no time of the hand-over, and no amount but the total.
  ['GET /customer/account/preferences', 'favHashCode', leftOut],
  ['GET /order', 'modifierGroups childItems discounts fees', unlessEmpty],
  ['GET /order', 'pickupTime startTime subTotal tax', leftOut],
  // Who has no favorites, points or orders gets no list.
  ['GET /customer/account', '', nullIfEmpty],
  ['GET /order/history', '', nullIfEmpty],

  // An answer that has nothing to tell says so in words.
  ['PUT', '', inWords],
  ['PATCH', '', inWords],
  ['DELETE', '', inWords],
  ['POST /notification', '', inWords],
  ['POST /customer', '', inWords],

  ['GET /retrieveCustomerinfo', 'createdDate', inMilliseconds],
  ['GET /retrieveCustomerinfo', 'marketing', typesAlone],
  ['GET /wallet/cards', 'expiryMonth expiryYear', inTwoDigits],
  ['', 'instructions', singleAsText],

  // The address of a card form goes by one name alone, or stands only in the markup that frames it.
  ['POST /wallet/init', 'iframeURL iframePayload', leftOut],
  ['POST /payment', 'iframeURL hostedPageUrl', leftOut],

  // A gift card has one key, and its number comes before the name.
  ['POST /gateway/forms', 'paymentKeys', firstAlone],
  ['POST /gateway/forms', 'attributes', inReverse],
];
