/*
 * Loads mocked content into a whole test store and checks what arrives in its state. `load` sets
 * the answer to the content request and then dispatches the query, so a test lists just the
 * members that matter to it.
 */
import type { AssembledContent } from '../../domain/records/content';
import { createTestStore, type TestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';

const server = sandboxPerTest();

function load({ dispatch, endpoints }: TestStore, content: Partial<Record<keyof AssembledContent, unknown>>) {
  server.answer('GET /contentful/get-mobile-content-data', content);
  // Without `forceRefetch`, the second load in a test would get the cached result, because its
  // arguments are the same as before.
  return dispatch(endpoints.getAssembledData.initiate({ isLoggedIn: false }, { forceRefetch: true }));
}

test('content that lacks a member keeps the tiles, but empties banners, blocks and modals', async () => {
  const app = createTestStore();
  const whatsNew = { title: 'New', cards: [{ id: 1 }] };
  const modals = { items: [{ id: 'modal' }] };
  await load(app, { whatsNew, homeMainBanner: { title: 'Hi' }, experienceBlocks: [{}], communicationModals: modals });
  expect(app.getState()).toMatchObject({ whatsNew, experienceBlocks: [{}], communicationModals: modals });

  await load(app, { whatsNew: null });

  expect(app.getState()).toMatchObject({ whatsNew, experienceBlocks: [], communicationModals: { items: [] } });
  expect(app.getState().homeMainBanner).toEqual({});
});

test('groups of constants with the same name are merged', async () => {
  const app = createTestStore();
  const group = (key: string, value: string) => ({ name: 'bag', repeater: [{ key, value }] });

  // Null and a group without a `repeater` leave nothing in the result. Key `a` occurs twice, and
  // the later value '3' replaces '1'.
  await load(app, { constants: { data: [group('a', '1'), null, { name: 'none' }, group('b', '2'), group('a', '3')] } });

  expect(app.getState().constants.constantsContents).toEqual({ bag: { a: '3', b: '2' } });
});
