import type { AppLinkCta, ContentTile } from '@corvane/core';
import type { ContentCard, ContentCardAction } from '@corvane/platform';

/** A tile of home's carousels: from the content system, or made from one of the messaging service's cards. */
export type MarketingTile = Omit<ContentTile, 'primaryCTAAction'> & {
  primaryCTAAction?: AppLinkCta | ContentCardAction[];
  /** The card that the tile was made from. */
  card?: ContentCard;
  sequence?: string;
};
