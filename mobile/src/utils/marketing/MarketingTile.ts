import type { AppLinkCta, ContentTile } from '@corvane/core';
import type { ContentCard, ContentCardAction } from '@corvane/platform';

/** Comes from the content system, or from a card of the messaging service (`card`). */
export type MarketingTile = Omit<ContentTile, 'primaryCTAAction'> & {
  primaryCTAAction?: AppLinkCta | ContentCardAction[];
  card?: ContentCard;
  sequence?: string;
};
