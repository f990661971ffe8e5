/*
 * Turns a tap list into tab values, leaving out kinds without beers and names that `EBeerType`
 * doesn't contain; a missing list gives no tabs.
 */
import { EBeerType, type LocalTapList } from '@corvane/core';

/** Craft beer comes first. */
export function getLocalTapsListTabs<Tab>(tapList: LocalTapList | undefined, tabs: Record<EBeerType, Tab>): Tab[] {
  return Object.entries(tapList?.beersByType ?? {})
    .filter(([, { count }]) => count > 0)
    .flatMap(([name]) => Object.values(EBeerType).filter((type) => type === name))
    .sort((a, b) => Number(b === EBeerType.CRAFT) - Number(a === EBeerType.CRAFT))
    .map((type) => tabs[type]);
}
