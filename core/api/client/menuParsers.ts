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

/** The app compares weekdays in this form, such as "MONDAY". */
const weekdayInCapitals: Parser = (name) => (typeof name === 'string' ? name.toUpperCase() : undefined);

const validityEntries = listOf(
  strictRecord({ dayOfTheWeek: listOf(weekdayInCapitals), value: dateOrTime }, 'dayOfTheWeek', 'value'),
);
const validityIntervals = listOf(strictRecord(fieldsOfType(validityEntries, 'Date', 'Time')));

// A function, because modifiers can contain modifiers, and `modifierItemFields` is only defined below.
const modifierItem: Parser = (...args) => modifierItemFields(...args);
const modifierItems = strictListOf(modifierItem);
const modifierGroups = strictListOf(
  chainParsers(
    strictRecord({ productGroupId: string, modifierItems }),
    // `positiveNumber` would remove a group's `maxQuantity` of 0, and customers could choose any number of items.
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

/** Some servers send the value under only one of the two names. */
const underBothNames = (fields: Record<string, unknown>, one: string, other: string) => ({
  ...fields,
  [one]: fields[one] ?? fields[other],
  [other]: fields[other] ?? fields[one],
});

const comboProduct = chainParsers(strictRecord({ id: string }), recordOf({ price: number }));

/** A product that the customer can choose in a combo, or a group of such products. */
const comboChoice = preprocess(
  ({ products, ...choice }) =>
    // Some servers send an empty `products` for a single product, which would then look like a group.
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

/** `relatedProducts` should only contain the product's other sizes. */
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
    // `title` and `categoryName` mean the same, and so do `id` and `categoryId`. The back end may omit one of a pair.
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

/** In the menu, a product's key is its id. */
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

/** Deletes empty fields of `mappedCategories`, or `createMenuLoader` would copy them over the menu's own fields. */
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
