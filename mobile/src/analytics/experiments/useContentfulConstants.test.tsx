/*
 * Checks how fetched texts and fallbacks combine for two brands, with a store whose state never
 * changes and a brand set through `FlagsProvider`.
 */
import { createTestStore } from '@corvane/core/testing';
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { BRAND_IDS } from '../../config/brandIds';
import { FlagsProvider } from '../../config/Flag';
import { fallbackConstants } from './fallbackConstants';
import { useContentfulConstants } from './useContentfulConstants';

const fetched = { APP_NOT_ENOUGH_POINTS_HEADING: 'Keep going' };

// ZAQ gets the fetched "Keep going" in place of the fallback heading and keeps the other
// fallbacks. Mervos gets nothing, although the store holds the same fetched text.
test.each([
  [BRAND_IDS.ZAQ, { ...fallbackConstants.Offers, ...fetched }],
  [BRAND_IDS.Mervos, {}],
])('the offer texts of %s', async (brand, texts) => {
  const state = { ...createTestStore().getState(), constants: { data: [], constantsContents: { Offers: fetched } } };
  const store = configureStore({ reducer: () => state });
  const { result } = await renderHook(() => useContentfulConstants('Offers'), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <FlagsProvider brandFlag={brand}>{children}</FlagsProvider>
      </Provider>
    ),
  });
  expect(result.current).toEqual(texts);
});
