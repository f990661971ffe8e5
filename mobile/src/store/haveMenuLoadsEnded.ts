import type { EndpointName, StoreState } from '@corvane/core';
import { QueryStatus } from '@reduxjs/toolkit/query';

const MENU_LOADS: readonly unknown[] = ['getMenuData', 'refreshMenu'] satisfies EndpointName[];

/** False if the app hasn't requested the menu yet. */
export function haveMenuLoadsEnded({ api }: Pick<StoreState, 'api'>): boolean {
  const loads = Object.values(api.queries).filter((query) => MENU_LOADS.includes(query?.endpointName));
  return loads.length > 0 && loads.every((query) => query?.status !== QueryStatus.pending);
}
