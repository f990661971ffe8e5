/*
 * Loads, saves and removes favorite dishes. Both kinds of change go through `changeFavorites`,
 * with a `findResult` that looks for the outcome in a newly requested list. After a success, they
 * raise the shared counter `changes` and dispatch an action to the store. `loadItems` compares
 * that counter before and after its request, so a change and a running list request can overlap.
 */
import type { CoreConfig } from '../../CoreConfig';
import type { FavoriteItem, RemoveFavoriteResponse, SaveFavoriteResponse } from '../../domain/records/favorites';
import * as selectFavoriteItems from '../../select/favoriteItems';
import { removeFromFavoriteItemAction, saveToFavoriteItemAction } from '../../store/actions/favoriteItems';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, createQueryFn } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { afterSuccess } from '../client/followUps';
import type { ApiRequest } from '../client/request';
import { changeFavorites } from './changeFavorites';

const ITEM_PATH = '/customer/account/preferences/favorite/item';

export function createFavoriteItemApi(api: RootApi, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const withoutRetries = { canUseV3, maxRetries: 0 };
  const listRequest: ApiRequest = {
    url: '/customer/account/preferences/favorite/items',
    params: { brandId },
    acceptsNotFound: true,
  };

  /** How often the customer has saved or removed a favorite. */
  let changes = 0;

  async function loadItems(call: Call): Promise<FavoriteItem[]> {
    // Take the count before the request. If it is 2 here and 3 when the response arrives, that
    // response is dropped and the next round starts from 3. The rounds end once no change succeeds
    // during a request.
    const changesBefore = changes;
    // A 404 means that the customer has no favorites. But if the app already knows some, the 404 is an error.
    const acceptsNotFound = !selectFavoriteItems.favoritedItems(call.state())?.length;
    // `acceptsNotFound` must come after the spread, or the `true` from `listRequest` would win and
    // a 404 would pass even when favorites are known.
    const items = await call.sendOrThrow<FavoriteItem[] | null>({ ...listRequest, acceptsNotFound });
    // A late list may lack a change that the customer has made since the request.
    return changes === changesBefore ? (items ?? []) : loadItems(call);
  }

  // Asks the back end instead of the state, because it has to show whether a change arrived there.
  // A 404 is accepted here regardless of the stored favorites, and a null list simply has no
  // match.
  async function findItem(call: Call, isMatch: (item: FavoriteItem) => boolean) {
    const items = await call.sendOrThrow<FavoriteItem[] | null>(listRequest);
    return items?.find(isMatch);
  }

  return addEndpoints(api, (build) => ({
    getFavoriteItems: build.mutation<FavoriteItem[], void>({
      queryFn: createQueryFn((_, call) => loadItems(call)),
      extraOptions: { canUseV3 },
    }),

    saveFavoriteItem: build.mutation<SaveFavoriteResponse, FavoriteItem>({
      queryFn: createQueryFn((item, call) =>
        changeFavorites<SaveFavoriteResponse>(call, {
          id: `favorite ${item.favHashCode}`,
          request: { url: ITEM_PATH, method: 'POST', params: { brandId }, body: item },
          // Compares `favHashCode`, because a dish that is about to be saved may not have a
          // `favItemUuid` yet. The listed item brings that id along, and the added `success` gives
          // the follow-up below the same fields as a response to the POST.
          async findResult() {
            const saved = await findItem(call, ({ favHashCode }) => favHashCode === item.favHashCode);
            return saved && { ...saved, success: true };
          },
        }),
      ),
      onQueryStarted: afterSuccess(({ success, favItemUuid, createdDate, lastModifiedDate }, _item, { dispatch }) => {
        // Makes a list request that is still running start again, because its response may lack
        // this dish.
        changes++;
        dispatch(saveToFavoriteItemAction({ success, favItemUuid, createdDate, lastModifiedDate }));
      }),
      extraOptions: withoutRetries,
    }),

    removeFavoriteItem: build.mutation<RemoveFavoriteResponse, { favItemUuid: string }>({
      queryFn: createQueryFn(({ favItemUuid }, call) =>
        changeFavorites<RemoveFavoriteResponse>(call, {
          id: `no favorite ${favItemUuid}`,
          request: { url: ITEM_PATH, method: 'DELETE', params: { brandId, favoriteItemUuid: favItemUuid } },
          // The removal is confirmed once the id is no longer listed. The result repeats
          // `favItemUuid`, because the follow-up below reads it from the result and not from the
          // arguments.
          async findResult() {
            const isListed = await findItem(call, (item) => item.favItemUuid === favItemUuid);
            return isListed ? undefined : { favItemUuid, success: true };
          },
        }),
      ),
      onQueryStarted: afterSuccess(({ favItemUuid }, _args, { dispatch }) => {
        // Without this, a list requested before the removal could bring the dish back.
        changes++;
        dispatch(removeFromFavoriteItemAction({ favItemUuid, success: true }));
      }),
      extraOptions: withoutRetries,
    }),
  }));
}
