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
/** The initial state of the marketing tiles under "What's new" on the home page. */
export const whatsNewInitialState: ContentTiles = { title: '', cards: [] };
/** The initial state of the marketing tiles under "explore more" on the home page. */
export const exploreMoreState: ContentTiles = { title: '', cards: [] };
/** The initial state of the slice `nationalPromotions`, which contains the featured deals on the rewards page. */
export const nationalPromotionsState: ContentTiles = { title: '', cards: [] };
/** The initial state of the legal note about calories on the home page. */
export const caloriesLegalInitialState: RichTextNode = { content: [], value: '', nodeType: 'document' };
/** The initial state of the experience blocks: groups of events or products on the rewards page. */
export const experienceBlocksInitialState: ExperienceBlock[] = [];
export const homeMainBannerInitialState: Pick<AssembledContent, 'homeMainBanner'> = { homeMainBanner: {} };
export const signUpBannerInitialState: Pick<AssembledContent, 'signUpBanner'> = { signUpBanner: {} };

/**
 * The state of the slice `constants`. Despite its name, it contains texts that editors can change without a new version
 * of the app.
 */
export type ConstantsState = {
  data: never[];
  /** The texts in groups. The outer key is the group's name, and the inner key is the text's name. */
  constantsContents?: Record<string, Record<string, string>>;
};

/** The initial state of the slice `constants`, which stores the texts that editors can change. */
export const constantsState: ConstantsState = { data: [] };

/** The initial state of the promotion banner: no text is loaded yet. At present, no screen shows this banner. */
export const promotionBannerInitialState: PromotionBanner = { text: '' };

/**
 * The initial state, not the current one, of the banner with a message for all customers. The banner is hidden until a
 * message is loaded.
 */
export const globalAlertBannerState: Required<AlertBanner> = {
  text: '',
  showGlobalAlertBanner: false,
  backgroundColor: '',
  textColor: '',
  isDismissible: false,
  showOnCheckout: false,
};

/** The reasons for which the bag shows an alert about the promo code. */
export type PromoCodeAlert = 'expired' | 'betterOffer' | 'membersOnly';

/**
 * Which alert about the promo code the bag must show next, if any. The alert is a modal, not a banner in the header.
 */
export type HeaderAlertBannerState = { reason?: PromoCodeAlert };

/**
 * The initial state of the slice `headerAlertBanner`, not its current state. Empty, because no alert about the promo
 * code is needed yet.
 */
export const headerAlertBannerState: HeaderAlertBannerState = {};

/** The state of the slice `suggestedSell`, such as the ids of the products that the back end recommends for the bag. */
export type SuggestedSellState = Recommendation & Required<Pick<Recommendation, 'recommendedItems'>>;

export const suggestedSellInitialState: SuggestedSellState = { recommendedItems: [] };
