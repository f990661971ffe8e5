import type { CoreConfig } from '@corvane/core';
import { logSignInErrorEvent, logSignUpErrorEvent } from '../analytics/events/errors';
import { logAccountCreation, logAccountFailed, logLoginFailure, logLogoutSuccess } from '../analytics/events/signIn';
import { isBrandIn } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';

export const logOnSignIn: CoreConfig['logOnSignIn'] = {
  accountCreation: logAccountCreation,
  onFailure(isSignUp, error, originalRoute) {
    logLoginFailure();
    if (!isSignUp) return logSignInErrorEvent(error);
    if (originalRoute && isBrandIn(BRAND_IDS.Nobix)) logAccountFailed(originalRoute);
    logSignUpErrorEvent(error);
  },
};

export const logOnLogout: CoreConfig['logOnLogout'] = { analytics: logLogoutSuccess };
