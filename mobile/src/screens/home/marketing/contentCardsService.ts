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

/** The ids of a marketing card's parts. */
const WIDGET = { picture: 0, title: 1, description: 2, button: 3 };
const TILES_DELAY_MS = 2000;
const [DEEP_LINK, RICH_LANDING] = MOE_CARD_NAV_TYPE;

/** Resolves with `undefined` without the customer's consent, before MoEngage has started, or after an error. */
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
    // `handleCTAClick` needs the original card to tell MoEngage about a press on the button.
    card,
    sequence,
  };
}

const rankOf = ({ sequence }: MarketingTile) => Number(sequence) || 0;

/** Despite the name, also converts cards for the "what's new" carousel. Reports the cards as shown. */
export function transformToExploreMore(cards: ContentCard[]): MarketingTile[] {
  const tiles = cards.flatMap((card) => {
    const tile = tileOf(card);
    if (!tile) return [];
    // By design, a card counts as shown as soon as it has loaded, not when the customer sees it.
    contentCards.reportShown(card);
    return tile;
  });
  return tiles.sort((a, b) => rankOf(a) - rankOf(b));
}

export const fetchMoEngageCards = () =>
  ask(async () => {
    const cards = await contentCards.all();
    contentCards.reportDelivered();
    const tiles = transformToExploreMore(cards);
    await waitFor(TILES_DELAY_MS);
    return tiles;
  });

/** Only used by tests. @public */
export const fetchMoEngageCategories = () => ask(contentCards.categories);
/** Only used by tests. @public */
export const getCardsForCategory = (category: string) => ask(() => contentCards.ofCategory(category));
/** Only used by tests. Counts the cards that weren't reported to MoEngage as shown yet. @public */
export const getMoEngageCardsCount = () => ask(contentCards.countNew);
/** Only used by tests. @public */
export const getUnClickedCardsCount = () => ask(contentCards.countUnclicked);
export const getMoEngageCardsInfo = () => ask(contentCards.overview);
/** Only used by tests. @public */
export const isAllMoengageCategoryEnabled = async () => (await getMoEngageCardsInfo())?.shouldShowAllTab;

export function handleCTAClick({ card, primaryCTAAction }: MarketingTile): void {
  if (!card) return;
  void withConsent(KETCH_OPTIONS.PERSONALIZATION, () => contentCards.reportClick(card, WIDGET.button));

  const [action] = Array.isArray(primaryCTAAction) ? primaryCTAAction : [];
  const link = action?.value;
  if (!link) return;
  if (action.navigationType === DEEP_LINK) void ignoreErrors(() => attribution.openLink(link));
  else if (action.navigationType === RICH_LANDING) void openLink(link);
}
