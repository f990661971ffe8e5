import { buildValues } from '../build/buildValues';
import { fetchJson } from '../http/fetchJson';
import { createCallRecorder } from '../standIn/serviceCalls';

export type ContentCardAction = {
  navigationType?: string;
  /** A URL, if the action opens one. */
  value?: string;
  kvPairs?: Partial<Record<string, string>>;
};

/** A part of a marketing card, such as its picture or button. */
export type ContentCardWidget = { id: number; content?: string; actionList?: ContentCardAction[] };

export type ContentCard = {
  cardId: string;
  category: string;
  template: { containers: { widgets: ContentCardWidget[] }[] };
};

const record = createCallRecorder('messaging');

const shownIds = new Set<string>();
const clickedIds = new Set<string>();
let hasStarted = false;

/** Before this, loading cards fails. */
export async function startCards(workspaceKey: string): Promise<void> {
  record('startCards', { workspaceKey });
  hasStarted = true;
}

async function loadCards(): Promise<ContentCard[]> {
  if (!hasStarted) throw new Error('The content cards have not been started');
  record('fetchCards');
  const { cards } = await fetchJson<{ cards: ContentCard[] }>(`${buildValues.CONTENT_CARDS_URL}`);
  return cards;
}

const categoriesOf = (cards: ContentCard[]) => [...new Set(cards.map(({ category }) => category))];
const countOutside = async (ids: Set<string>) => (await loadCards()).filter(({ cardId }) => !ids.has(cardId)).length;

/** Loads marketing cards. The `report…` functions are stand-ins, which send nothing. */
export const contentCards = {
  all: loadCards,
  categories: async () => categoriesOf(await loadCards()),
  ofCategory: async (category: string) => ({
    category,
    cards: (await loadCards()).filter((card) => card.category === category),
  }),
  countNew: () => countOutside(shownIds),
  countUnclicked: () => countOutside(clickedIds),

  async overview() {
    const cards = await loadCards();
    const categories = categoriesOf(cards);
    return { shouldShowAllTab: categories.length > 1, categories, cards };
  },

  reportDelivered: () => record('cardsDelivered'),

  reportShown({ cardId }: ContentCard) {
    shownIds.add(cardId);
    record('cardShown', cardId);
  },

  reportClick({ cardId }: ContentCard, widgetId: number) {
    clickedIds.add(cardId);
    record('cardClicked', cardId, widgetId);
  },
};
