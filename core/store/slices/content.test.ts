import type { AlertBanner, AssembledContent } from '../../domain/records/content';
import { exploreMore as selectExploreMore } from '../../select/content';
import { createTestStore, type TestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';

const server = sandboxPerTest();

function load({ dispatch, endpoints }: TestStore, content: Partial<Record<keyof AssembledContent, unknown>>) {
  server.answer('GET /contentful/get-mobile-content-data', content);
  return dispatch(endpoints.getAssembledData.initiate({ isLoggedIn: false }, { forceRefetch: true }));
}

test('if fields are missing in the content, the old tiles stay, but banners, blocks and modals are cleared', async () => {
  const app = createTestStore();
  const whatsNew = { title: 'New', cards: [{ id: '1' }] };
  const modals = { items: [{ id: 'modal' }] };
  await load(app, { whatsNew, homeMainBanner: { title: 'Hi' }, experienceBlocks: [{}], communicationModals: modals });
  expect(app.getState()).toMatchObject({ whatsNew, experienceBlocks: [{}], communicationModals: modals });

  await load(app, { whatsNew: null });

  expect(app.getState()).toMatchObject({ whatsNew, experienceBlocks: [], communicationModals: { items: [] } });
  expect(app.getState().homeMainBanner).toEqual({});
});

test('a link finds its tile, whose id may come as a number', async () => {
  const app = createTestStore();
  await load(app, { exploreMore: { cards: [{ id: 1, title: 'New' }] } });
  expect(selectExploreMore.byId('1')(app.getState())?.title).toBe('New');
});

test('the content is shown without HTML, and keeps its line breaks and the spaces in rich text', async () => {
  const app = createTestStore();
  const typed = '<p><b>Two</b> for one &amp; more</p>\n2 < 3 &region;<br/>';
  const shown = 'Two for one & more\n\n2 < 3 &region;';
  const tilesWith = (text: string) => ({ cards: [{ id: '1', description: text, badge: { title: text } }] });
  const modalWith = (bodyText: string) => ({ items: [{ id: 'adhoc', bodyText }] });
  const caloriesLegal = { nodeType: 'document', content: [{ nodeType: 'text', value: '2,000 a day ' }] };
  await load(app, {
    exploreMore: tilesWith(typed),
    homeMainBanner: { title: typed },
    communicationModals: modalWith(typed),
    caloriesLegal,
  });
  server.answer('GET /contentful/alert-banner-data', { text: typed });
  await app.dispatch(app.endpoints.getAlertBanner.initiate());

  const { exploreMore, homeMainBanner, globalAlertBanner, ...others } = app.getState();
  expect(exploreMore).toEqual(tilesWith(shown));
  expect(others).toMatchObject({ communicationModals: modalWith(shown), caloriesLegal });
  expect([homeMainBanner.homeMainBanner?.title, globalAlertBanner.text]).toEqual([shown, shown]);
});

test('groups of constants with the same name are merged', async () => {
  const app = createTestStore();
  const group = (key: string, value: string) => ({ name: 'bag', repeater: [{ key, value }] });

  await load(app, { constants: { data: [group('a', '1'), null, { name: 'none' }, group('b', '2'), group('a', '3')] } });

  expect(app.getState().constants.constantsContents).toEqual({ bag: { a: '3', b: '2' } });
});

test('an alert of the day shows until it is switched off or closed, and then only with another text', async () => {
  const { dispatch, endpoints, getState, slices } = createTestStore();
  async function loadAlert(alert: AlertBanner) {
    server.answer('GET /contentful/alert-banner-data', alert);
    await dispatch(endpoints.getAlertBanner.initiate(undefined, { forceRefetch: true }));
    return getState().globalAlertBanner.showGlobalAlertBanner;
  }

  const holiday = { text: 'Closed for the holiday', showGlobalAlertBanner: true };
  expect(await loadAlert(holiday)).toBe(true);
  dispatch(slices.globalAlertBanner.actions.showGlobalAlertBanner(false));
  expect(await loadAlert(holiday)).toBe(false);
  expect(await loadAlert({ text: 'Open again' })).toBe(true);
  expect(await loadAlert({ text: 'Open again', showGlobalAlertBanner: false })).toBe(false);
  expect(await loadAlert(holiday)).toBe(true);
  expect(await loadAlert({})).toBe(false);
});
