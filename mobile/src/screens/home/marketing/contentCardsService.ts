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

/** The ids of the four widgets of a campaign's card. */
const WIDGET = { picture: 0, title: 1, description: 2, button: 3 };
const TILES_DELAY_MS = 2000;
const [DEEP_LINK, RICH_LANDING] = MOE_CARD_NAV_TYPE;

/**
 * Calls the messaging service. Resolves with `undefined` without the customer's consent, before the service has
 * started, or after an error.
 */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  if (await getConsent(KETCH_OPTIONS.PERSONALIZATION)) return question().catch(() => undefined);
}

/** A sample card. Fields of the real cards that have another type are dropped, because people fill them in by hand. */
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
 * Converts a card to a tile. Returns `undefined` for a card without a container. The tile keeps the card, because the
 * service needs it to report a press.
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

/** Not used by the app itself, only by tests, developer tools or an `index.ts`. @public */
export const fetchMoEngageCategories = () => ask(contentCards.categories);
/** Not used by the app itself, only by tests, developer tools or an `index.ts`. @public */
export const getCardsForCategory = (category: string) => ask(() => contentCards.ofCategory(category));
/** Not used by the app itself, only by tests, developer tools or an `index.ts`. @public */
export const getMoEngageCardsCount = () => ask(contentCards.countNew);
/** Not used by the app itself, only by tests, developer tools or an `index.ts`. @public */
export const getUnClickedCardsCount = () => ask(contentCards.countUnclicked);
export const getMoEngageCardsInfo = () => ask(contentCards.overview);
/** Not used by the app itself, only by tests, developer tools or an `index.ts`. @public */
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
