import type {
  EAppLinkAction,
  EAppLinkDispatchType,
  ECarouselCardButtonLinkType,
  HomeMainBannerCTA,
} from '../enums/content';
import type { SodiumWarningAreaEnum } from '../enums/menu';
import type { EPickUpOptions } from '../enums/orders';
import type {
  CommunicationModalContent,
  ExperienceBlock,
  RedeemPointsContent,
  TierModalContent,
} from './loyaltyContent';

export type RichTextNode = {
  nodeType: string;
  content?: RichTextNode[];
  value?: string;
  marks?: { type: string }[];
  data?: Record<string, unknown>;
};

/** What the app does when the customer presses a button or link (a "call to action", CTA), such as opening a page. */
export type AppLinkCta = {
  appAction: EAppLinkAction;
  dispatchType?: EAppLinkDispatchType | null;
  navigation?: { name: string; params?: Record<string, unknown> } | null;
  additionalData?: { nameInUrl?: string };
};

export type HomeMainBanner = {
  title?: string;
  secondaryTitle?: string;
  description?: string;
  ctaText1?: string;
  ctaLink1?: AppLinkCta;
  ctaSubtext2?: string;
  ctaText2?: string;
  ctaLink2?: AppLinkCta;
  backgroundImage?: { uri?: string };
  /** A color, or the name of one of the brand's colors. */
  backgroundColor?: string;
  bannerLogo?: { uri?: string };
  bannerCTAType?: HomeMainBannerCTA;
  bannerTextColor?: string;
};

/** A tile with news or promotions, such as on the home screen. */
export type ContentTile = {
  id: string;
  image?: string;
  title?: string;
  subtitle?: string;
  description?: string;
  descriptionDetails?: string;
  legalText?: string;
  primaryCTAText?: string;
  primaryCTAAction?: AppLinkCta;
  secondaryCTAText?: string;
  secondaryCTAAction?: AppLinkCta;
  badge?: { title?: string };
  /** `true`: members only. `false`: guests only. "": everybody. Missing: nobody. */
  showOnlyForAuthenticatedUsers?: boolean | '';
};

export type ContentTiles = { title?: string; cards?: ContentTile[] };

export type SignUpBanner = {
  icon?: { uri?: string };
  titleText?: string;
  descriptionText?: string;
  buttonText?: string;
};

export type SodiumWarningItem = {
  /** The area to which the warning applies, such as "NYC". */
  type: string;
  iconName?: string;
  messageText?: string;
  richText?: RichTextNode;
  iconUrl?: string;
};

/** `area` may belong to an earlier restaurant. Use the selected restaurant's `legalSodiumWarning.area`. */
export type SodiumWarningData = { items?: SodiumWarningItem[]; area?: SodiumWarningAreaEnum };

export type PickupOption = {
  serviceType: EPickUpOptions;
  enabled?: boolean;
  title?: string;
  description?: string;
  image?: { url?: string };
};

export type FulfillmentInfo = { message?: RichTextNode };
export type IngredientsPdf = { link?: string; title?: string };
/** A named group of "constants": texts that editors can change without an app release. */
export type ConstantsGroup = { name: string; repeater?: { key: string; value: string }[] };

/** The texts, images and links that editors write for the app's pages, assembled in one response. */
export type AssembledContent = {
  homeMainBanner?: HomeMainBanner;
  whatsNew?: ContentTiles;
  exploreMore?: ContentTiles;
  signUpBanner?: SignUpBanner;
  nationalPromotions?: ContentTiles;
  experienceBlocks?: ExperienceBlock[];
  caloriesLegal?: RichTextNode;
  pdpBottomCaloriesDisclaimer?: RichTextNode;
  sodiumWarningData?: SodiumWarningData;
  mobileAppIngredientsPdfV2?: IngredientsPdf;
  defaultAvatarImage?: string;
  pickupInfo?: FulfillmentInfo;
  deliveryInfo?: FulfillmentInfo;
  pickupOptions?: { items?: PickupOption[] };
  tierMemberStatus?: { items?: TierModalContent[] };
  communicationModals?: { items?: CommunicationModalContent[] };
  redeemPointsModal?: { items?: RedeemPointsContent[] };
  constants?: { data?: ConstantsGroup[] };
};

/** A banner with a message that editors write for all customers. */
export type AlertBanner = {
  text?: string;
  showGlobalAlertBanner?: boolean;
  backgroundColor?: string;
  textColor?: string;
  isDismissible?: boolean;
  showOnCheckout?: boolean;
};

export type PromotionBanner = { text?: string };

export type LocationPromoCard = {
  backgroundImage?: string;
  icon?: string;
  title?: string;
  description?: string;
  buttonText?: string;
  buttonLinkType?: ECarouselCardButtonLinkType;
  buttonLink?: { routeName?: string; screenName?: string; url?: string };
};

/** Explains the restaurants with table service and those without ("go"). */
export type RestaurantKindsContent = {
  fullServiceTitle?: string;
  fullServiceDescription?: string;
  fullServiceAssetUrl?: string;
  goServiceTitle?: string;
  goServiceDescription?: string;
  goServiceAssetUrl?: string;
};
