import type { AppLinkCta, ContentTile } from '@corvane/core';
import type { ContentCard, ContentCardAction } from '@corvane/platform';

/** From the content system, or made from a card of the messaging service (`card`). */
export type MarketingTile = Omit<ContentTile, 'primaryCTAAction'> & {
  primaryCTAAction?: AppLinkCta | ContentCardAction[];
  card?: ContentCard;
  sequence?: string;
};
