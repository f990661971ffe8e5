import { getPhoneNumberFormatted } from '@corvane/format';
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { z } from 'zod';
import { EModalScreens } from '../../../config/navigation/routes';
import { useChangedPhoneNumber } from '../../../hooks/account/useChangedPhoneNumber';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useOnceInFront } from '../../../hooks/useOnceInFront';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { schemaLoggedInUser } from '../../../utils/validation/customerInfoSchema';
import { digitsOf } from '../../../utils/validation/personRules';

const schema = schemaLoggedInUser.extend({ email: z.string() });

/** The form in which a member corrects the profile's name and number. It closes its sheet once they are saved. */
export function useEditCustomerInfo() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const profile = useAppSelector(select.user.customerInfo);
  const zipCode = useAppSelector((state) => select.user.userDetails(state).preferences?.postalCode);
  const { postUserInfo, isLoading } = useUpdateUserInfo();
  const { needsCode, requestCode } = useChangedPhoneNumber();
  const [numberToConfirm, setNumberToConfirm] = useState<string>();

  const { control, handleSubmit, setError } = useForm({
    mode: 'all',
    resolver: zodResolver(schema),
    defaultValues: {
      firstName: profile.firstName ?? '',
      lastName: profile.lastName ?? '',
      email: profile.email ?? '',
      phoneNumber: getPhoneNumberFormatted(profile.phoneNumber) ?? '',
    },
  });
  const { isDirty, isSubmitting, errors } = useFormState({ control });
  const hasErrors = !!(errors.firstName || errors.lastName || errors.phoneNumber);

  const close = useCloseScreen();

  // A number that needs a code is saved by the code screen, so only the profile shows that it has been.
  const isConfirmed = numberToConfirm === digitsOf(profile.phoneNumber);
  useOnceInFront(isConfirmed || !isLoggedIn, close);

  async function save(values: z.output<typeof schema>) {
    const { phoneNumber: phone, ...person } = values;
    if (needsCode(phone)) {
      const outcome = await requestCode({ ...values, zipCode });
      if (outcome === 'sent') setNumberToConfirm(digitsOf(phone));
      if (outcome === 'inUse') setError('phoneNumber', { message: t('profile.phoneNumberValidationMessage') });
      return;
    }
    const request = { payload: { ...person, phone }, meta: { toastMessage: { key: 'toast.customerInfoUpdated' } } };
    if (await postUserInfo(request, EModalScreens.EDIT_CUSTOMER_INFO)) close();
  }

  return {
    control,
    canApply: isDirty && !hasErrors && !isSubmitting && !isLoading,
    apply: () => void handleSubmit(save)(),
    close,
  };
}
