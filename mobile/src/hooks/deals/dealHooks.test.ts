import { waitFor } from '@testing-library/react-native';
import { appHooks, FIRST_SCREEN, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, NOON, startApp } from '../../../testing/startApp';

test('the steps of a deal depend on the bag', async () => {
  const app = await startApp({ signedIn: true, restaurant: true });
  const { useSuggestedStep } = appHooks();
  const { result, perform } = await renderHookOnScreen(app, () => ({
    buyAndGet: useSuggestedStep('get-free'),
    oneOfSeveral: useSuggestedStep('percent-off'),
    oneProduct: useSuggestedStep('set-price'),
    unknown: useSuggestedStep('no-such-deal'),
  }));
  const nothing = { step: 0, isDealFulfilled: false, autoSuggestionIds: [], buyIdsToSelect: 0, getIdsToSelect: 0 };
  expect(result.current).toMatchObject({
    buyAndGet: { isOneSuggestedScreen: false, buyIdsToSelect: 1, getIdsToSelect: 1 },
    oneOfSeveral: { step: 0, isDealFulfilled: false, buyIdsToSelect: 1 },
    oneProduct: nothing,
    unknown: nothing,
  });

  await perform(() => ['tall-order', 'apple-hand-pie'].map((id) => app.add(id)));
  expect(result.current).toMatchObject({
    buyAndGet: { isOneSuggestedScreen: true, isDealFulfilled: false, buyIdsToSelect: 0, getIdsToSelect: 1 },
    oneOfSeveral: { step: 1, buyIdsToSelect: 0, autoSuggestionIds: ['apple-hand-pie'] },
  });
  expect(result.current.buyAndGet.remainingProductsToSelect).toHaveLength(1);

  await perform(() => app.add('corkscrew-fries-medium'));
  expect(result.current.buyAndGet).toMatchObject({ isDealFulfilled: true, remainingProductsToSelect: [] });
});

describe('closing the screen', () => {
  async function withInStoreCode() {
    const app = await startApp({ signedIn: true, restaurant: true });
    await app.dispatch(app.endpoints.getOfferQrCode.initiate({ offerCode: 'mervos-alex-in-store' })).unwrap();
    await app.dispatch(app.endpoints.getUserRewards.initiate()).unwrap();
    return app;
  }

  /** `letCodeRunOut` sets the clock to a time after the in-store code's end, and waits until the hook has noticed. */
  async function visitDeal(app: App, closesScreen: boolean) {
    const { useSuggestedStep } = appHooks();
    const { useCountdownTimer } =
      jest.requireActual<typeof import('../time/useCountdownTimer')>('../time/useCountdownTimer');
    const end = app.read(app.select.user.userRewards).instoreRedemptionOffer?.expirationDateTime;
    const visit = await renderHookOnScreen(app, () => {
      useSuggestedStep('in-store', { closesScreen });
      return useCountdownTimer(end);
    });
    async function letCodeRunOut() {
      app.setNow(Date.parse(NOON) + 20 * 60_000);
      await waitFor(() => expect(visit.result.current).toBe(0));
    }
    return { ...visit, letCodeRunOut };
  }

  test('a deal’s card stays when its in-store code expires', async () => {
    const { letCodeRunOut, routeNames } = await visitDeal(await withInStoreCode(), false);
    await letCodeRunOut();
    expect(routeNames()).toEqual([FIRST_SCREEN, 'VISITED']);
  });

  test('the screen closes itself if it uses this option, and never the screen above it', async () => {
    const { letCodeRunOut, routeNames, cover, goBack } = await visitDeal(await withInStoreCode(), true);
    await cover();
    await letCodeRunOut();
    expect(routeNames()).toHaveLength(3);

    await goBack();
    await waitFor(() => expect(routeNames()).toEqual([FIRST_SCREEN]));
  });

  test.each([
    ['stays for a locked deal whose code is gone', 'in-store', [FIRST_SCREEN, 'VISITED']],
    ['closes without a deal', undefined, [FIRST_SCREEN]],
  ])('it %s', async (_, dealId, names) => {
    const app = await withInStoreCode();
    app.dispatch(app.slices.userData.actions.resetInstoreRedemptionOffer());
    const { routeNames } = await renderHookOnScreen(app, () =>
      appHooks().useSuggestedStep(dealId, { closesScreen: true }),
    );
    expect(routeNames()).toEqual(names);
  });
});

describe('a tap on a deal', () => {
  const only = (menuId: string) => ({ buyCount: 1, eligibleIds: [{ menuId }] });

  test('leads to its one product, to the choice of products, or to the menu', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    const { useDealNavigationSolver: useRoute } = appHooks();
    const { result } = await renderHookOnScreen(app, () => [
      useRoute('set-price', only('hearth-classic')),
      useRoute('set-price', { ...only('hearth-classic'), buyCount: 2 }),
      useRoute('whole-order', { isIncludesAll: true }),
    ]);

    expect(result.current).toEqual([
      { product: 'hearth-classic', params: { offer: 'set-price' } },
      { over: 'REDEEM_DEAL', params: { id: 'set-price' } },
      { tab: 'MENU_STACK' },
    ]);
  });

  test('at Nobix opens the choice, unless it is for the whole order', async () => {
    const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
    const { useDealNavigationSolver: useRoute } = appHooks();
    const { result } = await renderHookOnScreen(app, () => [
      useRoute('get-free', only('bacon-roadster')),
      useRoute('whole-order', { isIncludesAll: true }),
    ]);

    expect(result.current).toMatchObject([
      { over: 'REDEEM_DEAL', params: { isNobixReward: true, initialStep: 0, buyIdsToSelect: 1, getIdsToSelect: 1 } },
      { tab: 'MENU_STACK' },
    ]);
  });
});
