import { type CoreDispatch, waitForState } from '@corvane/core';
import { queryApi } from './appStore';
import { select } from './select/select';

/** Signs the customer out. Resolves when `isLoggedIn` is false, even if the identity provider's page is still open. */
export const signOutAndWait = () => (dispatch: CoreDispatch) => {
  void dispatch(queryApi.endpoints.logout.initiate());
  return dispatch(waitForState((state) => !select.user.isLoggedIn(state)));
};
