/*
 * Builds the sample beer list of a restaurant, grouped by beer type. The store id picks the guest
 * beer, so the same restaurant gets the same list on every call.
 */
import { EBeerType, type LocalTapList, type TapListBeer } from '@corvane/core/domain';

/**
 * Without `TALL`, or with 0, the size is left out instead of being listed as `undefined`.
 */
const pints = (name: string, REGULAR: number, TALL?: number): TapListBeer => ({
  name,
  caloriesBySize: TALL ? { REGULAR, TALL } : { REGULAR },
});

const GUEST_TAPS = [pints('Third Rail Red', 210, 300), pints('Fog Delay Hazy', 240, 340), pints('Rally Cap Rye', 220)];

const group = (items: TapListBeer[]) => ({ count: items.length, items });

/** One beer depends on the restaurant, and the others are always the same. */
export function tapListOf(storeId: string): LocalTapList {
  // The remainder is an index into the guest beers: 2003 % 3 = 2 picks Rally Cap Rye. An id that
  // isn't a number gives NaN, for which `slice` returns no guest beer.
  const guest = Number(storeId) % GUEST_TAPS.length;
  return {
    beersByType: {
      [EBeerType.DOMESTIC]: group([
        pints('Bleacher Lager', 150, 220),
        pints('Bleacher Light', 110, 160),
        pints('Prairie Wheat', 170, 250),
      ]),
      [EBeerType.CRAFT]: group([
        pints('Extra Innings IPA', 220, 320),
        pints('Night Game Stout', 240),
        { name: 'Barrel Room Quad', caloriesBySize: { GOBLET: 290 } },
        ...GUEST_TAPS.slice(guest, guest + 1),
      ]),
      [EBeerType.IMPORTED]: group([pints('Alpenpfiff Pilsner', 160, 230), pints('Costa Clara', 140, 210)]),
    },
  };
}
