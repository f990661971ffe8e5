import { EUpdatingFlow, type ListenerRegistrar } from '@corvane/core';
import { os } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { closePage, navigationRef } from '../../../config/navigation/navigationRef';
import { EAccountScreens, EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { checkRequiredProfileData } from '../../../utils/account/profileCompleteness';
import { openHome } from '../../../utils/navigation/openTab';
import { select } from '../../select/select';
import { addFavoritesListener } from './favoritesListener';
import { addTeamsListener } from './teamsListener';

const PHONE_TOAST_OPTIONS = { position: 'bottom', bottomOffset: os === 'android' ? 19 : 25 } as const;

/**
 * After a sign-in, the app may ask for missing profile data. When the profile is complete, this listener opens the
 * thank-you page.
 */
const addUpdateUserFromPromptListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: (action, state) =>
      endpoints.updateUserInfo.matchFulfilled(action) &&
      action.meta.arg.originalArgs.meta?.updatingFlow === EUpdatingFlow.PROMPT &&
      !checkRequiredProfileData(select.user.userDetails(state)),
    effect() {
      const navigation = navigationRef.current;
      if (!navigation?.isReady()) return;
      openHome();
      navigation.navigate(EModalScreens.ACCOUNT_THANK_YOU_MODAL);
    },
  });

/** Closes the page for the one-time code after the customer has confirmed a new phone number. */
const addMFAVerificationListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { matchFulfilled, matchRejected } = endpoints.updateUserInfo;
  startListening({
    predicate: (action) =>
      endpoints.mfaVerifyOtp.matchFulfilled(action) &&
      action.meta.arg.originalArgs.meta?.updatingFlow === EUpdatingFlow.PROFILE,
    async effect(_action, { take }) {
      closePage(EAccountScreens.MFA_VERIFY_OTP);
      // Wait for the profile update before showing the toast, because this update saves the new phone number.
      const [outcome] = await take(isAnyOf(matchFulfilled, matchRejected));
      if (!matchFulfilled(outcome)) return;
      showToast(t('common.successfullyUpdatedPhoneNumber'), EToastTypes.SUCCESS, PHONE_TOAST_OPTIONS);
    },
  });
};

/** The Redux listeners for the customer's profile, phone number, favorite sports teams and favorite dishes. */
export const userDataListeners = [
  addUpdateUserFromPromptListener,
  addMFAVerificationListener,
  addTeamsListener,
  addFavoritesListener,
];
