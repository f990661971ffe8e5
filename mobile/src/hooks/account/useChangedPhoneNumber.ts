import { EMfaCodeSendAs, EPhoneCountryCode } from '@corvane/core';
import { getNationalPhoneNumber } from '@corvane/format';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { showCallFailure } from '../../utils/texts/showCallFailure';
import { useMfaOtpCalls } from './useMfaOtpCalls';

/** The code screen saves these together with the new number. */
type Details = {
  phoneNumber: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  zipCode?: string;
  birthDate?: string;
};

const countryCode = EPhoneCountryCode.US;

/** While one-time codes are on, a new mobile number is saved only by the code screen. */
export function useChangedPhoneNumber() {
  const usesCodes = useAppSelector(select.remoteConfig.enableMFA);
  const activePhone = useAppSelector(select.user.activePhone);
  const [validatePhone, validation] = queryApi.hooks.usePostValidatePhoneMutation();
  const { mfaSendOtp, isSending } = useMfaOtpCalls();

  /** Checks the number, sends the code and opens the code screen. A failure has shown its own toast. */
  async function requestCode(details: Details): Promise<'sent' | 'inUse' | 'failed'> {
    const { phoneNumber, zipCode, birthDate, firstName, lastName, email } = details;
    const number = getNationalPhoneNumber(phoneNumber);
    const { data, error } = await validatePhone({ phoneNumber: number, countryCode });
    if (error) {
      showCallFailure(error);
      return 'failed';
    }
    if (!data?.isValid) return 'inUse';

    const customer = { firstName, lastName, email };
    const request = { customer, phoneNumber: { countryCode, number }, type: EMfaCodeSendAs.SMS };
    return (await mfaSendOtp(request, { zipCode, birthDate })) ? 'sent' : 'failed';
  }

  return {
    needsCode: (phoneNumber: string) =>
      usesCodes && getNationalPhoneNumber(phoneNumber) !== getNationalPhoneNumber(activePhone),
    requestCode,
    isRequestingCode: validation.isLoading || isSending,
  };
}
