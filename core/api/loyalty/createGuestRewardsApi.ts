import type { GuestRewardsPageContent } from '../../domain/records/loyaltyContent';
import type { LoadedAt } from '../../domain/records/menu';
import { isEmptyRecord } from '../../rules/values/isRecord';
import { addEndpoints } from '../client/addEndpoints';
import type { RootApi } from '../client/createRootApi';

/** Adds the endpoint for the rewards screen that guests see. */
export function createGuestRewardsApi(api: RootApi) {
  return addEndpoints(api, (build) => ({
    /**
     * Loads the content of the rewards screen for guests. If the response is empty, the result has no `loadedAt`. Then
     * the screen requests the content again the next time it is opened.
     */
    getGuestRewards: build.query<{ guestRewards: GuestRewardsPageContent; loadedAt?: LoadedAt }, void>({
      query: () => ({ url: '/guestRewardsScreenContent' }),
      transformResponse: (content: GuestRewardsPageContent | null) =>
        content && !isEmptyRecord(content) ? { guestRewards: content, loadedAt: new Date() } : { guestRewards: {} },
    }),
  }));
}
