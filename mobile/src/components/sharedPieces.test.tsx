import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { eventsNamed } from '../../testing/checkout';
import { renderHookOnScreen, renderOnScreen } from '../../testing/renderOnScreen';
import { startApp } from '../../testing/startApp';

const BURGER = { productId: 'hearth-classic', displayName: 'Hearth Classic', quantity: 1 };

test('the heart asks a guest to sign in, says once that a save failed, and fills when one works', async () => {
  const app = await startApp({ restaurant: true });
  const { useFavoriteHeart } = jest.requireActual<typeof import('../hooks/favorites/useFavoriteHeart')>(
    '../hooks/favorites/useFavoriteHeart',
  );
  const { result, perform, top, goBack } = await renderHookOnScreen(app, () => useFavoriteHeart(BURGER, 'PDP'));

  await perform(() => result.current.onPress());
  expect(top()?.name).toBe('AUTH_MODAL');

  await goBack();
  await perform(() => app.signIn('sam@example.com'));
  phone.toasts = [];
  app.sandbox.faults.add('POST /customer/account/preferences/favorite/item', { status: 500 });
  await perform(() => result.current.onPress());
  await waitFor(() => expect(phone.toasts).toMatchObject([{ type: 'custom', position: 'top' }]));
  expect(result.current.isAddedToFavorites).toBe(false);

  await perform(() => result.current.onPress());
  expect(result.current).toMatchObject({ isAddedToFavorites: true, showAnimation: true });
});

test('a condiment’s counter says when it reaches the limit, and stops there', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true });
  const { Condiment } = jest.requireActual<typeof import('./condiments/Condiment')>('./condiments/Condiment');
  const limit = app.read(app.select.user.maxAllowedItems) ?? 0;
  const condiment = Object.values(app.read(app.select.menu.products)).find(app.core.isProductACondiment);
  function TwoBelowTheLimit() {
    const [count, setCount] = useState(0);
    const counter = { incrementCondiment: () => setCount(count + 1), decrementCondiment: () => setCount(count - 1) };
    return (
      <Condiment
        id={condiment?.id ?? ''}
        condimentsCount={count}
        addedCondimentsCount={limit - 2 + count}
        {...counter}
      />
    );
  }
  await renderOnScreen(app, <TwoBelowTheLimit />);
  phone.toasts = [];
  expect(screen.getByLabelText(/^Decrease/)).toBeDisabled();

  fireEvent.press(screen.getByLabelText(/^Increase/));
  expect(phone.toasts).toEqual([]);

  fireEvent.press(screen.getByLabelText(/^Increase/));
  expect(phone.toasts).toMatchObject([{ text1: `You've reached the condiment limit (${limit}).` }]);
  expect(screen.getByLabelText(/^Increase/)).toBeDisabled();
});

test.each`
  decision        | hasLine  | label               | opens                | events
  ${undefined}    | ${true}  | ${'Start An Order'} | ${'LOCATIONS_STACK'} | ${[{ link_text: 'Pickup', link_type: 'Home' }]}
  ${'orderNow'}   | ${false} | ${'Order Now'}      | ${'APP_TABS'}        | ${[]}
  ${'startOrder'} | ${true}  | ${'Add More Items'} | ${'APP_TABS'}        | ${[]}
`('with the experiment at $decision the order button reads $label and opens $opens', async (row) => {
  const app = await startApp({ restaurant: true });
  if (row.hasLine) app.add('hearth-classic');
  const { OrderButton } = jest.requireActual<typeof import('./orderButton/OrderButton')>('./orderButton/OrderButton');
  const { top } = await renderOnScreen(
    app,
    <OrderButton accessibilityLabel="Home" optimizelyDecision={row.decision} isLocationSelected />,
  );

  fireEvent.press(screen.getByTestId(`Home - ${row.label}`));

  expect(top()?.name).toBe(row.opens);
  expect(eventsNamed('link_click')).toMatchObject(row.events);
});

test('a poll of the menu does not count as its loading', async () => {
  const app = await startApp({ restaurant: true });
  const { useIsMenuFetching, useProductsFetching } = jest.requireActual<
    typeof import('../hooks/menu/useProductsFetching')
  >('../hooks/menu/useProductsFetching');
  const seen: string[] = [];
  const { perform } = await renderHookOnScreen(app, () =>
    seen.push(`${useProductsFetching().isLoading} ${useIsMenuFetching()}`),
  );
  const menuArgs = { locationId: '1001', includeAutoDiscounts: false };

  act(() => void app.dispatch(app.endpoints.getMenuData.initiate(menuArgs, { forceRefetch: true })));
  await waitFor(() => expect(seen).toContain('false true'));
  await perform(app.settled);

  expect(new Set(seen)).toEqual(new Set(['false false', 'false true']));
});
