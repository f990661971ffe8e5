import { type CoreDispatch, isAbortedOrSignedOut, waitForState } from '@corvane/core';
import { queryApi } from './appStore';
import { REFETCH_ONCE } from './listeners/refetchOptions';
import { select } from './select/select';

/** If the customer's session has ended, loads the restaurant again as a guest. */
export const loadStoreFromLink = (locationId: string) => async (dispatch: CoreDispatch) => {
  const load = () =>
    dispatch(queryApi.endpoints.getStoreDetailsById.initiate({ locationId, deeplink: true }, REFETCH_ONCE));
  const answer = await load();
  if (!isAbortedOrSignedOut(answer.error)) return answer;
  await dispatch(waitForState((state) => !select.user.isLoggedIn(state)));
  return load();
};
