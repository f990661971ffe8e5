/*
 * Adds a query for the content of the guest rewards screen. Null or empty content becomes an empty
 * `guestRewards` object, so readers never get null. Other content is returned with the time of its
 * arrival as `loadedAt`.
 */
import type { GuestRewardsPageContent } from '../../domain/records/loyaltyContent';
import type { LoadedAt } from '../../domain/records/menu';
import { isEmptyRecord } from '../../rules/values/isRecord';
import { addEndpoints } from '../client/addEndpoints';
import type { RootApi } from '../client/createRootApi';

export function createGuestRewardsApi(api: RootApi) {
  return addEndpoints(api, (build) => ({
    getGuestRewards: build.query<{ guestRewards: GuestRewardsPageContent; loadedAt?: LoadedAt }, void>({
      query: () => ({ url: '/guestRewardsScreenContent' }),
      // Without `loadedAt`, the screen loads the content again when it is next opened.
      transformResponse: (content: GuestRewardsPageContent | null) =>
        content && !isEmptyRecord(content) ? { guestRewards: content, loadedAt: new Date() } : { guestRewards: {} },
    }),
  }));
}
