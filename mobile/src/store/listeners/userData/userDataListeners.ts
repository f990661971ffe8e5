import { type CoreApi, EUpdatingFlow, type ListenerApi, type ListenerRegistrar, type RootState } from '@corvane/core';
import { os } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { goBack, navigationRef } from '../../../config/navigation/navigationRef';
import { EAccountScreens, EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { checkRequiredProfileData } from '../../../utils/account/profileCompleteness';
import { openHome } from '../../../utils/navigation/openTab';
import { select } from '../../select/select';
import { addTeamsListener } from './teamsListener';

const PHONE_TOAST_OPTIONS = { position: 'bottom', bottomOffset: os === 'android' ? 19 : 25 } as const;

const createUpdateProfileFromPromptPredicate =
  ({ endpoints }: CoreApi) =>
  (action: unknown, state: RootState) =>
    endpoints.updateUserInfo.matchFulfilled(action) &&
    action.meta.arg.originalArgs.meta?.updatingFlow === EUpdatingFlow.PROMPT &&
    !checkRequiredProfileData(select.user.userDetails(state));

function createUpdateUserFromPromptEffect() {
  const navigation = navigationRef.current;
  if (!navigation?.isReady()) return;
  openHome();
  navigation.navigate(EModalScreens.ACCOUNT_THANK_YOU_MODAL);
}

const createMFAVerificationSuccessPredicate =
  ({ endpoints }: CoreApi) =>
  (action: unknown) =>
    endpoints.mfaVerifyOtp.matchFulfilled(action) &&
    action.meta.arg.originalArgs.meta?.updatingFlow === EUpdatingFlow.PROFILE;

/** An accepted code has not changed the number yet: the profile update that follows it does. */
const createMFAVerificationSuccessEffect =
  ({ endpoints: { updateUserInfo } }: CoreApi) =>
  async (_action: unknown, { take }: ListenerApi) => {
    // The customer may have closed the code screen while the code was being checked.
    if (navigationRef.current?.getCurrentRoute()?.name === EAccountScreens.MFA_VERIFY_OTP) goBack();
    const [outcome] = await take(isAnyOf(updateUserInfo.matchFulfilled, updateUserInfo.matchRejected));
    if (!updateUserInfo.matchFulfilled(outcome)) return;
    showToast(t('common.successfullyUpdatedPhoneNumber'), EToastTypes.SUCCESS, undefined, PHONE_TOAST_OPTIONS);
  };

const addUpdateUserFromPromptListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    predicate: createUpdateProfileFromPromptPredicate(queryApi),
    effect: createUpdateUserFromPromptEffect,
  });

const addMFAVerificationListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    predicate: createMFAVerificationSuccessPredicate(queryApi),
    effect: createMFAVerificationSuccessEffect(queryApi),
  });

export const userDataListeners = [addUpdateUserFromPromptListener, addMFAVerificationListener, addTeamsListener];
