import { isRecord } from '../../rules/values/isRecord';
import { color, richText } from './contentShapes';
import { offers } from './rewardShapes';
import {
  all,
  both,
  filled,
  isFilled,
  listOf,
  mapOf,
  number,
  positive,
  recordOf,
  records,
  type Shape,
  shownText,
  text,
  texts,
  time,
  unified,
  wholeListOf,
  wholeRecord,
} from './shape';

/** Validity is read by "MONDAY". */
const weekdayInCapitals: Shape = (name) => (typeof name === 'string' ? name.toUpperCase() : undefined);

const validityEntries = listOf(
  wholeRecord({ dayOfTheWeek: listOf(weekdayInCapitals), value: time }, 'dayOfTheWeek', 'value'),
);
const validityIntervals = listOf(wholeRecord(all(validityEntries, 'Date', 'Time')));

// Modifiers nest, so their shape is a function that can name itself.
const modifierItem: Shape = (...args) => modifierItemFields(...args);
const modifierItems = wholeListOf(modifierItem);
const modifierGroups = wholeListOf(
  both(
    wholeRecord({ productGroupId: text, modifierItems }),
    recordOf(all(number, 'minQuantity', 'maxQuantity', 'freeQuantity')),
  ),
);
const modifierItemFields = both(
  wholeRecord({
    modifierProductId: text,
    ...all(number, 'price', 'defaultQuantity'),
    actionCodes: filled(texts),
    modifierItems,
    modifiers: modifierGroups,
  }),
  // A group's maximum of 0 closes it, but an ingredient's is none.
  recordOf({ ...all(number, 'minQuantity', 'sequence'), maxQuantity: positive }),
);

/** Some servers send a value under one of these names, and some under both. */
const underBothNames = (fields: Record<string, unknown>, one: string, other: string) => ({
  ...fields,
  [one]: fields[one] ?? fields[other],
  [other]: fields[other] ?? fields[one],
});

const comboProduct = both(wholeRecord({ id: text }), recordOf({ price: number }));

/** A product, or a group of them. Some servers give a product an empty list, too. */
const comboChoice = unified(
  ({ products, ...choice }) =>
    isFilled(products) || choice.groupId ? underBothNames({ ...choice, products }, 'id', 'groupId') : choice,
  both(
    wholeRecord({ ...all(text, 'id', 'groupId'), products: listOf(comboProduct) }, 'id'),
    recordOf({ price: number }),
  ),
);
const comboPlaces = wholeListOf(
  both(
    wholeRecord({ products: wholeListOf(comboChoice) }, 'products'),
    recordOf({ defaultProductId: text, displayName: shownText }),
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
  wholeRecord(
    {
      id: text,
      defaultPrice: number,
      ...all(modifierGroups, 'modifiers', 'condiments'),
      childProducts: comboPlaces,
    },
    'id',
  ),
  recordOf({
    ...all(shownText, 'displayName', 'parentName', 'description', 'heatIndexName'),
    size: text,
    ...all(texts, 'upgradeProducts', 'categoryIds', 'relatedProducts', 'optionProducts'),
    relatedItems: recordOf(all(text, 'reg', 'onSide', 'extra')),
    ...all(number, 'promoPrice', 'happyHourPrice', 'heatIndex'),
    nutritionData: recordOf({
      calories,
      calorieRange: recordOf(all(number, 'min', 'max')),
      nutritionalFacts: records,
      ...all(shownText, 'allergicInformation', 'ingredientStatement'),
    }),
    validityIntervals,
  }),
);
const product = unified(withOtherSizes, productFields);

const categoryProducts = listOf(
  // Only a false hides it.
  unified((entry) => ({ isVisible: true, ...entry }), recordOf({ id: text, displayName: shownText }, 'id')),
);
const categories = listOf(
  unified(
    // The top picks may have a title in place of a category's name.
    (category) => underBothNames(underBothNames(category, 'id', 'categoryId'), 'categoryName', 'title'),
    recordOf({
      ...all(text, 'id', 'categoryId', 'parentCategoryId', 'nameInUrl'),
      ...all(shownText, 'categoryName', 'title', 'taglineHeading', 'taglineDescription'),
      categoryIdList: texts,
      products: categoryProducts,
      subcategories: listOf(recordOf({ name: shownText, products: categoryProducts })),
      topSections: listOf(recordOf(all(shownText, 'title', 'description', 'viewDetailsTitle', 'legalMessage'))),
      validityIntervals,
      metadata: recordOf({ DEFAULT_REASON: number }),
    }),
  ),
);

/** Some products have their id only as their key. */
const withIds = (products: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(products).map(([id, sent]) => [id, isRecord(sent) && !('id' in sent) ? { ...sent, id } : sent]),
  );

const menuFields = {
  products: unified(withIds, mapOf(product)),
  ...all(categories, 'categories', 'topPicks'),
  ...all(mapOf(recordOf({ name: shownText })), 'productGroups', 'itemGroups'),
  sizeGroups: mapOf(recordOf({ name: shownText, sequence: number })),
  productSizeIcons: mapOf(recordOf()),
  badges: listOf(
    both(
      wholeRecord({ itemIds: texts }, 'itemIds'),
      recordOf({ displayText: shownText, ...all(color, 'textColor', 'backgroundColor') }),
    ),
  ),
  infoBanner: recordOf(all(shownText, 'title', 'header', 'description')),
  caloriesLegal: richText,
  autoDiscounts: offers,
};

/** The members of `mappedCategories` replace those of the menu, but an empty list or record takes nothing away. */
function withoutEmptyReplacements(menu: Record<string, unknown>) {
  if (!isRecord(menu.mappedCategories)) return menu;
  const replacing = Object.entries(menu.mappedCategories).filter(
    ([name, value]) => !isRecord(value) || isFilled(value) || !menu[name],
  );
  return { ...menu, mappedCategories: Object.fromEntries(replacing) };
}

export const menu = unified(
  withoutEmptyReplacements,
  recordOf({ ...menuFields, mappedCategories: recordOf(menuFields) }, 'products'),
);
