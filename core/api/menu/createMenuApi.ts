import type { CoreConfig } from '../../CoreConfig';
import type {
  ClearCacheRequest,
  ClearCacheResponse,
  MenuImages,
  MenuResponse,
  StoredMenu,
  UnavailableMenuItems,
} from '../../domain/records/menu';
import { addEndpoints } from '../client/addEndpoints';
import { createQueryFn } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { createMenuLoader, type MenuArgs } from './createMenuLoader';
import { etagOf, menuImagesRequest, menuRequest, unavailableItemsRequest } from './menuRequests';
import { refreshMenu } from './refreshMenu';

/** `data` is missing if the sold-out products haven't changed since the last response for this restaurant. */
export type UnavailableItemsResult = { data?: UnavailableMenuItems; etag?: string };

const UNCACHED = { forceRefetch: true, subscribe: false };

export function createMenuApi(api: RootApi, config: CoreConfig) {
  const canUseV3 = config.use_V3;
  /** The ETag of the last list of sold-out products, by restaurant id. */
  const unavailableItemsTags = new Map<string | undefined, string | undefined>();

  const loads = api.injectEndpoints({
    endpoints: (build) => ({
      getMenu: build.query<MenuResponse, { locationId?: string; etag?: string }>({
        query: (args) => menuRequest(args, args.etag, config),
        extraOptions: { maxRetries: 0 },
      }),

      getMenuImages: build.query<MenuImages, string | undefined>({ query: menuImagesRequest }),

      getUnavailableMenuItems: build.query<UnavailableItemsResult, { locationId?: string }>({
        query: ({ locationId }) => unavailableItemsRequest(locationId, unavailableItemsTags.get(locationId), config),
        transformResponse(data: UnavailableMenuItems | null, meta, { locationId }) {
          unavailableItemsTags.set(locationId, etagOf(meta));
          return { data: data ?? undefined, etag: etagOf(meta) };
        },
        extraOptions: { canUseV3, maxRetries: 0 },
      }),

      /** Aborted if a load for another restaurant starts. */
      getMenuData: build.query<StoredMenu, MenuArgs>({
        queryFn: createQueryFn(createMenuLoader(config)),
        extraOptions: { canUseV3, timeout: 20_000, maxRetries: 3, allowRetries: true },
      }),

      clearCache: build.query<ClearCacheResponse, ClearCacheRequest>({
        query: (body) => ({ url: '/clearCache', method: 'POST', body }),
      }),
    }),
  });
  const { clearCache, getMenuData } = loads.endpoints;

  return addEndpoints(loads, (build) => ({
    refreshMenu: build.query<StoredMenu, MenuArgs>({
      queryFn: createQueryFn((args, call) =>
        refreshMenu(args, call, {
          clearCache: (body) => call.dispatch(clearCache.initiate(body, UNCACHED)),
          getMenuData: (menuArgs) => call.dispatch(getMenuData.initiate(menuArgs, UNCACHED)),
        }),
      ),
    }),
  }));
}
