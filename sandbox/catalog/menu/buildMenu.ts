/*
 * Turns one menu table into a finished menu, together with its pictures and the ids of suggested
 * dishes. A single `Draft` collects the products, images and group names while several passes fill
 * it, and each pass relies on what the earlier ones left there. Sections are first split into
 * parts, so that a dish with settings of its own can be treated as a section. Those parts drive
 * the products, modifiers, combos and sizes, whereas the categories and badges come from the
 * unsplit table.
 */
import { EProductTagValues, type MenuBadge, type SizeGroups } from '@corvane/core/domain';
import { richText } from '../../content/richText';
import type { GetPictureUrl } from '../../pictures/pictureUrl';
import { addCategoryIdsToAlsoListed, categoriesOf, entriesOf, rowsOf } from './categories';
import { addCombos } from './combos';
import { Draft, idOf, NO_SIZE } from './Draft';
import { addCondiments, addDishes, addModifierGroups } from './dishes';
import type { MenuTable, Section } from './MenuTable';

export const CALORIE_ADVICE = '2,000 calories a day is used for general nutrition advice, but calorie needs vary.';

/**
 * A size's position here plus one becomes its `sequence`, so Small gets 1 and Large gets 4. A name
 * that isn't listed gets 0, because `indexOf` returns -1.
 */
const SIZE_ORDER = ['Small', 'Regular', 'Medium', 'Large', 'Tanker', '6', '10', '15', '20'];

/** A size with this `sequence` isn't shown in a combo: "Cruiser Burger", not "Cruiser Burger (None)". */
const ONLY_SIZE_SEQUENCE = 999999;

/** Settings, such as sizes, apply to a whole section, so each dish in `ownWays` gets its own section. */
function partsOf({ sections, ownWays = {} }: MenuTable): Section[] {
  const withOnly = (section: Section, isMeant: (name: string) => boolean): Section => ({
    ...section,
    dishes: section.dishes?.filter(([name]) => isMeant(name)),
    recipes: section.recipes?.filter(([name]) => isMeant(name)),
    combos: section.combos?.filter(([name]) => isMeant(name)),
  });
  // The dish's own settings are spread after the section's, so they win. Its `groups` are merged
  // by group name and field by field, and a name that the section doesn't have adds no group. Its
  // `ingredients` replace the recipe's usual ones.
  const apart = (section: Section, dish: string): Section => {
    const { groups = {}, ingredients, ...way } = ownWays[dish] ?? {};
    const { recipes, ...part } = withOnly(section, (name) => name === dish);
    return {
      ...part,
      ...way,
      recipes: recipes?.map(([name, picture, price, calories, usual]) => [
        name,
        picture,
        price,
        calories,
        ingredients ?? usual,
      ]),
      groups: section.groups?.map((group) => ({ ...group, ...groups[group.name] })),
    };
  };
  // If only B has its own way, a section with A, B and C becomes [A, C] and [B]. The first part is
  // kept even when no dish remains in it.
  return sections.flatMap((section) => {
    const names = rowsOf(section).map(([name]) => name);
    return [
      withOnly(section, (name) => !ownWays[name]),
      ...names.filter((name) => ownWays[name]).map((name) => apart(section, name)),
    ];
  });
}

/**
 * Where `hasOptions` is set, the size names are part of the dish names and the products have
 * `NO_SIZE`, so they must not appear as sizes here.
 */
const sizeNamesIn = (sections: Section[]) =>
  sections.flatMap(({ sizes = [], hasOptions }) => (hasOptions ? [] : sizes.map(([name]) => name)));

/**
 * Sections often share sizes. `Object.fromEntries` keeps one entry for each id, so repeated names
 * do no harm.
 */
const sizeGroupsOf = (sections: Section[]): SizeGroups => ({
  [NO_SIZE]: { name: 'None', sequence: ONLY_SIZE_SEQUENCE },
  ...Object.fromEntries(
    sizeNamesIn(sections).map((name) => [idOf(name), { name, sequence: SIZE_ORDER.indexOf(name) + 1 }]),
  ),
});

const badge = (displayText: string, itemType: string, itemIds: string[], backgroundColor: string): MenuBadge => ({
  displayText,
  itemType,
  itemIds,
  startDate: '2000-01-01',
  endDate: '2100-01-01',
  textColor: 'FFFFFF',
  backgroundColor,
});

function badgesOf(draft: Draft): MenuBadge[] {
  const { novelties, sections, parents = [], collections = [] } = draft.table;
  const noveltyIds = novelties.flatMap((name) => draft.sizesOf(name).map(({ id }) => id));
  return [
    badge('New', 'Products', noveltyIds, '1B7F4B'),
    ...[...sections, ...parents, ...collections].flatMap((heading) =>
      heading.badge ? [badge(heading.badge, 'Categories', [idOf(heading.name)], 'B3412B')] : [],
    ),
  ];
}

/**
 * Condiments come first because the modifier pass needs their group. The dishes of all parts must
 * exist before modifiers and combos are added, since both look up dishes by name, even those of
 * other sections.
 */
export function buildMenu(table: MenuTable, picture: GetPictureUrl) {
  const draft = new Draft(table, picture);
  const condiments = addCondiments(draft);
  const parts = partsOf(table);
  for (const part of parts) addDishes(draft, part);
  for (const part of parts) addModifierGroups(draft, part, condiments);
  for (const part of parts) addCombos(draft, part);
  // This loop uses the unsplit sections. The parts are copies that keep `alsoLists`, so looping
  // over them would append the same category ids once for each part.
  for (const section of table.sections) addCategoryIdsToAlsoListed(draft, section);

  const cupSizes = sizeNamesIn(parts.filter(({ tag }) => tag === EProductTagValues.DRINK));
  const topPicks = table.topPicks.flatMap((name) => entriesOf(draft, name));
  return {
    images: draft.images,
    suggestions: table.suggestions.map((name) => draft.dish(name).id),
    menu: {
      products: draft.products,
      categories: categoriesOf(draft),
      topPicks: [{ id: 'top-picks', categoryId: 'top-picks', categoryName: 'Top Picks', products: topPicks }],
      productGroups: draft.groupNames,
      itemGroups: draft.groupNames,
      sizeGroups: sizeGroupsOf(parts),
      productSizeIcons: Object.fromEntries(cupSizes.map((name) => [idOf(name), { iconUrl: picture('icon', '🥤') }])),
      badges: badgesOf(draft),
      infoBanner: {
        title: 'Members eat better',
        header: 'New deals every week',
        description: 'Join for free, and your first deal is waiting.',
      },
      caloriesLegal: richText(CALORIE_ADVICE),
    },
  };
}
