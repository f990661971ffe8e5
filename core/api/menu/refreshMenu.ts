import { os } from '@corvane/platform';
import type { SerializedError } from '@reduxjs/toolkit';
import { ECacheTypes } from '../../domain/enums/menu';
import type { ClearCacheRequest, ClearCacheResponse, MenuPayload } from '../../domain/records/menu';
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

type Started<Data> = Promise<{ data?: Data; error?: CallError | SerializedError }>;

export type MenuCalls = {
  clearCache: (body: ClearCacheRequest) => Started<ClearCacheResponse>;
  getMenuData: (args: MenuArgs) => Started<MenuPayload>;
};

function fail(msg: string, error: CallError | SerializedError | undefined, call: Call): never {
  call.dispatch(refreshMenuFailure({ msg, error }));
  throw new CallFailure(asCallError(error));
}

function keepStoredMenu(call: Call): MenuPayload {
  call.dispatch(refreshMenuCancel({ msg: 'Menu refresh is not necessary' }));
  return call.state().menu;
}

/** Asks whether the menu has changed since it was loaded, and loads it only then. */
export async function refreshMenu(
  args: MenuArgs,
  call: Call,
  { clearCache, getMenuData }: MenuCalls,
): Promise<MenuPayload> {
  const { locationId, includeAutoDiscounts } = args;
  const { loadedAt } = call.state().menu;

  if (loadedAt) {
    const { data, error } = await clearCache({ platform: os, menu: { loadedAt: toIsoString(loadedAt) } });
    if (error) fail('Can not refresh due to cache issue.', error, call);
    // The customer has left this store meanwhile, and the new choice loads its own menu.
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
  // Another store's load has taken over.
  if (error?.name === 'AbortError') return keepStoredMenu(call);
  if (error || !data) fail('Can not load the menu.', error, call);
  call.dispatch(refreshMenuSuccess('Menu refreshed successfully'));
  call.dispatch(initializeScheduler({ locationId: locationId ?? '' }));
  return data;
}
