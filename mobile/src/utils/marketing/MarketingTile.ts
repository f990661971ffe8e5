import type { AppLinkCta, ContentTile } from '@corvane/core';
import type { ContentCard, ContentCardAction } from '@corvane/platform';

/**
 * A tile in a carousel of the home page. It comes from the content system, or is made from a card of the messaging
 * service.
 */
export type MarketingTile = Omit<ContentTile, 'primaryCTAAction'> & {
  primaryCTAAction?: AppLinkCta | ContentCardAction[];
  /** The card that the tile was made from. */
  card?: ContentCard;
  sequence?: string;
};
