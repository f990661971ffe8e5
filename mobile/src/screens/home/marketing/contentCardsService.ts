import { getConsent, KETCH_OPTIONS, quietly, withConsent } from '@corvane/core';
import { attribution, type ContentCard, contentCards } from '@corvane/platform';
import { MOE_CARD_NAV_TYPE } from '../../../config/constants/campaigns';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { openLink } from '../../../utils/navigation/openLink';
import { waitFor } from '../../../utils/time/promises';
import { htmlToText } from './tileTexts';

/** Campaigns build their cards from four widgets with these ids. */
const WIDGET = { picture: 0, title: 1, description: 2, button: 3 };
const TILES_DELAY_MS = 2000;
const [DEEP_LINK, RICH_LANDING] = MOE_CARD_NAV_TYPE;

/** Gives nothing without the customer's consent, before the service has started, and when it fails. */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  if (await getConsent(KETCH_OPTIONS.PERSONALIZATION)) return question().catch(() => undefined);
}

function tileOf(card: ContentCard): MarketingTile {
  const [container] = card.template.containers;
  if (!container) throw new Error(`The card ${card.cardId} has no container`);
  const widget = (id: number) => container.widgets.find((each) => each.id === id);
  const actions = widget(WIDGET.button)?.actionList;
  const { subtitle, details, legaltext, badgeTitle, sequence } = actions?.[0]?.kvPairs ?? {};

  return {
    id: card.cardId,
    image: widget(WIDGET.picture)?.content,
    title: htmlToText(widget(WIDGET.title)?.content),
    description: htmlToText(widget(WIDGET.description)?.content),
    primaryCTAText: htmlToText(widget(WIDGET.button)?.content),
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

/** The tiles in display order. Every card is reported as shown, whether or not a carousel takes it. */
export function transformToExploreMore(cards: ContentCard[]): MarketingTile[] {
  const tiles = cards.map((card) => {
    const tile = tileOf(card);
    contentCards.reportShown(card);
    return tile;
  });
  return tiles.sort((a, b) => rankOf(a) - rankOf(b));
}

/** All tiles or none: one malformed card ends the fetch. */
export const fetchMoEngageCards = () =>
  ask(async () => {
    const cards = await contentCards.all();
    contentCards.reportDelivered();
    const tiles = transformToExploreMore(cards);
    await waitFor(TILES_DELAY_MS);
    return tiles;
  });

/** @public */
export const fetchMoEngageCategories = () => ask(contentCards.categories);
/** @public */
export const getCardsForCategory = (category: string) => ask(() => contentCards.ofCategory(category));
/** @public */
export const getMoEngageCardsCount = () => ask(contentCards.countNew);
/** @public */
export const getUnClickedCardsCount = () => ask(contentCards.countUnclicked);
export const getMoEngageCardsInfo = () => ask(contentCards.overview);
/** @public */
export const isAllMoengageCategoryEnabled = async () => (await getMoEngageCardsInfo())?.shouldShowAllTab;

/** Reports the press on a card's button and follows its link. */
export function handleCTAClick({ card, primaryCTAAction }: MarketingTile): void {
  if (!card) return;
  void withConsent(KETCH_OPTIONS.PERSONALIZATION, () => contentCards.reportClick(card, WIDGET.button));

  const [action] = Array.isArray(primaryCTAAction) ? primaryCTAAction : [];
  const link = action?.value;
  if (!link) return;
  if (action.navigationType === DEEP_LINK) void quietly(() => attribution.openLink(link));
  else if (action.navigationType === RICH_LANDING) void openLink(link);
}
