/*
 * Loads the assets once for each brand and checks what that brand gets.
 */
import { loadAs } from '../../../testing/loadAs';

/**
 * Finds "store_pin_ZAQ" wherever the picture's data holds the path. `\w` doesn't match a hyphen,
 * so a name with one would lose its first part.
 */
const fileOf = (picture: unknown) => JSON.stringify(picture).match(/(\w+)\.png/)?.[1];

it.each([
  [
    'Mervos',
    'Mervos spinner',
    false,
    ['store_pin_Mervos', 'store_focused_pin_Mervos', 'favorite_pin_ZAQ', 'mervos_empty_container'],
  ],
  ['ZAQ', 'ZAQ spinner', false, ['store_pin_ZAQ', 'store_focused_pin_ZAQ', 'favorite_pin_ZAQ', 'zaq_empty_container']],
  [
    'Nobix',
    'Nobix menu loading',
    true,
    ['store_pin_Nobix', 'checkout_pin_Nobix', 'favorite_pin_Nobix', 'nobix_empty_container'],
  ],
] as const)('gives %s its own loader, pins and empty picture', (brand, loader, hasDrawnPin, files) => {
  // The brand is chosen while the modules load, so `require` must stay inside the callback.
  const assets: typeof import('../assets') = loadAs(brand, () => require('../assets'));
  expect(assets.LoaderAnimation.nm).toBe(loader);
  expect([assets.StorePin, assets.StoreCheckoutPin, assets.FavoritePin, assets.EmptyContainer].map(fileOf)).toEqual(
    files,
  );
  expect(Boolean(assets.StorePinSVG)).toBe(hasDrawnPin);
});
