import type { EndpointName, StoreState } from '@corvane/core';
import { QueryStatus } from '@reduxjs/toolkit/query';

const MENU_LOADS: readonly unknown[] = ['getMenuData', 'refreshMenu'] satisfies EndpointName[];

/** True if the app has requested the menu, and all these requests have ended. */
export function haveMenuLoadsEnded({ api }: Pick<StoreState, 'api'>): boolean {
  const loads = Object.values(api.queries).filter((query) => MENU_LOADS.includes(query?.endpointName));
  return loads.length > 0 && loads.every((query) => query?.status !== QueryStatus.pending);
}
