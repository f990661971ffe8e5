import { isRecord } from '../../rules/values/isRecord';
import { color, richText } from './contentParsers';
import {
  chainParsers,
  dateOrTime,
  displayString,
  fieldsOfType,
  isNonEmptyObject,
  listOf,
  mapOf,
  nonEmptyList,
  number,
  type Parser,
  positiveNumber,
  preprocess,
  recordOf,
  records,
  strictListOf,
  strictRecord,
  string,
  strings,
} from './parsers';
import { offersParser } from './rewardParsers';

/** Converts a weekday to capitals, such as "MONDAY", because the app compares weekdays in this form. */
const weekdayInCapitals: Parser = (name) => (typeof name === 'string' ? name.toUpperCase() : undefined);

const validityEntries = listOf(
  strictRecord({ dayOfTheWeek: listOf(weekdayInCapitals), value: dateOrTime }, 'dayOfTheWeek', 'value'),
);
const validityIntervals = listOf(strictRecord(fieldsOfType(validityEntries, 'Date', 'Time')));

// Modifiers can contain modifiers. This must be a function, because `modifierItemFields` isn't defined yet.
const modifierItem: Parser = (...args) => modifierItemFields(...args);
const modifierItems = strictListOf(modifierItem);
const modifierGroups = strictListOf(
  chainParsers(
    strictRecord({ productGroupId: string, modifierItems }),
    // Parse a group's `maxQuantity` with `number`, which keeps 0. `positiveNumber` would remove the 0, and the customer
    // could choose any number of items.
    recordOf(fieldsOfType(number, 'minQuantity', 'maxQuantity', 'freeQuantity')),
  ),
);
const modifierItemFields = chainParsers(
  strictRecord({
    modifierProductId: string,
    ...fieldsOfType(number, 'price', 'defaultQuantity'),
    actionCodes: nonEmptyList(strings),
    modifierItems,
    modifiers: modifierGroups,
  }),
  // For an ingredient, a `maxQuantity` of 0 means no limit, so `positiveNumber` removes it.
  recordOf({ ...fieldsOfType(number, 'minQuantity', 'sequence'), maxQuantity: positiveNumber }),
);

/** Makes sure that the value exists under both names, because some servers send it under only one of them. */
const underBothNames = (fields: Record<string, unknown>, one: string, other: string) => ({
  ...fields,
  [one]: fields[one] ?? fields[other],
  [other]: fields[other] ?? fields[one],
});

const comboProduct = chainParsers(strictRecord({ id: string }), recordOf({ price: number }));

/** A product that the customer can choose in a combo, or a group of such products. */
const comboChoice = preprocess(
  ({ products, ...choice }) =>
    // Keep `products` only for groups. Some servers send an empty `products` for a single product, which would then
    // look like a group.
    isNonEmptyObject(products) || choice.groupId ? underBothNames({ ...choice, products }, 'id', 'groupId') : choice,
  chainParsers(
    strictRecord({ ...fieldsOfType(string, 'id', 'groupId'), products: listOf(comboProduct) }, 'id'),
    recordOf({ price: number }),
  ),
);
const comboPlaces = strictListOf(
  chainParsers(
    strictRecord({ products: strictListOf(comboChoice) }, 'products'),
    recordOf({ defaultProductId: string, displayName: displayString }),
  ),
);

/** Removes the product's own id from `relatedProducts`, because this list should contain only its other sizes. */
function withOtherSizes(product: Record<string, unknown>) {
  const { id, relatedProducts } = product;
  if (!Array.isArray(relatedProducts)) return product;
  return { ...product, relatedProducts: relatedProducts.filter((size) => String(size) !== String(id)) };
}

/** A choice such as "No Ice" never runs out, even if the restaurant has marked it as sold out. */
const withEndlessRefusals = (product: Record<string, unknown>) =>
  product.withoutAnything === true ? { ...product, isAvailable: true } : product;

/** "1,250 Cal" becomes "1250". */
const calories: Parser = (value, reportOmitted) => {
  const written = string(value, reportOmitted);
  return typeof written === 'string' ? written.replace(/,|\s*(cal|kcal|calories)\.?$/gi, '') : undefined;
};

const productFields = chainParsers(
  strictRecord(
    {
      id: string,
      defaultPrice: number,
      ...fieldsOfType(modifierGroups, 'modifiers', 'condiments'),
      childProducts: comboPlaces,
    },
    'id',
  ),
  recordOf({
    ...fieldsOfType(displayString, 'displayName', 'parentName', 'description', 'heatIndexName'),
    size: string,
    ...fieldsOfType(strings, 'upgradeProducts', 'categoryIds', 'relatedProducts', 'optionProducts'),
    relatedItems: recordOf(fieldsOfType(string, 'reg', 'onSide', 'extra')),
    ...fieldsOfType(number, 'promoPrice', 'happyHourPrice', 'heatIndex'),
    nutritionData: recordOf({
      calories,
      calorieRange: recordOf(fieldsOfType(number, 'min', 'max')),
      nutritionalFacts: records,
      ...fieldsOfType(displayString, 'allergicInformation', 'ingredientStatement'),
    }),
    validityIntervals,
  }),
);
const product = preprocess((sent) => withEndlessRefusals(withOtherSizes(sent)), productFields);

const categoryProducts = listOf(
  // A product without `isVisible` is visible.
  preprocess((entry) => ({ isVisible: true, ...entry }), recordOf({ id: string, displayName: displayString }, 'id')),
);
const categories = listOf(
  preprocess(
    // `title` and `categoryName` mean the same, and so do `id` and `categoryId`. If the back end omits one of a pair,
    // copy the other.
    (category) => underBothNames(underBothNames(category, 'id', 'categoryId'), 'categoryName', 'title'),
    recordOf({
      ...fieldsOfType(string, 'id', 'categoryId', 'parentCategoryId', 'nameInUrl'),
      ...fieldsOfType(displayString, 'categoryName', 'title', 'taglineHeading', 'taglineDescription'),
      categoryIdList: strings,
      products: categoryProducts,
      subcategories: listOf(recordOf({ name: displayString, products: categoryProducts })),
      topSections: listOf(
        recordOf(fieldsOfType(displayString, 'title', 'description', 'viewDetailsTitle', 'legalMessage')),
      ),
      validityIntervals,
      metadata: recordOf({ DEFAULT_REASON: number }),
    }),
  ),
);

/** Adds the missing `id` to products. In the menu, a product's key is its id. */
const withIds = (products: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(products).map(([id, sent]) => [id, isRecord(sent) && !('id' in sent) ? { ...sent, id } : sent]),
  );

const menuFields = {
  products: preprocess(withIds, mapOf(product)),
  ...fieldsOfType(categories, 'categories', 'topPicks'),
  ...fieldsOfType(mapOf(recordOf({ name: displayString })), 'productGroups', 'itemGroups'),
  sizeGroups: mapOf(recordOf({ name: displayString, sequence: number })),
  productSizeIcons: mapOf(recordOf()),
  badges: listOf(
    chainParsers(
      strictRecord({ itemIds: strings }, 'itemIds'),
      recordOf({ displayText: displayString, ...fieldsOfType(color, 'textColor', 'backgroundColor') }),
    ),
  ),
  infoBanner: recordOf(fieldsOfType(displayString, 'title', 'header', 'description')),
  caloriesLegal: richText,
  autoDiscounts: offersParser,
};

/**
 * Removes an empty field of `mappedCategories` if the menu has the same field. Otherwise, `createMenuLoader` would
 * replace the menu's field with the empty one.
 */
function withoutEmptyReplacements(menu: Record<string, unknown>) {
  if (!isRecord(menu.mappedCategories)) return menu;
  const replacing = Object.entries(menu.mappedCategories).filter(
    ([name, value]) => !isRecord(value) || isNonEmptyObject(value) || !menu[name],
  );
  return { ...menu, mappedCategories: Object.fromEntries(replacing) };
}

export const menuParser = preprocess(
  withoutEmptyReplacements,
  recordOf({ ...menuFields, mappedCategories: recordOf(menuFields) }, 'products'),
);
