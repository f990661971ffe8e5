/*
 * Sends and checks the code that confirms a new phone number, then saves the number together with
 * the other changes. The route params bring the number, the names and the pending changes, and
 * `isErrorVerifyOtp`, which decides whether the status shows a problem or the "sent" text. A
 * verified code leads to `saveProfile` through the `onSuccess` callback; a failed check returns an
 * error, which `problemOf` turns into text for the announcement and the status.
 */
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

export type PhoneCodeScreenProps = ScreenProps<'MFA_VERIFY' | 'MFA_VERIFY_OTP'>;

export const PHONE_CODE_LENGTH = 6;

enum EMfaResponseErrorCode {
  VERIFICATION_CODE_EXPIRED = 'VERIFICATION_CODE_EXPIRED',
}

const schemaMfa = z.object({
  mfaOtpCode: z.string().min(1, t('mfaCode.form.otpCode.validation.incomplete')).max(PHONE_CODE_LENGTH),
});

const hasExpired = (error: unknown) =>
  textAt(error, 'data', 'code') === EMfaResponseErrorCode.VERIFICATION_CODE_EXPIRED;

/**
 * Expiry is tested first, so that an expired code keeps its own message even if it also counts as
 * rejected. What is left, such as a lost response, is reported as no answer.
 */
function problemOf(error: unknown): string {
  if (hasExpired(error)) return t('common.errorOnExpiredOtpCode');
  return isRejectedOrBlocked(error) ? t('common.errorOnVerifyOtp') : t('common.noAnswerOnVerifyOtp');
}

/** A correct code saves the new phone number and the customer's other profile changes. */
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
    // Emptied before the request and not after it, so that a code typed while the request is
    // running survives.
    reset();
    const request = { customer: { firstName, lastName, email }, phoneNumber, type: EMfaCodeSendAs.SMS };
    // Stops if the sending failed or the customer has left the screen meanwhile. The old error
    // then stays, and nothing is announced.
    if (!(await mfaSendOtp(request)) || !navigation.isFocused()) return;
    navigation.setParams({ isErrorVerifyOtp: false });
    announce(sentText);
  }

  function saveProfile() {
    // For `MFA_VERIFY_OTP`, a Redux listener closes the screen.
    closePage('MFA_VERIFY');
    // `phone` comes after the spread, so the number that was just confirmed wins over one in
    // `changes`. The request isn't awaited, because the page is already closing; a toast reports
    // the update.
    void postUserInfo({
      payload: { ...changes, phone: number },
      meta: { toastMessage: { key: 'toast.customerInfoUpdated' }, updatingFlow },
    });
  }

  // `otp` is the code as it was at the press, while `getValues` reads the field as it is after the
  // response. If no answer came, the code stays in the field.
  async function handleVerifyOtp() {
    const error = await mfaVerifyOtp({ payload: { phoneNumber, otp }, meta: { onSuccess: saveProfile, updatingFlow } });
    if (error) announceIfFocused(problemOf(error));
    // Clear only the rejected code, because the customer may have typed the next one in the meantime.
    if ((hasExpired(error) || isRejectedOrBlocked(error)) && getValues('mfaOtpCode') === otp) reset();
  }

  // For '3125550100' this gives '0100'.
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
