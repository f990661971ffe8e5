import type { CustomerSegmentationGroup, Section } from '../enums/pricing';

/** Recommended products go well with those in the bag. */
export type RecommendationRequest = {
  customerSegmentationGroup: CustomerSegmentationGroup;
  correlationId?: string;
  /** Product ids, such as `['burger', 'burger']` for two burgers. */
  items: string[];
  section: Section;
  numberOfRecomendations: number;
};

/** `recommendedItems` are product ids. */
export type Recommendation = { correlationId?: string; recommendationId?: string; recommendedItems?: string[] };
