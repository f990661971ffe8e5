import type { CategoryProduct, MenuCategory, ValidityInterval } from '@corvane/core/domain';
import { WEEKDAYS } from '../stores/weekHours';
import { type Draft, idOf } from './Draft';
import type { Heading, Section } from './MenuTable';

export const categoryIdsOf = ({ name, within, under }: Section): string[] =>
  [within ?? name, under].flatMap((category) => (category ? [idOf(category)] : []));

/** An interval allows nothing unless it names both dates and times. */
export function validityOf({ served }: Section): ValidityInterval[] {
  if (!served) return [];
  const dayOfTheWeek = served.days ?? WEEKDAYS.map((day) => day.toUpperCase());
  return [
    {
      Date: [{ dayOfTheWeek, value: '2000-01-01/2100-01-01' }],
      Time: [{ dayOfTheWeek, value: served.hours ?? '00:00/23:59' }],
    },
  ];
}

const rowsOf = ({ dishes = [], recipes = [], combos = [] }: Section) => [...dishes, ...recipes, ...combos];

/** Every size has an entry, and one of them is visible. */
export const entriesOf = (draft: Draft, name: string): CategoryProduct[] =>
  draft.sizesOf(name).map(({ id }) => ({
    id,
    displayName: name,
    image: draft.images[id]?.image,
    nameInUrl: id,
    isVisible: id === draft.dish(name).id,
  }));

const entriesIn = (draft: Draft, section: Section) => rowsOf(section).flatMap(([name]) => entriesOf(draft, name));

const headingOf = (draft: Draft, { name, tagline, colour }: Heading, picture = ''): MenuCategory => ({
  id: idOf(name),
  categoryId: idOf(name),
  categoryName: name,
  nameInUrl: idOf(name),
  taglineHeading: tagline,
  image: draft.picture('dish', picture, colour),
  isAvailable: true,
});

function categoryOf(draft: Draft, section: Section): MenuCategory {
  const { name, under, banner, colour } = section;
  const picture = rowsOf(section)[0]?.[1] ?? '';
  return {
    ...headingOf(draft, section, picture),
    isNestedCategory: under !== undefined,
    parentCategoryId: under && idOf(under),
    validityIntervals: validityOf(section),
    products: entriesIn(draft, section),
    subcategories: draft.table.sections
      .filter(({ within }) => within === name)
      .map((part) => ({ name: part.name, products: entriesIn(draft, part) })),
    topSections: banner && [
      {
        id: idOf(banner[0]),
        title: banner[0],
        description: banner[1],
        legalMessage: banner[2],
        viewDetailsTitle: 'View details',
        image: draft.picture('card', picture, colour),
      },
    ],
  };
}

function parentOf(draft: Draft, parent: Heading): MenuCategory {
  const children = draft.table.sections.filter(({ under }) => under === parent.name);
  return {
    ...headingOf(draft, parent, parent.picture),
    hasNestedCategories: true,
    products: children.flatMap((child) => entriesIn(draft, child)),
  };
}

/** In the table's order, each parent before its first child. */
export function categoriesOf(draft: Draft): MenuCategory[] {
  const sections = draft.table.sections.filter(({ within }) => !within);
  return sections.flatMap((section) => {
    const parent = draft.table.parents?.find(({ name }) => name === section.under);
    const opensParent = parent && sections.find(({ under }) => under === parent.name) === section;
    return [...(opensParent ? [parentOf(draft, parent)] : []), categoryOf(draft, section)];
  });
}
