/** Returns the new value of a field in `record`, or `undefined` to omit the field. */
type Write = (value: unknown, record: Record<string, unknown>) => unknown;

/** `names` lists fields at any depth, such as 'title image'. With '', `write` gets the whole response. */
export type ResponseChange = [routeStart: string, names: string, write: Write];

const withCertificateNumber: Write = (certificates) =>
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

const negativeIfDiscount: Write = (amount, { applied, menuItemId }) => {
  const isDiscount = applied || menuItemId;
  return isDiscount ? `-${amount}` : amount;
};

const inCapitals: Write = (value) => String(value).toUpperCase();
const inMilliseconds: Write = (value) => Date.parse(String(value));
const inTwoDigits: Write = (value) => String(value).slice(-2).padStart(2, '0');
const asHtml: Write = (value) => (typeof value === 'string' ? `<p>${value.replaceAll('&', '&amp;')}</p>` : value);
const asPlainText: Write = (value) =>
  JSON.stringify(value)
    .match(/(?<="value":")[^"]+/g)
    ?.join('');

const mapIfList =
  (write: (entry: Record<string, unknown>) => Record<string, unknown>): Write =>
  (value) =>
    Array.isArray(value) ? value.map(write) : value;

/** `withEmpty({ products: [] })` adds `products: []` to a list's entries without `products`. */
const withEmpty = (empty: Record<string, unknown>) => mapIfList((entry) => ({ ...empty, ...entry }));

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

/** The menu's `products` lack this topping, to test how the app handles an unknown product. */
const withUnknownTopping = mapIfList((group) => {
  const toppings = Object(group.modifierItems);
  // The app ignores empty groups. With an unknown topping, it could require a choice that nobody can make.
  return toppings.length > 0 ? { ...group, modifierItems: [...toppings, { modifierProductId: 1, price: 1 }] } : group;
});

/** Moves the categories to the top level of the menu, and leaves an empty list at their old place. */
const besideEmptyCategories: Write = (menu) => {
  const { mappedCategories, ...content } = Object(menu);
  return { ...content, ...mappedCategories, mappedCategories: { categories: [] } };
};
/** Also replaces an object that contains only an empty list. */
const nullIfEmpty: Write = (answer) => (/^({"\w+":)?\[\]}?$/.test(JSON.stringify(answer)) ? null : answer);
const inWords: Write = (answer) => (Object.keys(Object(answer)).length > 0 ? answer : 'Done successfully');
const typesAlone: Write = (channels) => (Array.isArray(channels) ? channels.map(({ type }) => type) : channels);

const unlessNone: Write = (quantity) => quantity || undefined;
const isIngredient = ({ categoryIds, tags }: Record<string, unknown>) => !categoryIds && !tags;
/** The menu offers the amount "No" only for ingredients that the dish contains by default. */
const isInDishByDefault = (levels: unknown) =>
  Array.isArray(levels) && levels.some(({ actionCodes }) => actionCodes?.includes('NO'));

const leftOut: Write = () => undefined;
const unlessEmpty: Write = (list) => (Array.isArray(list) && list.length === 0 ? undefined : list);
const singleAsText: Write = (list) => (Array.isArray(list) && list.length === 1 ? String(list[0]) : list);
const onlyFirst: Write = (list) => (Array.isArray(list) ? list.slice(0, 1) : list);
const inReverse: Write = (list) => (Array.isArray(list) ? list.toReversed() : list);
const linesAlone: Write = (value) => ({ items: Object(value).items });

/** Formats that real servers may use. `answers.setOther(true)` turns on all of these changes. */
export const FORMAT_CHANGES: ResponseChange[] = [
  ['', 'price defaultPrice promoPrice happyHourPrice amount total subTotal tax discountedPrice', asAmount],

  // The app must accept numbers, strings, and objects such as `{ value: 5 }`.
  ['GET /wallet/cards', 'balance', otherBalance],
  ['POST /gift-card', 'balance', otherBalance],

  // By default, this list contains only the dish's other sizes, and not the dish itself.
  ['GET /menu/products', 'relatedProducts', (sizes, { id }) => [id, ...(Array.isArray(sizes) ? sizes : [])]],

  // Without this price, the app must use the one in the modifier group.
  ['GET /menu/products', 'defaultPrice', (price, product) => (isIngredient(product) ? undefined : price)],

  [
    'GET /menu/products',
    'defaultQuantity',
    (quantity, { modifierItems }) => (isInDishByDefault(modifierItems) ? 1 : quantity),
  ],
  ['GET /menu/products', 'defaultQuantity minQuantity freeQuantity', unlessNone],
  [
    'GET /menu/products',
    'maxQuantity',
    (most, { modifierProductId, minQuantity, price }) => {
      const isOptionalIngredient = modifierProductId && !minQuantity;
      if (!isOptionalIngredient) return most;
      // Both 0 and a missing `maxQuantity` mean "no limit". Which ingredients get 0 doesn't matter.
      return Number(price) > 0 ? 0 : undefined;
    },
  ],

  // The app must treat empty values, such as `[]` or 0, like missing fields.
  ['GET /menu/products', 'products', withEmpty({ products: [] })],
  ['GET /menu/products', 'modifierItems', withEmpty({ actionCodes: [] })],
  ['GET /menu/products', '', besideEmptyCategories],
  ['GET /customer/account/rewards', 'offers', withEmpty({ redemptionDate: '0001-01-01T00:00:00' })],
  ['GET /stores', 'MaxOrderTotalAmount', () => ({ value: 0 })],
  ['POST /bag/tally', 'items', withEmpty({ priceType: '' })],

  // Without an `id`, the app must use the product's key in `products`, which is the same id.
  ['GET /menu/products', 'products', withoutIds],
  ['GET /menu/products', 'modifiers', withUnknownTopping],

  ['GET /appVersion', 'config', switchesAsTexts],
  ['GET /menu/products', 'textColor', () => 0],
  ['GET /customer/account/preferences', 'customerFavLabel', () => 7],
  ['', 'caloriesLegal', asPlainText],

  // Without the hours of pickup, for example, the app must use the opening hours. Happy hour needs its own hours.
  ['', 'hours', (hours, { serviceType }) => (serviceType === 'HAPPY_HOUR' ? hours : undefined)],
  ['GET /menu/products', 'displayName parentName categoryName description name', asHtml],
  ['GET /menu/products', 'calories', withUnit('Cal')],
  ['GET /stores', 'displayName addressLine1', asHtml],
  ['GET /customer/account/rewards', 'name description terms title', asHtml],
  ['', 'dayOfWeek', inCapitals],

  // Send only the lines of the discounted bag, and no totals.
  ['POST /customer/account/discount', '', linesAlone],
  ['POST /guest/discount', '', linesAlone],
  // `posDiscountId` is the id that the restaurants' cash registers (POS) use.
  ['', 'code', (code, { autoDiscount, posDiscountId }) => (autoDiscount ? posDiscountId : code)],

  ['POST /bag/tally', 'code', (code, { promocode }) => promocode ?? code],
  ['POST /bag/tally', 'promocode', leftOut],

  ['POST /bag/tally', 'amount', negativeIfDiscount],
  ['POST /bag/tally', 'currency', () => 'USD'],

  ['GET /customer/account/rewards', 'certificates', withCertificateNumber],

  // Leave out the texts and pictures of pickup options. These records have a `serviceType`.
  ['GET /contentful', 'title description image', (value, { serviceType }) => (serviceType ? undefined : value)],

  ['GET /customer/account/preferences', 'favHashCode', leftOut],
  ['GET /order', 'modifierGroups childItems discounts fees', unlessEmpty],

  ['GET /order', 'pickupTime startTime subTotal tax', leftOut],
  ['GET /customer/account', '', nullIfEmpty],
  ['GET /order/history', '', nullIfEmpty],

  ['PUT', '', inWords],
  ['PATCH', '', inWords],
  ['DELETE', '', inWords],
  ['POST /notification', '', inWords],
  ['POST /customer', '', inWords],

  ['GET /retrieveCustomerinfo', 'createdDate', inMilliseconds],
  ['GET /retrieveCustomerinfo', 'marketing', typesAlone],
  ['GET /wallet/cards', 'expiryMonth expiryYear', inTwoDigits],
  ['', 'instructions', singleAsText],

  // By default, three fields contain the payment form's URL. Without these two, the app must use the third.
  ['POST /wallet/init', 'iframeURL iframePayload', leftOut],
  ['POST /payment', 'iframeURL hostedPageUrl', leftOut],

  ['POST /gateway/forms', 'paymentKeys', onlyFirst],
  ['POST /gateway/forms', 'attributes', inReverse],
];
