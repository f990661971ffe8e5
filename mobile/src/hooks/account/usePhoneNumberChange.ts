import { EMfaCodeSendAs, EPhoneCountryCode, type ProfileChanges } from '@corvane/core';
import { getNationalPhoneNumber } from '@corvane/format';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { showCallFailure } from '../../utils/texts/showCallFailure';
import { useMfaOtpCalls } from './useMfaOtpCalls';

const countryCode = EPhoneCountryCode.US;

/**
 * Returns `needsCode`, which tells whether a one-time code must confirm a phone number before it is saved, and
 * `requestCode`, which sends this code.
 */
export function usePhoneNumberChange() {
  const usesCodes = useAppSelector(select.remoteConfig.enableMFA);
  const profile = useAppSelector(select.user.customerInfo);
  const [validatePhone, validation] = queryApi.hooks.usePostValidatePhoneMutation();
  const { mfaSendOtp, isSending } = useMfaOtpCalls();

  /**
   * Checks the number, sends the code and opens the code screen. That screen saves the number and the other `changes`
   * after the customer has entered the code. If a call fails, shows its error and resolves with `failed`.
   */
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
