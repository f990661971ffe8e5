import type { MfaSendOtpRequest, ProfileChanges } from '@corvane/core';
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import {
  EAccountScreens,
  EAppRoutes,
  EModalScreens,
  EUpdateProfilePromptsScreens,
} from '../../config/navigation/routes';
import { queryApi } from '../../store/appStore';
import { showCallFailure } from '../../utils/texts/showCallFailure';

/** All components share the state of the call with this `fixedCacheKey`. */
export const MFA_VERIFY_OTP_CACHE_KEY = 'shared-mfaVerifyOtp';

const { useMfaSendOtpMutation, useMfaVerifyOtpMutation } = queryApi.hooks;

export function useMfaOtpCalls() {
  const navigation = useNavigation();
  const route = useRoute();
  const [send, sending] = useMfaSendOtpMutation({ fixedCacheKey: 'shared-mfaSendOtp' });
  const [verify, verifying] = useMfaVerifyOtpMutation({ fixedCacheKey: MFA_VERIFY_OTP_CACHE_KEY });

  /** After a correct code, the opened screen saves `changes`. Does nothing on pages other than the three below. */
  function openCodeScreen({ customer, phoneNumber }: MfaSendOtpRequest, changes?: ProfileChanges) {
    const { firstName, lastName, email } = customer;
    const params = { phoneNumber: phoneNumber.number, firstName, lastName, email, changes };

    if (route.name === EUpdateProfilePromptsScreens.UPDATE_PROFILE_FORMS) {
      navigation.navigate(EAppRoutes.UPDATE_PROFILE_PROMPTS_STACK, {
        screen: EUpdateProfilePromptsScreens.MFA_VERIFY,
        params,
      });
    } else if (route.name === EAccountScreens.PROFILE || route.name === EModalScreens.EDIT_CUSTOMER_INFO) {
      navigation.navigate(EAppRoutes.ACCOUNT_STACK, {
        screen: EAccountScreens.MFA_VERIFY_OTP,
        params,
      });
    }
  }

  /** Sends a code, and then opens the screen for the code. Resolves with `false` if the code wasn't sent. */
  async function mfaSendOtp(request: MfaSendOtpRequest, changes?: ProfileChanges) {
    const { error } = await send(request);
    if (error) showCallFailure(error);
    else openCodeScreen(request, changes);
    return !error;
  }

  /** Resolves with the error, if any. After a success, the request's `meta.onSuccess` is called. */
  async function mfaVerifyOtp(request: Parameters<typeof verify>[0]) {
    const { error } = await verify(request);
    if (error && navigation.isFocused()) navigation.dispatch(CommonActions.setParams({ isErrorVerifyOtp: true }));
    return error;
  }

  return {
    mfaSendOtp,
    mfaVerifyOtp,
    isSending: sending.isLoading,
    isVerifying: verifying.isLoading,
    errorSend: sending.error,
    errorVerify: verifying.error,
  };
}
