import type { ContentCard } from '@corvane/platform';
import { callsTo } from '@corvane/platform/testing';
import { setSavedConsent } from '../../../../testing/analytics';
import { startApp } from '../../../../testing/startApp';
import { transformToExploreMore } from './contentCardsService';
import { normalizedText } from './tileTexts';

const card = (cardId: string, sequence?: string): ContentCard => ({
  cardId,
  category: 'Explore More',
  template: {
    containers: [
      {
        widgets: [
          { id: 3, content: 'Go', actionList: [{ kvPairs: { sequence, legaltext: '<i>Terms</i>' } }] },
          { id: 1, content: '<p>Fish &amp; chips</p><p>for &lt;b&gt; 2 < 3</p>' },
        ],
      },
    ],
  },
});

test.each([
  [' Valid today.<BR />Not on\t delivery \r\n', 'Valid today. Not on delivery'],
  ['One <br> \n <br>two', 'One two'],
  [undefined, ''],
])('%j stands on one line as %j', (text, expected) => {
  expect(normalizedText(text)).toBe(expected);
});

test('tiles are read by widget id and ordered by number; a card without a container costs only itself', () => {
  const empty = { ...card('empty'), template: { containers: [] } };
  const none = card('none');
  const tiles = transformToExploreMore([card('ten', '10'), card('two', '2'), empty, none, card('word', 'first')]);
  expect(tiles.map(({ id }) => id)).toEqual(['none', 'word', 'two', 'ten']);
  const title = 'Fish & chips for <b> 2 < 3';
  expect(tiles[0]?.card).toBe(none);
  expect(tiles[0]).toMatchObject({ title, description: '', primaryCTAText: 'Go', legalText: 'Terms' });
});

test('the service answers only once it has started, and only with consent', async () => {
  await startApp();
  const { messaging } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');
  const service = jest.requireActual<typeof import('./contentCardsService')>('./contentCardsService');
  expect(await service.fetchMoEngageCards()).toBeUndefined();

  await messaging.startCards('key');
  expect(await service.fetchMoEngageCategories()).toEqual(["What's New", 'Explore More']);
  expect((await service.getCardsForCategory('Explore More'))?.cards).toHaveLength(2);
  expect(await service.isAllMoengageCategoryEnabled()).toBe(true);
  service.transformToExploreMore((await service.getMoEngageCardsInfo())?.cards.slice(1) ?? []);
  expect([await service.getMoEngageCardsCount(), await service.getUnClickedCardsCount()]).toEqual([1, 4]);

  const fetches = callsTo('messaging', 'fetchCards').length;
  setSavedConsent({ personalization: false });
  expect(await service.fetchMoEngageCards()).toBeUndefined();
  expect(callsTo('messaging', 'fetchCards')).toHaveLength(fetches);
});
