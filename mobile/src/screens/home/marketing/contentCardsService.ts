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
 * Calls the messaging service. Resolves with `undefined` if the customer hasn't consented, if the service hasn't
 * started yet, or after an error.
 */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  if (await getConsent(KETCH_OPTIONS.PERSONALIZATION)) return question().catch(() => undefined);
}

/**
 * A sample marketing card, which defines the type of each field. People fill in the real cards by hand, so a field can
 * have another type. Such a field is dropped.
 */
const A_CARD: ContentCard = {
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
 * Converts a marketing card to a tile for home. Returns `undefined` if the card has no content. The tile keeps the
 * card, because the messaging service needs it when a press is reported.
 */
function tileOf(card: ContentCard): MarketingTile | undefined {
  const read = parseBySample(A_CARD, card);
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
    card,
    sequence,
  };
}

const rankOf = ({ sequence }: MarketingTile) => Number(sequence) || 0;

/**
 * Converts marketing cards to the tiles of home's carousels, and sorts them by `sequence`. Reports each converted card
 * to the service as shown, even if no carousel uses it.
 */
export function transformToExploreMore(cards: ContentCard[]): MarketingTile[] {
  const tiles = cards.flatMap((card) => {
    const tile = tileOf(card);
    if (!tile) return [];
    contentCards.reportShown(card);
    return tile;
  });
  return tiles.sort((a, b) => rankOf(a) - rankOf(b));
}

/** Loads the messaging service's cards as marketing tiles, and reports them to the service as delivered. */
export const fetchMoEngageCards = () =>
  ask(async () => {
    const cards = await contentCards.all();
    contentCards.reportDelivered();
    const tiles = transformToExploreMore(cards);
    await waitFor(TILES_DELAY_MS);
    return tiles;
  });

/** Loads the categories of the messaging service's cards. Only tests use this. @public */
export const fetchMoEngageCategories = () => ask(contentCards.categories);
/** Loads the messaging service's cards of one category. Only tests use this. @public */
export const getCardsForCategory = (category: string) => ask(() => contentCards.ofCategory(category));
/** Counts the cards that the customer hasn't seen yet. Only tests use this. @public */
export const getMoEngageCardsCount = () => ask(contentCards.countNew);
/** Counts the cards whose button the customer hasn't pressed yet. Only tests use this. @public */
export const getUnClickedCardsCount = () => ask(contentCards.countUnclicked);
/** Loads the messaging service's cards together with their categories. */
export const getMoEngageCardsInfo = () => ask(contentCards.overview);
/** True if a list of the cards needs an "All" tab beside the tabs of the categories. Only tests use this. @public */
export const isAllMoengageCategoryEnabled = async () => (await getMoEngageCardsInfo())?.shouldShowAllTab;

/** Reports the press on a card's button, and opens its link. */
export function handleCTAClick({ card, primaryCTAAction }: MarketingTile): void {
  if (!card) return;
  void withConsent(KETCH_OPTIONS.PERSONALIZATION, () => contentCards.reportClick(card, WIDGET.button));

  const [action] = Array.isArray(primaryCTAAction) ? primaryCTAAction : [];
  const link = action?.value;
  if (!link) return;
  if (action.navigationType === DEEP_LINK) void ignoreErrors(() => attribution.openLink(link));
  else if (action.navigationType === RICH_LANDING) void openLink(link);
}
