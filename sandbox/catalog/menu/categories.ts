/*
 * Builds the menu's categories from the table's sections, parents and collections, and fills them
 * with entries that refer to products in the draft. Those products must already exist, because the
 * entries look them up by dish name. A section with `within` becomes a subcategory of the section
 * it names, while one with `under` stays a category and is nested below a parent. The ids derived
 * from these two fields are also stored on the products, and collections read them back from
 * there.
 */
import type { CategoryProduct, MenuCategory, ValidityInterval } from '@corvane/core/domain';
import { DAYS_OF_WEEK } from '../stores/weekHours';
import { type Draft, idOf } from './Draft';
import type { Heading, Section } from './MenuTable';

/**
 * `within` replaces the section's own name, and `under` adds a second id. A section "Shakes"
 * within "Drinks" gives only the id of "Drinks", but "Shakes" under "Treats" gives the ids of
 * both.
 */
export const categoryIdsOf = ({ name, within, under }: Section): string[] =>
  [within ?? name, under].flatMap((category) => (category ? [idOf(category)] : []));

/**
 * Run this once for each section and only after its listed dishes exist. It appends ids without
 * looking for duplicates, so a second run would repeat them.
 */
export function addCategoryIdsToAlsoListed(draft: Draft, section: Section): void {
  const dishesOfOtherSections = (section.alsoLists ?? []).flatMap((name) => draft.sizesOf(name));
  for (const product of dishesOfOtherSections) {
    product.categoryIds = [...(product.categoryIds ?? []), ...categoryIdsOf(section)];
  }
}

/** An empty list means always. */
export function servingTimesOf({ served }: Section): ValidityInterval[] {
  if (!served) return [];
  // Days and hours have separate defaults. A section that sets only its hours is served on all of
  // `DAYS_OF_WEEK`, and one that sets only its days is served from 00:00 to 23:59.
  const dayOfTheWeek = served.days ?? DAYS_OF_WEEK.map((day) => day.toUpperCase());
  return [
    {
      // The app never offers a dish that has only one of `Date` and `Time`.
      Date: [{ dayOfTheWeek, value: '2000-01-01/2100-01-01' }],
      Time: [{ dayOfTheWeek, value: served.hours ?? '00:00/23:59' }],
    },
  ];
}

/** Each row is an array that begins with a name and a picture. */
export const rowsOf = ({ dishes = [], recipes = [], combos = [] }: Section) => [...dishes, ...recipes, ...combos];

/**
 * A dish normally gets one entry, for the product that `draft.dish` returns without a size. If the
 * table lists it in every size, each size gets an entry, but only the one with that standard
 * product's id is visible.
 */
export function entriesOf(draft: Draft, name: string): CategoryProduct[] {
  const { listedInEverySize = [] } = draft.table;
  const standard = draft.dish(name);
  const listed = listedInEverySize === 'all' || listedInEverySize.includes(name) ? draft.sizesOf(name) : [standard];
  return listed.map(({ id }) => ({
    id,
    displayName: name,
    image: draft.images[id]?.image,
    nameInUrl: id,
    // Nobix's app lists each visible size as a dish of its own. The other brands' apps ignore `isVisible`.
    isVisible: id === standard.id,
  }));
}

const entriesIn = (draft: Draft, section: Section) =>
  [...rowsOf(section).map(([name]) => name), ...(section.alsoLists ?? [])].flatMap((name) => entriesOf(draft, name));

const headingOf = (
  draft: Draft,
  { name, tagline, taglineEnd, banners, colour }: Heading,
  picture = '',
): MenuCategory => ({
  id: idOf(name),
  categoryId: idOf(name),
  categoryName: name,
  nameInUrl: idOf(name),
  taglineHeading: tagline,
  taglineDescription: taglineEnd,
  image: draft.picture('dish', picture, colour),
  isAvailable: true,
  topSections: banners?.map(([title, description, legalMessage]) => ({
    id: idOf(title),
    title,
    description,
    legalMessage,
    viewDetailsTitle: legalMessage && 'View details',
    image: draft.picture('card', picture, colour),
  })),
});

function categoryOf(draft: Draft, section: Section): MenuCategory {
  const { name, under } = section;
  // The category borrows the picture of its first row, looking at dishes, then recipes, then
  // combos. A section without rows passes an empty picture.
  const picture = rowsOf(section)[0]?.[1] ?? '';
  return {
    ...headingOf(draft, section, picture),
    isNestedCategory: under !== undefined,
    parentCategoryId: under && idOf(under),
    validityIntervals: servingTimesOf(section),
    products: entriesIn(draft, section),
    subcategories: draft.table.sections
      .filter(({ within }) => within === name)
      .map((part) => ({ name: part.name, products: entriesIn(draft, part) })),
  };
}

function parentOf(draft: Draft, parent: Heading): MenuCategory {
  // The parent repeats the entries of all its children, in table order, in addition to the
  // children's own categories.
  const children = draft.table.sections.filter(({ under }) => under === parent.name);
  return {
    ...headingOf(draft, parent, parent.picture),
    hasNestedCategories: true,
    products: children.flatMap((child) => entriesIn(draft, child)),
  };
}

/**
 * The `Set` keeps one copy of an id that several dishes share. The ids are read from the products,
 * so `addCategoryIdsToAlsoListed` must have run before, or the ids it appends would be missing
 * here.
 */
function collectionOf(draft: Draft, collection: Heading & { dishes: string[] }): MenuCategory {
  const { dishes, picture } = collection;
  return {
    ...headingOf(draft, collection, picture),
    categoryIdList: [...new Set(dishes.flatMap((name) => draft.dish(name).categoryIds ?? []))],
    products: dishes.flatMap((name) => entriesOf(draft, name)),
  };
}

/** The app fills this category with the customer's favorites. */
const FAVORITES: Heading = { name: 'Favorites', tagline: 'Just the way you like them', colour: 'FFDDE1' };

/** A parent category comes directly before its first child. */
export function categoriesOf(draft: Draft): MenuCategory[] {
  // Sections with `within` are left out here because `categoryOf` lists them as subcategories.
  const sections = draft.table.sections.filter(({ within }) => !within);
  const categories = sections.flatMap((section) => {
    const parent = draft.table.parents?.find(({ name }) => name === section.under);
    // Comparing with the first section under the same parent makes the parent appear once.
    // Sections A and B under P give P, A, B, even if other sections stand between them.
    const opensParent = parent && sections.find(({ under }) => under === parent.name) === section;
    return [...(opensParent ? [parentOf(draft, parent)] : []), categoryOf(draft, section)];
  });
  return [
    { ...headingOf(draft, FAVORITES, '❤️'), products: [] },
    ...categories,
    ...(draft.table.collections ?? []).map((collection) => collectionOf(draft, collection)),
  ];
}
