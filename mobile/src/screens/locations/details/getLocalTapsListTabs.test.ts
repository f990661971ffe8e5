/*
 * Checks which tabs a tap list produces, and in which order.
 */
import { EBeerType } from '@corvane/core';
import { getLocalTapsListTabs } from './getLocalTapsListTabs';

test('the tap list has a tab for each known kind of beer on tap, craft first', () => {
  const tabs = { [EBeerType.DOMESTIC]: 'domestic', [EBeerType.CRAFT]: 'craft', [EBeerType.IMPORTED]: 'imported' };
  const beers = (count: number) => ({ count, items: [] });
  // Domestic has no beers and cider has no tab, so both must drop out. Craft comes last here to
  // prove the sorting.
  const beersByType = { IMPORTED: beers(1), DOMESTIC: beers(0), CIDER: beers(4), CRAFT: beers(2) };
  expect(getLocalTapsListTabs({ beersByType }, tabs)).toEqual(['craft', 'imported']);
  expect(getLocalTapsListTabs(undefined, tabs)).toEqual([]);
});
