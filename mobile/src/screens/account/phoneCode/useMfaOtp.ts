import { EMfaCodeSendAs, EPhoneCountryCode, EUpdatingFlow, isRejectedOrBlocked, textAt } from '@corvane/core';
import { announce, useWhileFocused } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { closePage } from '../../../config/navigation/navigationRef';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useMfaOtpCalls } from '../../../hooks/account/useMfaOtpCalls';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { t } from '../../../locales/t';

/** The props of `VerifyYourIdentityScreen`, which asks for the code that was sent to a new phone number. */
export type PhoneCodeScreenProps = ScreenProps<'MFA_VERIFY' | 'MFA_VERIFY_OTP'>;

/** The number of digits in the code that confirms a new phone number. */
export const PHONE_CODE_LENGTH = 6;

enum EMfaResponseErrorCode {
  VERIFICATION_CODE_EXPIRED = 'VERIFICATION_CODE_EXPIRED',
}

const schemaMfa = z.object({
  mfaOtpCode: z.string().min(1, t('mfaCode.form.otpCode.validation.incomplete')).max(PHONE_CODE_LENGTH),
});

const hasExpired = (error: unknown) =>
  textAt(error, 'data', 'code') === EMfaResponseErrorCode.VERIFICATION_CODE_EXPIRED;

function problemOf(error: unknown): string {
  if (hasExpired(error)) return t('common.errorOnExpiredOtpCode');
  return isRejectedOrBlocked(error) ? t('common.errorOnVerifyOtp') : t('common.noAnswerOnVerifyOtp');
}

/**
 * Returns the state and the handlers of the form for the one-time code that confirms a new phone number. A correct code
 * saves the number and the customer's other profile changes. "MFA" is multi-factor authentication, and "OTP" is a
 * one-time password.
 */
export function useMfaOtp({ route, navigation }: PhoneCodeScreenProps) {
  const { phoneNumber: number = '', firstName, lastName, email, changes, isErrorVerifyOtp } = route.params;
  const { mfaSendOtp, mfaVerifyOtp, isSending, isVerifying, errorVerify } = useMfaOtpCalls();
  const { postUserInfo } = useUpdateUserInfo();
  const announceIfFocused = useWhileFocused(announce);
  const { control, getValues, reset } = useForm({
    mode: 'all',
    resolver: zodResolver(schemaMfa),
    defaultValues: { mfaOtpCode: '' },
  });
  const otp = useWatch({ control, name: 'mfaOtpCode' });

  const phoneNumber = { countryCode: EPhoneCountryCode.US, number };
  const updatingFlow = route.name === 'MFA_VERIFY' ? EUpdatingFlow.PROMPT : EUpdatingFlow.PROFILE;

  async function handleSendMfaOtpCode() {
    reset();
    const request = { customer: { firstName, lastName, email }, phoneNumber, type: EMfaCodeSendAs.SMS };
    if (!(await mfaSendOtp(request)) || !navigation.isFocused()) return;
    navigation.setParams({ isErrorVerifyOtp: false });
    announce(sentText);
  }

  function saveProfile() {
    // Close the code screen here if it is `MFA_VERIFY`. If it is `MFA_VERIFY_OTP`, a Redux listener closes it.
    closePage('MFA_VERIFY');
    void postUserInfo({
      payload: { ...changes, phone: number },
      meta: { toastMessage: { key: 'toast.customerInfoUpdated' }, updatingFlow },
    });
  }

  async function handleVerifyOtp() {
    const error = await mfaVerifyOtp({ payload: { phoneNumber, otp }, meta: { onSuccess: saveProfile, updatingFlow } });
    if (error) announceIfFocused(problemOf(error));
    // Clear only the code that was rejected. The customer may have typed the next one in the meantime.
    if ((hasExpired(error) || isRejectedOrBlocked(error)) && getValues('mfaOtpCode') === otp) reset();
  }

  const sentText = t('account.verifySentToNumber', { lastFourDigitsOfPhoneNumber: number.slice(-4) });

  return {
    control,
    status: { isError: !!isErrorVerifyOtp, text: isErrorVerifyOtp ? problemOf(errorVerify) : sentText },
    canVerify: otp.length === PHONE_CODE_LENGTH && !isVerifying,
    isSending,
    handleSendMfaOtpCode,
    handleVerifyOtp,
  };
}
