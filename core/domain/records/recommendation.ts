import type { CustomerSegmentationGroup, Section } from '../enums/pricing';

/** The request for recommended products, which go well with the products in the bag. */
export type RecommendationRequest = {
  customerSegmentationGroup: CustomerSegmentationGroup;
  correlationId?: string;
  /** The ids of the products in the bag, such as `['burger', 'burger']` for two burgers. */
  items: string[];
  section: Section;
  numberOfRecomendations: number;
};

/** The response with recommended products for the bag. `recommendedItems` contains their ids. */
export type Recommendation = { correlationId?: string; recommendationId?: string; recommendedItems?: string[] };
