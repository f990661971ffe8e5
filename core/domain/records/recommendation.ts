import type { CustomerSegmentationGroup, Section } from '../enums/pricing';

/** Asks the back end for products that go well with those in the bag. */
export type RecommendationRequest = {
  customerSegmentationGroup: CustomerSegmentationGroup;
  correlationId?: string;
  /** Product ids, one for each unit in the bag. */
  items: string[];
  section: Section;
  numberOfRecomendations: number;
};

/** The products that the app recommends for the bag. `recommendedItems` contains their ids. */
export type Recommendation = { correlationId?: string; recommendationId?: string; recommendedItems?: string[] };
