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
export const exploreMoreState: ContentTiles = { title: '', cards: [] };
export const nationalPromotionsState: ContentTiles = { title: '', cards: [] };
export const caloriesLegalInitialState: RichTextNode = { content: [], value: '', nodeType: 'document' };
export const experienceBlocksInitialState: ExperienceBlock[] = [];
export const homeMainBannerInitialState: Pick<AssembledContent, 'homeMainBanner'> = { homeMainBanner: {} };
export const signUpBannerInitialState: Pick<AssembledContent, 'signUpBanner'> = { signUpBanner: {} };

/** Despite the name, editors can change these texts without a new version of the app. */
export type ConstantsState = {
  data: never[];
  /** By group, and then by the text's name. */
  constantsContents?: Record<string, Record<string, string>>;
};

export const constantsState: ConstantsState = { data: [] };

/** Unused, because no screen shows this banner. */
export const promotionBannerInitialState: PromotionBanner = { text: '' };

/** The initial state, not the current one. */
export const globalAlertBannerState: Required<AlertBanner> = {
  text: '',
  showGlobalAlertBanner: false,
  backgroundColor: '',
  textColor: '',
  isDismissible: false,
  showOnCheckout: false,
};

/** Why the bag shows an alert about the promo code. */
export type PromoCodeAlert = 'expired' | 'betterOffer' | 'membersOnly';

/** Despite the name, the alert is a modal, not a banner in the header. */
export type HeaderAlertBannerState = { reason?: PromoCodeAlert };

/** The initial state, not the current one. */
export const headerAlertBannerState: HeaderAlertBannerState = {};

/** The products that the back end recommends for the bag. */
export type SuggestedSellState = Recommendation & Required<Pick<Recommendation, 'recommendedItems'>>;

export const suggestedSellInitialState: SuggestedSellState = { recommendedItems: [] };
