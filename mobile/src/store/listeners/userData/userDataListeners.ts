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

/** Opens the thank-you page when the customer has completed their profile after a sign-in. */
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

const addMFAVerificationListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { matchFulfilled, matchRejected } = endpoints.updateUserInfo;
  startListening({
    predicate: (action) =>
      endpoints.mfaVerifyOtp.matchFulfilled(action) &&
      action.meta.arg.originalArgs.meta?.updatingFlow === EUpdatingFlow.PROFILE,
    async effect(_action, { take }) {
      closePage(EAccountScreens.MFA_VERIFY_OTP);
      // The profile update saves the new phone number, so wait for it before the toast.
      const [outcome] = await take(isAnyOf(matchFulfilled, matchRejected));
      if (!matchFulfilled(outcome)) return;
      showToast(t('common.successfullyUpdatedPhoneNumber'), EToastTypes.SUCCESS, PHONE_TOAST_OPTIONS);
    },
  });
};

export const userDataListeners = [
  addUpdateUserFromPromptListener,
  addMFAVerificationListener,
  addTeamsListener,
  addFavoritesListener,
];
