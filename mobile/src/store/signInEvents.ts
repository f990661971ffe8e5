import type { CoreConfig } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { logSignInErrorEvent, logSignUpErrorEvent } from '../analytics/events/errors';
import {
  logAccountCreation,
  logAccountCreationFailure,
  logLoginFailure,
  logLogoutSuccess,
} from '../analytics/events/signIn';
import { isBrandIn } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { t } from '../locales/t';

/** `signInSuccess.ts` logs successful sign-ins. */
export const logOnSignIn: CoreConfig['logOnSignIn'] = {
  accountCreation: logAccountCreation,
  onFailure(isSignUp, error, originalRoute) {
    logLoginFailure();
    if (!isSignUp) return logSignInErrorEvent(error);
    if (originalRoute && isBrandIn(BRAND_IDS.Nobix)) logAccountCreationFailure(originalRoute);
    logSignUpErrorEvent(error);
  },
};

export const offerToReadProfileAgain: CoreConfig['offerToReadProfileAgain'] = () =>
  new Promise((answer) =>
    showAlert(t('account.profileUnread.title'), t('account.profileUnread.message'), [
      { text: t('account.profileUnread.later'), style: 'cancel', onPress: () => answer(false) },
      { text: t('components.errorScreen.tryAgain'), onPress: () => answer(true) },
    ]),
  );

export const logOnLogout: CoreConfig['logOnLogout'] = { analytics: logLogoutSuccess };
