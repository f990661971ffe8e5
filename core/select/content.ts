import type { ContentTiles } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import { memoizeByArguments, NO_ITEMS, type Selector } from './derive';

function tilesOf(section: Selector<ContentTiles>) {
  const cards = (state: RootState) => section(state).cards ?? NO_ITEMS;
  const byId = memoizeByArguments((id?: string) => (state) => cards(state).find((card) => card.id === id));
  return { section, cards, byId };
}

/** The marketing service can replace the tiles of `whatsNew` and `exploreMore` (see `useCampaigns` in `mobile`). */
export const whatsNew = tilesOf((state) => state.whatsNew);
export const exploreMore = tilesOf((state) => state.exploreMore);
/** Despite the name, these are the featured deals on the rewards page. */
export const nationalPromotions = tilesOf((state) => state.nationalPromotions);

/** The brand's guide about ingredients and nutrition. */
export const appIngredientsPdf = { appIngredientsPdf: (state: RootState) => state.appIngredientsPdf };
/** For the home page. The menu and the bag use `menu.caloriesLegal`. */
export const caloriesLegal = { state: (state: RootState) => state.caloriesLegal };
/** Texts about offers, rewards and the account. Despite the name, editors can change them at any time. */
export const constants = { fields: (state: RootState) => state.constants };
