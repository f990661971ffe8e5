/**
 * A function that changes a field of a response. It gets the field's value and the object that contains the field, and
 * returns the new value. `undefined` omits the field.
 */
type Write = (value: unknown, record: Record<string, unknown>) => unknown;

/**
 * A change of some responses: the start of their routes, the names of the fields, and the function that changes these
 * fields.
 */
export type OtherForm = [routeStart: string, names: string, write: Write];

/** Renames `number` to `certificateNumber`, which is its name in the rewards catalog. */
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
 * Makes an amount negative if it is a discount. The object that contains a discount also has the field `applied`, or
 * `menuItemId` if it is the part for a single line or fee.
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
 * Returns a function that changes each entry of a list. Other values stay unchanged, because some objects have a field
 * with the same name as the list.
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
 * Adds an unknown topping to each group. Empty groups stay empty, because they mean that there is nothing to choose.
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
 * The changes that give responses the formats that real servers are likely to use. Each row has the start of the
 * routes, the names of the fields, and the function that changes them. Fields are changed at any depth. An empty string
 * means all routes, or the whole response.
 */
export const OTHER_FORMS: OtherForm[] = [
  // Amounts are strings.
  ['', 'price defaultPrice promoPrice happyHourPrice amount total subTotal tax discountedPrice', asAmount],

  // A gift card's balance is a string where the sandbox sends an object, and an object where it sends a number.
  ['GET /wallet/cards', 'balance', otherBalance],
  ['POST /gift-card', 'balance', otherBalance],

  // A dish's list of sizes contains the dish itself.
  ['GET /menu/products', 'relatedProducts', (sizes, { id }) => [id, ...(Array.isArray(sizes) ? sizes : [])]],

  // An ingredient has a price only in the modifier groups, and not as a product. Its maximum is missing or 0, unless it
  // can't be removed. Ingredients that a dish contains have the quantity 1, even if they have intensities.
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

  // Instead of omitting a field, as the sandbox does, send an empty value: an empty string or list, 0, or a date in the
  // year 1.
  ['GET /menu/products', 'products', withEmpty({ products: [] })],
  ['GET /menu/products', 'modifierItems', withEmpty({ actionCodes: [] })],
  ['GET /menu/products', '', besideEmptyCategories],
  ['GET /customer/account/rewards', 'offers', withEmpty({ redemptionDate: '0001-01-01T00:00:00' })],
  ['GET /stores', 'MaxOrderTotalAmount', () => ({ value: 0 })],
  ['POST /bag/tally', 'items', withEmpty({ priceType: '' })],

  // Products have no `id` field, because their keys are their ids. Groups contain a topping that the menu doesn't have.
  ['GET /menu/products', 'products', withoutIds],
  ['GET /menu/products', 'modifiers', withUnknownTopping],

  ['GET /appVersion', 'config', switchesAsTexts],
  ['GET /menu/products', 'textColor', () => 0],
  ['GET /customer/account/preferences', 'customerFavLabel', () => 7],
  ['', 'caloriesLegal', asPlainText],

  // Of a restaurant's services, only the happy hour has hours. The others, such as pickup, omit them, because they are
  // open as long as the restaurant.
  ['', 'hours', (hours, { serviceType }) => (serviceType === 'HAPPY_HOUR' ? hours : undefined)],
  ['GET /menu/products', 'displayName parentName categoryName description name', asHtml],
  ['GET /menu/products', 'calories', withUnit('Cal')],
  ['GET /stores', 'displayName addressLine1', asHtml],
  ['GET /customer/account/rewards', 'name description terms title', asHtml],
  ['', 'dayOfWeek', inCapitals],

  // The discount response only contains the lines. An automatic discount's code is the discount's id at the
  // restaurants' tills (`posDiscountId`).
  ['POST /customer/account/discount', '', linesAlone],
  ['POST /guest/discount', '', linesAlone],
  ['', 'code', (code, { autoDiscount, posDiscountId }) => (autoDiscount ? posDiscountId : code)],

  // In the price of a bag, a promo code is only in the field `code`, discounts are negative, and tips have the currency
  // "USD".
  ['POST /bag/tally', 'code', (code, { promocode }) => promocode ?? code],
  ['POST /bag/tally', 'promocode', leftOut],
  ['POST /bag/tally', 'amount', savingWithMinus],
  ['POST /bag/tally', 'currency', () => 'USD'],

  // The customer's certificates have the same field names as those in the rewards catalog.
  ['GET /customer/account/rewards', 'certificates', underOneNumber],

  // Pickup options have no title, description and image.
  ['GET /contentful', 'title description image', (value, { serviceType }) => (serviceType ? undefined : value)],

  // Favorites have no hash. Past orders have no empty lists, no pickup time, and only the total amount.
  ['GET /customer/account/preferences', 'favHashCode', leftOut],
  ['GET /order', 'modifierGroups childItems discounts fees', unlessEmpty],
  ['GET /order', 'pickupTime startTime subTotal tax', leftOut],
  // If there are no favorites, points or orders, the response is `null` and not an empty list.
  ['GET /customer/account', '', nullIfEmpty],
  ['GET /order/history', '', nullIfEmpty],

  // Responses without data are a sentence, such as "Done successfully".
  ['PUT', '', inWords],
  ['PATCH', '', inWords],
  ['DELETE', '', inWords],
  ['POST /notification', '', inWords],
  ['POST /customer', '', inWords],

  ['GET /retrieveCustomerinfo', 'createdDate', inMilliseconds],
  ['GET /retrieveCustomerinfo', 'marketing', typesAlone],
  ['GET /wallet/cards', 'expiryMonth expiryYear', inTwoDigits],
  ['', 'instructions', singleAsText],

  // The URL of a card form is only in `hostedPageUrl`, or for a payment, only in the markup in `iframePayload`.
  ['POST /wallet/init', 'iframeURL iframePayload', leftOut],
  ['POST /payment', 'iframeURL hostedPageUrl', leftOut],

  // Payment forms return a single payment key, even for a gift card, and attributes in reverse order.
  ['POST /gateway/forms', 'paymentKeys', firstAlone],
  ['POST /gateway/forms', 'attributes', inReverse],
];
