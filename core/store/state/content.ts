import type {
  AlertBanner,
  AssembledContent,
  ContentTiles,
  IngredientsPdf,
  PromotionBanner,
  RichTextNode,
} from '../../domain/records/content';
import type { ExperienceBlock } from '../../domain/records/loyaltyContent';
import type { Recommendation } from '../../domain/records/recommendation';

export const appIngredientsPdfInitialState: IngredientsPdf = { link: '', title: '' };
export const whatsNewInitialState: ContentTiles = { title: '', cards: [] };
/** The initial state of the marketing tiles under "explore more" on the home page. */
export const exploreMoreState: ContentTiles = { title: '', cards: [] };
/** The initial state of the featured deals on the rewards page. */
export const nationalPromotionsState: ContentTiles = { title: '', cards: [] };
/** The legal note about calories on the home page, before it is loaded. */
export const caloriesLegalInitialState: RichTextNode = { content: [], value: '', nodeType: 'document' };
/** The groups of events and products on the rewards page, before they are loaded. */
export const experienceBlocksInitialState: ExperienceBlock[] = [];
export const homeMainBannerInitialState: Pick<AssembledContent, 'homeMainBanner'> = { homeMainBanner: {} };
export const signUpBannerInitialState: Pick<AssembledContent, 'signUpBanner'> = { signUpBanner: {} };

/** Values that editors maintain for the app. */
export type ConstantsState = {
  data: never[];
  /** The values by group name, and then by key. */
  constantsContents?: Record<string, Record<string, string>>;
};

/** The initial state, before the values are loaded. */
export const constantsState: ConstantsState = { data: [] };

export const promotionBannerInitialState: PromotionBanner = { text: '' };

/** The initial state: the banner is hidden. */
export const globalAlertBannerState: Required<AlertBanner> = {
  text: '',
  showGlobalAlertBanner: false,
  backgroundColor: '',
  textColor: '',
  isDismissible: false,
  showOnCheckout: false,
};

/** Why the bag shows a message about the promo code. */
export type PromoCodeAlert = 'expired' | 'betterOffer' | 'membersOnly';

/** Which message about the promo code the bag shows, if any. */
export type HeaderAlertBannerState = { reason?: PromoCodeAlert };

/** The initial state: the bag shows no message about the promo code. */
export const headerAlertBannerState: HeaderAlertBannerState = {};

/** The products that the back end recommends for the bag. */
export type SuggestedSellState = Recommendation & Required<Pick<Recommendation, 'recommendedItems'>>;

export const suggestedSellInitialState: SuggestedSellState = { recommendedItems: [] };
