import type { ContentTiles } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import { memoizeByArguments, NO_ITEMS, type Selector } from './derive';

function tilesOf(section: Selector<ContentTiles>) {
  const cards = (state: RootState) => section(state).cards ?? NO_ITEMS;
  const byId = memoizeByArguments((id?: string) => (state) => cards(state).find((card) => card.id === id));
  return { section, cards, byId };
}

/**
 * Selectors for the default tiles of the "What's new" carousel on the home page. Tiles from the marketing service can
 * replace them (`useCampaigns` in `mobile`).
 */
export const whatsNew = tilesOf((state) => state.whatsNew);
/**
 * Selectors for the "Explore more" carousel on the home page. If the marketing service sends other tiles, the app shows
 * those instead.
 */
export const exploreMore = tilesOf((state) => state.exploreMore);
/** Selectors for the featured deals on the rewards page. The name is historical. */
export const nationalPromotions = tilesOf((state) => state.nationalPromotions);

/**
 * An object with one selector. It returns the title and the link of the brand's guide about ingredients and nutrition.
 */
export const appIngredientsPdf = { appIngredientsPdf: (state: RootState) => state.appIngredientsPdf };
/**
 * An object with a selector for the legal note about calories on the home page. For the menu and the bag, use
 * `menu.caloriesLegal`.
 */
export const caloriesLegal = { state: (state: RootState) => state.caloriesLegal };
/**
 * An object with a selector for texts about offers, rewards and the account. The content system calls them constants,
 * but editors can change them without an app release.
 */
export const constants = { fields: (state: RootState) => state.constants };
