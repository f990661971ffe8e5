import { EMfaCodeSendAs, EPhoneCountryCode, type ProfileChanges } from '@corvane/core';
import { getNationalPhoneNumber } from '@corvane/format';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { showCallFailure } from '../../utils/texts/showCallFailure';
import { useMfaOtpCalls } from './useMfaOtpCalls';

const countryCode = EPhoneCountryCode.US;

export function usePhoneNumberChange() {
  const usesCodes = useAppSelector(select.remoteConfig.enableMFA);
  const profile = useAppSelector(select.user.customerInfo);
  const [validatePhone, validation] = queryApi.hooks.usePostValidatePhoneMutation();
  const { mfaSendOtp, isSending } = useMfaOtpCalls();

  /** Shows all errors itself, except `inUse`, which the caller must show. */
  async function requestCode(phone: string, changes: ProfileChanges = {}): Promise<'sent' | 'inUse' | 'failed'> {
    const number = getNationalPhoneNumber(phone);
    const { data, error } = await validatePhone({ phoneNumber: number, countryCode });
    if (error) {
      showCallFailure(error);
      return 'failed';
    }
    if (!data?.isValid) return 'inUse';

    const { firstName, lastName, email } = profile;
    const customer = { firstName: changes.firstName ?? firstName, lastName: changes.lastName ?? lastName, email };
    const request = { customer, phoneNumber: { countryCode, number }, type: EMfaCodeSendAs.SMS };
    return (await mfaSendOtp(request, changes)) ? 'sent' : 'failed';
  }

  return {
    needsCode: (phoneNumber: string) =>
      usesCodes && getNationalPhoneNumber(phoneNumber) !== getNationalPhoneNumber(profile.phoneNumber),
    requestCode,
    isRequestingCode: validation.isLoading || isSending,
  };
}
