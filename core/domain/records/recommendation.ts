import type { CustomerSegmentationGroup, Section } from '../enums/pricing';

/** Requests products that fit the bag. */
export type RecommendationRequest = {
  customerSegmentationGroup: CustomerSegmentationGroup;
  correlationId?: string;
  /** Product ids, one for each unit in the bag. */
  items: string[];
  section: Section;
  numberOfRecomendations: number;
};

export type Recommendation = { correlationId?: string; recommendationId?: string; recommendedItems?: string[] };
