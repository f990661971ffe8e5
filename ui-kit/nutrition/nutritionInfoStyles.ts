/*
 * Holds the default styles shared by the nutrition panel, its tabs and its fact rows, and derives
 * from them the type in which the resolved styles are passed down. The fancy entries are laid over
 * the plain ones, so they list only what differs.
 */
import type { FlatStyles } from '../styles/Style';
import { defineStyles } from '../theme/useThemed';

/**
 * The selected tab keeps its height: a bottom border of 4 and a padding of 6 make the same 10 as
 * the padding of the other tabs. Empty entries such as `content` only offer a name for overrides.
 */
export const defaultNutritionInfoStyles = defineStyles({
  container: { flexGrow: 1 },
  fancyContainer: { borderTopWidth: 1, borderTopColor: 'grey.4', borderLeftWidth: 4 },
  nameContainer: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%', minHeight: 44 },
  fancyNameContainer: { paddingHorizontal: 16, paddingVertical: 8 },
  title: { flex: 1, textTransform: 'uppercase', fontSize: 14, lineHeight: 18, font: 'primary.main' },
  fancyTitle: {},
  arrowIconContainer: { justifyContent: 'center' },
  arrowIconUp: { transform: [{ rotate: '90deg' }] },
  arrowIconDown: { transform: [{ rotate: '-90deg' }] },
  content: {},
  fancyContent: { paddingHorizontal: 16 },
  tabsContainer: { flexDirection: 'row', flexGrow: 1, borderBottomWidth: 1, borderBottomColor: 'grey.4' },
  tab: { paddingHorizontal: 12, paddingVertical: 10 },
  selectedTab: { borderBottomWidth: 4, paddingBottom: 6 },
  tabText: { fontSize: 20, textTransform: 'uppercase' },
  noNutritionFacts: { marginVertical: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: 'grey.4',
  },
  rowText: { fontSize: 16, lineHeight: 24, font: 'primary.main' },
  nutritionTitle: { flex: 1 },
  allergens: { marginVertical: 12 },
  childrenContainer: { flexGrow: 1 },
});

/**
 * Follows the keys above, so a new entry reaches the child components without a second list.
 */
export type NutritionInfoStyles = FlatStyles<keyof typeof defaultNutritionInfoStyles>;
