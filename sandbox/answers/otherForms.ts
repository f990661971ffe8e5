/**
 * A function that changes a field of a response. It gets the field's value and the object that contains the field, and
 * returns the new value. `undefined` omits the field.
 */
type Write = (value: unknown, record: Record<string, unknown>) => unknown;

/**
 * A change to responses. `write` changes each field in `names` (separated by spaces) if the response's route starts
 * with `routeStart`, such as "GET /stores".
 */
export type ResponseChange = [routeStart: string, names: string, write: Write];

/** Renames the field `number` of each certificate to `certificateNumber`, its name in the rewards catalog. */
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

/**
 * Makes the amount of a discount negative. Only discounts have the field `applied`, and only their parts, for a single
 * dish or fee, have `menuItemId`.
 */
const savingWithMinus: Write = (amount, { applied, menuItemId }) => (applied || menuItemId ? `-${amount}` : amount);

const inCapitals: Write = (value) => String(value).toUpperCase();
const inMilliseconds: Write = (value) => Date.parse(String(value));
const inTwoDigits: Write = (value) => String(value).slice(-2).padStart(2, '0');
const asHtml: Write = (value) => (typeof value === 'string' ? `<p>${value.replaceAll('&', '&amp;')}</p>` : value);
const asPlainText: Write = (value) =>
  JSON.stringify(value)
    .match(/(?<="value":")[^"]+/g)
    ?.join('');

/**
 * Returns a function that changes each entry of a list. It returns other values unchanged, because a field such as
 * `products` is a list in some places and an object in others.
 */
const each =
  (write: (entry: Record<string, unknown>) => Record<string, unknown>): Write =>
  (value) =>
    Array.isArray(value) ? value.map(write) : value;

/** Adds these fields to each entry that lacks them. */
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

/**
 * Adds a topping that isn't in the menu's `products` to each modifier group. Empty groups stay empty, because they mean
 * that there is nothing to choose.
 */
const withUnknownTopping = each((group) => {
  const toppings = Object(group.modifierItems);
  return toppings.length > 0 ? { ...group, modifierItems: [...toppings, { modifierProductId: 1, price: 1 }] } : group;
});

/** Moves the categories to the top level of the menu, and leaves an empty list at their old place. */
const besideEmptyCategories: Write = (menu) => {
  const { mappedCategories, ...content } = Object(menu);
  return { ...content, ...mappedCategories, mappedCategories: { categories: [] } };
};
/** Replaces an empty list by `null`, and also an object that contains only an empty list. */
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
 * The formats that real servers are likely to use. The row `['GET /stores', 'displayName', asHtml]` changes each
 * `displayName`, at any depth, in the responses of all routes that start with "GET /stores". An empty route means all
 * routes, and an empty name means the whole response.
 */
export const OTHER_FORMS: ResponseChange[] = [
  // Amounts are strings.
  ['', 'price defaultPrice promoPrice happyHourPrice amount total subTotal tax discountedPrice', asAmount],

  // A gift card's balance has another type: `{ value: 5 }` becomes "5", and `5` becomes `{ value: 5 }`.
  ['GET /wallet/cards', 'balance', otherBalance],
  ['POST /gift-card', 'balance', otherBalance],

  // A dish's list of other sizes (`relatedProducts`) also contains the dish itself.
  ['GET /menu/products', 'relatedProducts', (sizes, { id }) => [id, ...(Array.isArray(sizes) ? sizes : [])]],

  // An ingredient has a price only in the modifier groups, and not in the menu's `products`.
  ['GET /menu/products', 'defaultPrice', (price, { categoryIds, tags }) => (categoryIds || tags ? price : undefined)],
  // An ingredient that the dish contains has the quantity 1, even if the customer can choose "No" or "Extra" for it.
  [
    'GET /menu/products',
    'defaultQuantity',
    (quantity, { modifierItems }) => (isIncluded(modifierItems) ? 1 : quantity),
  ],
  ['GET /menu/products', 'defaultQuantity minQuantity freeQuantity', unlessNone],
  // Only ingredients with a minimum keep their maximum. For the others, it is 0 or missing.
  [
    'GET /menu/products',
    'maxQuantity',
    (most, { modifierProductId, minQuantity, price }) =>
      modifierProductId && !minQuantity ? (price ? 0 : undefined) : most,
  ],

  // Instead of omitting a field, as the sandbox does, send an empty value: an empty string or list, 0, or a date in the
  // year 1.
  ['GET /menu/products', 'products', withEmpty({ products: [] })],
  ['GET /menu/products', 'modifierItems', withEmpty({ actionCodes: [] })],
  ['GET /menu/products', '', besideEmptyCategories],
  ['GET /customer/account/rewards', 'offers', withEmpty({ redemptionDate: '0001-01-01T00:00:00' })],
  ['GET /stores', 'MaxOrderTotalAmount', () => ({ value: 0 })],
  ['POST /bag/tally', 'items', withEmpty({ priceType: '' })],

  // Products have no `id` field, because their keys are their ids.
  ['GET /menu/products', 'products', withoutIds],
  // Modifier groups contain a topping that the menu doesn't have.
  ['GET /menu/products', 'modifiers', withUnknownTopping],

  ['GET /appVersion', 'config', switchesAsTexts],
  ['GET /menu/products', 'textColor', () => 0],
  ['GET /customer/account/preferences', 'customerFavLabel', () => 7],
  ['', 'caloriesLegal', asPlainText],

  // Only the happy hour has its own `hours`. For pickup and delivery, the app must use the restaurant's opening hours.
  ['', 'hours', (hours, { serviceType }) => (serviceType === 'HAPPY_HOUR' ? hours : undefined)],
  ['GET /menu/products', 'displayName parentName categoryName description name', asHtml],
  ['GET /menu/products', 'calories', withUnit('Cal')],
  ['GET /stores', 'displayName addressLine1', asHtml],
  ['GET /customer/account/rewards', 'name description terms title', asHtml],
  ['', 'dayOfWeek', inCapitals],

  // The response with a bag's discounts contains only the lines, and no totals.
  ['POST /customer/account/discount', '', linesAlone],
  ['POST /guest/discount', '', linesAlone],
  // An automatic discount's `code` is its id at the restaurants' tills (`posDiscountId`).
  ['', 'code', (code, { autoDiscount, posDiscountId }) => (autoDiscount ? posDiscountId : code)],

  // If a discount has a promo code, the field `code` contains it, and `promocode` is missing.
  ['POST /bag/tally', 'code', (code, { promocode }) => promocode ?? code],
  ['POST /bag/tally', 'promocode', leftOut],
  // Discounts are negative.
  ['POST /bag/tally', 'amount', savingWithMinus],
  ['POST /bag/tally', 'currency', () => 'USD'],

  // The customer's certificates have the field `certificateNumber` instead of `number`.
  ['GET /customer/account/rewards', 'certificates', underOneNumber],

  // Pickup options have no title, description and image.
  ['GET /contentful', 'title description image', (value, { serviceType }) => (serviceType ? undefined : value)],

  ['GET /customer/account/preferences', 'favHashCode', leftOut],
  // Past orders have no empty lists, no pickup time, no subtotal and no tax.
  ['GET /order', 'modifierGroups childItems discounts fees', unlessEmpty],
  ['GET /order', 'pickupTime startTime subTotal tax', leftOut],
  // If the response would only contain an empty list, it is `null`.
  ['GET /customer/account', '', nullIfEmpty],
  ['GET /order/history', '', nullIfEmpty],

  // Instead of an empty object, the response is a sentence, such as "Done successfully".
  ['PUT', '', inWords],
  ['PATCH', '', inWords],
  ['DELETE', '', inWords],
  ['POST /notification', '', inWords],
  ['POST /customer', '', inWords],

  ['GET /retrieveCustomerinfo', 'createdDate', inMilliseconds],
  ['GET /retrieveCustomerinfo', 'marketing', typesAlone],
  ['GET /wallet/cards', 'expiryMonth expiryYear', inTwoDigits],
  ['', 'instructions', singleAsText],

  // If the customer saves a card, the URL of the card form is only in `hostedPageUrl`. If they pay, it is only in the
  // HTML of `iframePayload`.
  ['POST /wallet/init', 'iframeURL iframePayload', leftOut],
  ['POST /payment', 'iframeURL hostedPageUrl', leftOut],

  // A submitted payment form returns only one payment key, even for a gift card, which otherwise has two.
  ['POST /gateway/forms', 'paymentKeys', firstAlone],
  ['POST /gateway/forms', 'attributes', inReverse],
];
