import { type CoreDispatch, waitForState } from '@corvane/core';
import { queryApi } from './appStore';
import { select } from './select/select';

/**
 * Signs the customer out, and resolves when nobody is signed in any more. Doesn't wait until the identity provider's
 * page has closed, which may take longer.
 */
export const signOutAndWait = () => (dispatch: CoreDispatch) => {
  void dispatch(queryApi.endpoints.logout.initiate());
  return dispatch(waitForState((state) => !select.user.isLoggedIn(state)));
};
