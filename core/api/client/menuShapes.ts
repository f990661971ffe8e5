import { htmlToText } from '../../rules/values/htmlToText';
import { offers } from './rewardShapes';
import {
  all,
  both,
  listOf,
  mapOf,
  number,
  partial,
  record,
  records,
  type Shape,
  shownText,
  text,
  texts,
  time,
  unified,
  wholeListOf,
} from './shape';

/** Validity is read by "MONDAY". */
const weekdayInCapitals: Shape = (name) => (typeof name === 'string' ? name.toUpperCase() : undefined);

const validityEntries = listOf(
  record({ dayOfTheWeek: listOf(weekdayInCapitals), value: time }, 'dayOfTheWeek', 'value'),
);
const validityIntervals = listOf(record(all(validityEntries, 'Date', 'Time')));

// Modifiers, combo places and priced lines nest, so their shapes are functions that can name each other.
const modifierItem: Shape = (...args) => modifierItemFields(...args);
const modifierItems = wholeListOf(modifierItem);
const modifierGroups = wholeListOf(
  both(
    record({ productGroupId: text, modifierItems }),
    partial(all(number, 'minQuantity', 'maxQuantity', 'freeQuantity')),
  ),
);
const modifierItemFields = both(
  record({
    modifierProductId: text,
    ...all(number, 'price', 'defaultQuantity'),
    actionCodes: texts,
    modifierItems,
    modifiers: modifierGroups,
  }),
  partial(all(number, 'minQuantity', 'maxQuantity', 'sequence')),
);

/** Some servers send a value under one of these names, and some under both. */
const underBothNames = (fields: Record<string, unknown>, one: string, other: string) => ({
  ...fields,
  [one]: fields[one] ?? fields[other],
  [other]: fields[other] ?? fields[one],
});

const comboProduct = both(record({ id: text }), partial({ price: number }));

/** A product, or a group of them. */
const comboChoice = unified(
  (choice) => (choice.products ? underBothNames(choice, 'id', 'groupId') : choice),
  both(record({ ...all(text, 'id', 'groupId'), products: listOf(comboProduct) }, 'id'), partial({ price: number })),
);
const comboPlaces = wholeListOf(
  both(
    record({ products: wholeListOf(comboChoice) }, 'products'),
    partial({ defaultProductId: text, displayName: shownText }),
  ),
);

/** Some servers name a dish among its own sizes. */
function withOtherSizes(product: Record<string, unknown>) {
  const { id, relatedProducts } = product;
  if (!Array.isArray(relatedProducts)) return product;
  return { ...product, relatedProducts: relatedProducts.filter((size) => String(size) !== String(id)) };
}

/** "1,250 Cal" is "1250". */
const calories: Shape = (value, reportLeftOut) => {
  const written = text(value, reportLeftOut);
  return typeof written === 'string' ? written.replace(/,|\s*(cal|kcal|calories)\.?$/gi, '') : undefined;
};

const productFields = both(
  record(
    {
      id: text,
      defaultPrice: number,
      ...all(modifierGroups, 'modifiers', 'condiments'),
      childProducts: comboPlaces,
    },
    'id',
  ),
  partial({
    ...all(shownText, 'displayName', 'parentName', 'description', 'heatIndexName'),
    size: text,
    ...all(texts, 'upgradeProducts', 'categoryIds', 'relatedProducts', 'optionProducts'),
    relatedItems: partial(all(text, 'reg', 'onSide', 'extra')),
    ...all(number, 'promoPrice', 'happyHourPrice', 'heatIndex'),
    nutritionData: partial({
      calories,
      calorieRange: partial(all(number, 'min', 'max')),
      nutritionalFacts: records,
      ...all(shownText, 'allergicInformation', 'ingredientStatement'),
    }),
    validityIntervals,
  }),
);
const product = unified(withOtherSizes, productFields);

const categoryProducts = listOf(
  // Only a false hides it.
  unified((entry) => ({ isVisible: true, ...entry }), partial({ id: text, displayName: shownText }, 'id')),
);
const categories = listOf(
  unified(
    // The top picks may have a title in place of a category's name.
    (category) => underBothNames(underBothNames(category, 'id', 'categoryId'), 'categoryName', 'title'),
    partial({
      ...all(text, 'id', 'categoryId', 'parentCategoryId', 'nameInUrl'),
      ...all(shownText, 'categoryName', 'title', 'taglineHeading', 'taglineDescription'),
      categoryIdList: texts,
      products: categoryProducts,
      subcategories: listOf(partial({ name: shownText, products: categoryProducts })),
      topSections: listOf(partial(all(shownText, 'title', 'description', 'viewDetailsTitle', 'legalMessage'))),
      validityIntervals,
      metadata: partial({ DEFAULT_REASON: number }),
    }),
  ),
);

/** The calorie statement of the menu may be a plain text. */
const calorieStatement: Shape = (value) => {
  if (typeof value !== 'string') return value;
  const content = [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: htmlToText(value) }] }];
  return { nodeType: 'document', content };
};

export const menuFields = {
  products: mapOf(product),
  ...all(categories, 'categories', 'topPicks'),
  ...all(mapOf(partial({ name: shownText })), 'productGroups', 'itemGroups'),
  sizeGroups: mapOf(partial({ name: shownText, sequence: number })),
  productSizeIcons: mapOf(record()),
  badges: listOf(both(record({ itemIds: texts }, 'itemIds'), partial({ displayText: shownText }))),
  infoBanner: partial(all(shownText, 'title', 'header', 'description')),
  caloriesLegal: calorieStatement,
  autoDiscounts: offers,
};
