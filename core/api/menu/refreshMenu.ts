import { os } from '@corvane/platform';
import type { SerializedError } from '@reduxjs/toolkit';
import { ECacheTypes } from '../../domain/enums/menu';
import type { ClearCacheRequest, ClearCacheResponse, StoredMenu } from '../../domain/records/menu';
import * as selectUser from '../../select/user';
import {
  clearLoaded,
  initializeScheduler,
  refreshMenuCancel,
  refreshMenuFailure,
  refreshMenuSuccess,
  setMenuProducts,
} from '../../store/actions/menu';
import { asCallError, type Call, CallFailure } from '../client/call';
import type { CallError } from '../client/request';
import { type MenuArgs, toIsoString, withAutoDiscounts } from './createMenuLoader';
import { resetHappyHourPrices } from './mapAutoDiscountsOnMenu';

type CallResult<Data> = Promise<{ data?: Data; error?: CallError | SerializedError }>;

export type MenuCalls = {
  clearCache: (body: ClearCacheRequest) => CallResult<ClearCacheResponse>;
  getMenuData: (args: MenuArgs) => CallResult<StoredMenu>;
};

function fail(msg: string, error: CallError | SerializedError | undefined, call: Call): never {
  call.dispatch(refreshMenuFailure({ msg, error }));
  throw new CallFailure(asCallError(error));
}

function keepStoredMenu(call: Call): StoredMenu {
  call.dispatch(refreshMenuCancel({ msg: 'Menu refresh is not necessary' }));
  return call.state().menu;
}

/** Loads the menu, unless the stored menu is up to date. */
export async function refreshMenu(
  args: MenuArgs,
  call: Call,
  { clearCache, getMenuData }: MenuCalls,
): Promise<StoredMenu> {
  const { locationId, includeAutoDiscounts } = args;
  const { loadedAt } = call.state().menu;

  if (loadedAt) {
    const { data, error } = await clearCache({ platform: os, menu: { loadedAt: toIsoString(loadedAt) } });
    if (error) fail('Can not refresh due to cache issue.', error, call);
    // The customer has selected another restaurant, whose menu is loaded separately.
    if ((locationId ?? '') !== selectUser.storeId(call.state())) return keepStoredMenu(call);
    if (!data?.cachesToClear?.includes(ECacheTypes.menu)) {
      if (locationId) call.dispatch(initializeScheduler({ locationId }));
      if (includeAutoDiscounts) {
        const state = call.state();
        call.dispatch(setMenuProducts(withAutoDiscounts(resetHappyHourPrices(state.menu.products), state)));
      }
      return keepStoredMenu(call);
    }
    call.dispatch(clearLoaded());
  }

  const { data, error } = await getMenuData({ locationId, includeAutoDiscounts });
  // An `AbortError` isn't a failure here: the app is already loading another restaurant's menu.
  if (error?.name === 'AbortError') return keepStoredMenu(call);
  if (error || !data) fail('Can not load the menu.', error, call);
  call.dispatch(refreshMenuSuccess('Menu refreshed successfully'));
  call.dispatch(initializeScheduler({ locationId: locationId ?? '' }));
  return data;
}
