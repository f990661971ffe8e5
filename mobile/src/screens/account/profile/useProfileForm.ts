import { EUpdatingFlow } from '@corvane/core';
import { getPhoneNumberFormatted } from '@corvane/format';
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_OPTIONAL_ZIPCODE, BRANDS_WITH_ZIP_CODE } from '../../../config/features/account';
import { useChangedPhoneNumber } from '../../../hooks/account/useChangedPhoneNumber';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { createProfileSchema, type ProfileValues } from '../forms/profileRules';

const META = { toastMessage: { key: 'toast.customerInfoUpdated' }, updatingFlow: EUpdatingFlow.PROFILE };

export function useProfileForm(onNumberInUse: () => void) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(select.user.userDetails);
  const activePhone = useAppSelector(select.user.activePhone);
  const { postUserInfo, isLoading } = useUpdateUserInfo();
  const { needsCode, requestCode } = useChangedPhoneNumber();
  const [showPhoneWarning, setShowPhoneWarning] = useState(false);

  const stored: ProfileValues = {
    firstName: profile.firstName ?? '',
    lastName: profile.lastName ?? '',
    phone: getPhoneNumberFormatted(activePhone) ?? '',
    zipCode: (isBrandIn(BRANDS_WITH_ZIP_CODE) && profile.preferences?.postalCode) || '',
    email: profile.email ?? '',
    birthDate: profile.birthDate ?? '',
  };
  const [schema] = useState(() => createProfileSchema(dispatch, stored));

  const { control, handleSubmit, setError, subscribe, trigger } = useForm({
    mode: 'onTouched',
    resolver: zodResolver(schema),
    values: stored,
    // A profile that is loaded again must not replace what is being typed.
    resetOptions: { keepDirtyValues: true, keepErrors: true, keepTouched: true },
  });

  // These two fields are judged at every change, also before the customer has left them.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback({ name, type }) {
          if (type === 'change' && (name === 'phone' || name === 'birthDate')) void trigger(name);
        },
      }),
    [subscribe, trigger],
  );

  async function save({ zipCode: typedZipCode, phone, email, ...person }: ProfileValues) {
    const zipCode = isBrandIn(BRANDS_WITH_OPTIONAL_ZIPCODE) ? typedZipCode : typedZipCode || undefined;
    if (!needsCode(phone)) {
      const preferences = zipCode === undefined ? undefined : { ...profile.preferences, postalCode: zipCode };
      await postUserInfo({ payload: { ...person, phone, preferences }, meta: META });
      return;
    }

    const birthDate = person.birthDate || undefined;
    const outcome = await requestCode({ ...person, birthDate, email, zipCode, phoneNumber: phone });
    if (outcome !== 'failed') setShowPhoneWarning(outcome === 'inUse');
    if (outcome !== 'inUse') return;
    // The warning above the form has the words, so the field only turns red.
    setError('phone', { type: 'validate', message: ' ' });
    onNumberInUse();
  }

  return {
    control,
    stored,
    showPhoneWarning,
    isSaving: isLoading,
    handleSaveUpdateProfile: () => void handleSubmit(save)(),
  };
}
