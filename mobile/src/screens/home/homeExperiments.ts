/*
 * Turns experiment decisions into settings for home: the list of top picks and the places of the
 * "View Menu" button. Each hook asks for a decision, reads its fields by comparing them with a
 * sample object, and has a fallback if there is no usable decision. The components get plain
 * values and need not know about the experiments.
 */
import { type CategoryProduct, NO_ITEMS, parseBySample } from '@corvane/core';
import { DEFAULT_VIEW_MENU_IN_HOME_JSON } from '../../analytics/experiments/flagDefaults';
import { OPTIMIZELY_TOP_PICKS_FLAG, OPTIMIZELY_VIEW_MENU_IN_HOME_FLAG } from '../../analytics/experiments/flags';
import { useBrandFlag } from '../../config/Flag';
import { VIEW_MENU_BTN_EXPERIMENT } from '../../config/features/analytics';
import { compareSequenceIds, entriesMatchItems, readEntries } from '../../hooks/experiments/decisionFields';
import { useGatedDecision } from '../../hooks/experiments/useGatedDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

export type TopPick = CategoryProduct & { showProductBadge?: boolean };

export type ViewMenuButtonSettings = {
  showViewMenu?: boolean;
  buttonBackgroundColor?: string;
  buttonBorderColor?: string;
  buttonFontColor?: string;
};

/**
 * The samples give the expected fields and their types. `id` is absent here, because `pickOf` sets
 * it separately.
 */
const A_PICK: Partial<TopPick> = { displayName: '', image: '', showProductBadge: false };
const A_BUTTON: ViewMenuButtonSettings = {
  showViewMenu: false,
  buttonBackgroundColor: '',
  buttonBorderColor: '',
  buttonFontColor: '',
};

/**
 * Converts the id to a string, so an entry with the id 12 becomes a pick with the id "12".
 */
const pickOf = (entry: Record<string, unknown>): TopPick => ({ ...parseBySample(A_PICK, entry), id: String(entry.id) });

/** An experiment can change the sequence, names, pictures and badges of the top picks. */
export function useTopPicks({ topPicksProducts = NO_ITEMS }: { topPicksProducts?: TopPick[] }): {
  /**
   * The result is either the products passed in, unchanged, or a list made wholly from the
   * entries, never a mix of the two.
   */
  topPicksProductsList: TopPick[];
} {
  const decision = useGatedDecision(OPTIMIZELY_TOP_PICKS_FLAG);
  const entries = readEntries(decision, 'products');
  // An outdated list could hide products or show removed ones, so ignore it.
  if (!entriesMatchItems(entries, topPicksProducts, 'id')) return { topPicksProductsList: topPicksProducts };

  // Sorts a copy, because `sort` changes its array in place and the entries belong to the
  // decision.
  return { topPicksProductsList: [...entries].sort(compareSequenceIds).map(pickOf) };
}

/** Home can show a "View Menu" button above the marketing tiles, and one above the top picks. */
export function useShowViewMenuInHome() {
  const isOffered = useBrandFlag(VIEW_MENU_BTN_EXPERIMENT);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // The decision is requested only for logged-in customers of a brand that has the feature. The
  // default applies when the hook returns no decision at all, not when single fields are absent.
  const decision =
    useGatedDecision(OPTIMIZELY_VIEW_MENU_IN_HOME_FLAG, isOffered && isLoggedIn) ?? DEFAULT_VIEW_MENU_IN_HOME_JSON;
  const button: ViewMenuButtonSettings = { ...parseBySample(A_BUTTON, decision.showViewMenuInWhatsNew) };

  // The two places exclude each other: if `button.showViewMenu` is true, the top picks get false.
  // If it is false or absent, they get true.
  return {
    showViewMenuInWhatsNew: button,
    highlightViewFullMenuInTopPicks: {
      showViewMenu: !button.showViewMenu,
      highlightViewFullMenu: !!decision.highlightViewFullMenuInTopPicks,
    },
  };
}
