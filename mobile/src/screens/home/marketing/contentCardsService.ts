import {
  getConsent,
  htmlToText,
  ignoreErrors,
  KETCH_OPTIONS,
  parseBySample,
  removeHtml,
  withConsent,
} from '@corvane/core';
import { attribution, type ContentCard, contentCards } from '@corvane/platform';
import { MOE_CARD_NAV_TYPE } from '../../../config/constants/campaigns';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { openLink } from '../../../utils/navigation/openLink';
import { waitFor } from '../../../utils/time/promises';
import { normalizedText } from './tileTexts';

/** The ids of the four parts ("widgets") of a marketing card. */
const WIDGET = { picture: 0, title: 1, description: 2, button: 3 };
const TILES_DELAY_MS = 2000;
const [DEEP_LINK, RICH_LANDING] = MOE_CARD_NAV_TYPE;

/**
 * Calls MoEngage, the marketing service. Resolves with `undefined` if the customer hasn't consented, if MoEngage hasn't
 * started, or after an error.
 */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  if (await getConsent(KETCH_OPTIONS.PERSONALIZATION)) return question().catch(() => undefined);
}

const SAMPLE_CARD: ContentCard = {
  cardId: '',
  category: '',
  template: {
    containers: [
      {
        widgets: [
          {
            id: 0,
            content: '',
            actionList: [
              {
                navigationType: '',
                value: '',
                kvPairs: { subtitle: '', details: '', legaltext: '', badgeTitle: '', sequence: '' },
              },
            ],
          },
        ],
      },
    ],
  },
};

/**
 * Converts a marketing card to a tile for home. Returns `undefined` if the card's list of parts (`widgets`) is missing.
 */
function tileOf(card: ContentCard): MarketingTile | undefined {
  const read = parseBySample(SAMPLE_CARD, card);
  const widgets = read?.template?.containers?.[0]?.widgets;
  if (!widgets) return undefined;
  const widget = (id: number) => widgets.find((each) => each.id === id);
  const textOf = (id: number) => normalizedText(htmlToText(widget(id)?.content));
  const actions = widget(WIDGET.button)?.actionList;
  const pairs = actions?.[0]?.kvPairs;
  removeHtml(pairs);
  const { subtitle, details, legaltext, badgeTitle, sequence } = pairs ?? {};

  return {
    id: read.cardId,
    image: widget(WIDGET.picture)?.content,
    title: textOf(WIDGET.title),
    description: textOf(WIDGET.description),
    primaryCTAText: textOf(WIDGET.button),
    primaryCTAAction: actions,
    subtitle,
    descriptionDetails: details,
    legalText: legaltext,
    badge: { title: badgeTitle },
    showOnlyForAuthenticatedUsers: '',
    // Keep the original card, because `handleCTAClick` needs it to tell MoEngage about a press on the button.
    card,
    sequence,
  };
}

const rankOf = ({ sequence }: MarketingTile) => Number(sequence) || 0;

/**
 * Converts marketing cards to tiles for home's carousels: "explore more" and, despite the name, also "what's new".
 * Reports the cards as shown.
 */
export function transformToExploreMore(cards: ContentCard[]): MarketingTile[] {
  const tiles = cards.flatMap((card) => {
    const tile = tileOf(card);
    if (!tile) return [];
    // Report the card as shown as soon as it has loaded. By design, the app doesn't wait until the customer sees it.
    contentCards.reportShown(card);
    return tile;
  });
  return tiles.sort((a, b) => rankOf(a) - rankOf(b));
}

/**
 * Loads MoEngage's marketing cards as tiles for home's carousels. Reports the cards to MoEngage as delivered, and then
 * as shown.
 */
export const fetchMoEngageCards = () =>
  ask(async () => {
    const cards = await contentCards.all();
    contentCards.reportDelivered();
    const tiles = transformToExploreMore(cards);
    await waitFor(TILES_DELAY_MS);
    return tiles;
  });

// The `@public` tags prevent Knip's warnings about unused exports. At present, only tests call the tagged functions.

/** Loads the categories of MoEngage's marketing cards. @public */
export const fetchMoEngageCategories = () => ask(contentCards.categories);
/** Loads MoEngage's marketing cards of one category. @public */
export const getCardsForCategory = (category: string) => ask(() => contentCards.ofCategory(category));
/** Counts the marketing cards that the app hasn't reported to MoEngage as shown yet. @public */
export const getMoEngageCardsCount = () => ask(contentCards.countNew);
/** Counts the marketing cards whose button the customer hasn't pressed yet. @public */
export const getUnClickedCardsCount = () => ask(contentCards.countUnclicked);
/**
 * Loads MoEngage's marketing cards and their categories. `shouldShowAllTab` is true if there are several categories.
 */
export const getMoEngageCardsInfo = () => ask(contentCards.overview);
/** Resolves with `true` if MoEngage's cards need an "All" tab, because they have several categories. @public */
export const isAllMoengageCategoryEnabled = async () => (await getMoEngageCardsInfo())?.shouldShowAllTab;

/**
 * Handles a press on a marketing card's button (the call to action, "CTA"): reports the press, and opens the button's
 * link.
 */
export function handleCTAClick({ card, primaryCTAAction }: MarketingTile): void {
  if (!card) return;
  void withConsent(KETCH_OPTIONS.PERSONALIZATION, () => contentCards.reportClick(card, WIDGET.button));

  const [action] = Array.isArray(primaryCTAAction) ? primaryCTAAction : [];
  const link = action?.value;
  if (!link) return;
  if (action.navigationType === DEEP_LINK) void ignoreErrors(() => attribution.openLink(link));
  else if (action.navigationType === RICH_LANDING) void openLink(link);
}
