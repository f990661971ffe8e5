import { getNationalPhoneNumber, getPhoneNumberFormatted } from '@corvane/format';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import type { z } from 'zod';
import { EModalScreens } from '../../../config/navigation/routes';
import { useChangedPhoneNumber } from '../../../hooks/account/useChangedPhoneNumber';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { useOnceInFront } from '../../../hooks/screen/useOnceInFront';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { memberInfoSchema } from './customerInfo';

/** The form in which a member corrects the profile's name and number. It closes its sheet once they are saved. */
export function useEditCustomerInfo() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const profile = useAppSelector(select.user.customerInfo);
  const zipCode = useAppSelector((state) => select.user.userDetails(state).preferences?.postalCode);
  const { postUserInfo, isLoading } = useUpdateUserInfo();
  const { needsCode, requestCode } = useChangedPhoneNumber();
  const [numberToConfirm, setNumberToConfirm] = useState<string>();

  const [schema] = useState(() => memberInfoSchema(profile));
  const { control, handleSubmit, setError } = useForm({
    mode: 'all',
    resolver: zodResolver(schema),
    defaultValues: {
      ...profile,
      phoneNumber: getPhoneNumberFormatted(profile.phoneNumber),
    },
  });
  const { isDirty, isSubmitting, errors } = useFormState({ control });
  const hasErrors = !!(errors.firstName || errors.lastName || errors.phoneNumber);

  const { goBack } = useNavigation();

  // A number that needs a code is saved by the code screen, so only the profile shows that it has been.
  const isConfirmed = numberToConfirm === getNationalPhoneNumber(profile.phoneNumber);
  useOnceInFront(isConfirmed || !isLoggedIn, goBack);

  async function save(values: z.output<ReturnType<typeof memberInfoSchema>>) {
    const { phoneNumber: phone, ...person } = values;
    if (needsCode(phone)) {
      const outcome = await requestCode({ ...values, zipCode });
      if (outcome === 'sent') setNumberToConfirm(getNationalPhoneNumber(phone));
      if (outcome === 'inUse') setError('phoneNumber', { message: t('profile.phoneNumberValidationMessage') });
      return;
    }
    const request = { payload: { ...person, phone }, meta: { toastMessage: { key: 'toast.customerInfoUpdated' } } };
    if (await postUserInfo(request, EModalScreens.EDIT_CUSTOMER_INFO)) goBack();
  }

  return {
    control,
    canApply: isDirty && !hasErrors && !isSubmitting && !isLoading,
    apply: () => void handleSubmit(save)(),
    close: goBack,
  };
}
