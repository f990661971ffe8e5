import type { CoreConfig } from '../../CoreConfig';
import type { FavoriteItem, FavoriteItemRemoval, FavoriteItemSave } from '../../domain/records/favorites';
import { removeFromFavoriteItemAction, saveToFavoriteItemAction } from '../../store/actions/favoriteItems';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { afterSuccess } from '../client/followUps';
import { toFavoriteError } from './toFavoriteError';

const ITEM_PATH = '/customer/account/preferences/favorite/item';

export function createFavoriteItemApi(api: RootApi, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const once = { canUseV3, maxRetries: 0 };

  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getFavoriteItems: build.mutation<FavoriteItem[], void>({
        query: () => ({ url: '/customer/account/preferences/favorite/items', params: { brandId } }),
        extraOptions: { canUseV3 },
      }),

      saveFavoriteItem: build.mutation<FavoriteItemSave, FavoriteItem>({
        query: (body) => ({ url: ITEM_PATH, method: 'POST', params: { brandId }, body }),
        transformErrorResponse: toFavoriteError,
        onQueryStarted: afterSuccess((answer, _item, { dispatch }) => {
          if (!answer?.success) return;
          const { success, favItemUuid, createdDate, lastModifiedDate } = answer;
          dispatch(saveToFavoriteItemAction({ success, favItemUuid, createdDate, lastModifiedDate }));
        }),
        extraOptions: once,
      }),

      removeFavoriteItem: build.mutation<FavoriteItemRemoval, { favItemUuid: string }>({
        query: ({ favItemUuid }) => ({
          url: ITEM_PATH,
          method: 'DELETE',
          params: { brandId, favoriteItemUuid: favItemUuid },
        }),
        transformErrorResponse: toFavoriteError,
        onQueryStarted: afterSuccess((answer, _args, { dispatch }) => {
          if (answer?.success)
            dispatch(removeFromFavoriteItemAction({ favItemUuid: answer.favItemUuid, success: true }));
        }),
        extraOptions: once,
      }),
    }),
  });
  return asFamily(injected);
}
