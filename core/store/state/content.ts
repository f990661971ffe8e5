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

export type ConstantsState = {
  data: never[];
  /** Values that editors maintain for the app, by group name and then by key. */
  constantsContents?: Record<string, Record<string, string>>;
};

export const constantsState: ConstantsState = { data: [] };

export const promotionBannerInitialState: PromotionBanner = { text: '' };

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

export type HeaderAlertBannerState = { reason?: PromoCodeAlert };

export const headerAlertBannerState: HeaderAlertBannerState = {};

/** The products that the back end recommends for the bag. */
export type SuggestedSellState = Recommendation & Required<Pick<Recommendation, 'recommendedItems'>>;

export const suggestedSellInitialState: SuggestedSellState = { recommendedItems: [] };
