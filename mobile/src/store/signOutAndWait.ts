import { type CoreDispatch, waitForState } from '@corvane/core';
import { queryApi } from './appStore';
import { select } from './select/select';

/**
 * Signs the customer out, and resolves when nobody is signed in any more. The provider's page may take longer to close.
 */
export const signOutAndWait = () => (dispatch: CoreDispatch) => {
  void dispatch(queryApi.endpoints.logout.initiate());
  return dispatch(waitForState((state) => !select.user.isLoggedIn(state)));
};
