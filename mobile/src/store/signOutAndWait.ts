import { type CoreDispatch, waitForState } from '@corvane/core';
import { queryApi } from './appStore';
import { select } from './select/select';

export const signOutAndWait = () => (dispatch: CoreDispatch) => {
  // Don't await `logout`, because it can wait until the identity provider's sign-out page is closed.
  void dispatch(queryApi.endpoints.logout.initiate());
  return dispatch(waitForState((state) => !select.user.isLoggedIn(state)));
};
