import type { AppLinkCta, ContentTile } from '@corvane/core';
import type { ContentCard, ContentCardAction } from '@corvane/platform';

/**
 * A marketing tile, for example on the home page. Its source is the content system or a card of the messaging service.
 */
export type MarketingTile = Omit<ContentTile, 'primaryCTAAction'> & {
  primaryCTAAction?: AppLinkCta | ContentCardAction[];
  /** The messaging service's card, if the tile was made from one. */
  card?: ContentCard;
  sequence?: string;
};
