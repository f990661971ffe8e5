import { getNationalPhoneNumber, getPhoneNumberFormatted } from '@corvane/format';
import { ButtonGroup, FormBase, type FormInputDescriptor, HeaderThree, Modal, Paragraph } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import type { z } from 'zod';
import { EModalScreens } from '../../../config/navigation/routes';
import { usePhoneNumberChange } from '../../../hooks/account/usePhoneNumberChange';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { useOnceWhenFocused } from '../../../hooks/screen/useOnceWhenFocused';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { centred } from '../../../theme/textStyle';
import { changedFields } from '../../../utils/account/changedFields';
import { customerInfoInputs, memberInfoSchema } from './customerInfo';
import { PhoneNumberLegalText } from './PhoneNumberLegalText';

const profileInputs = (profile: object, autoFills: boolean): FormInputDescriptor[] =>
  customerInfoInputs(autoFills)
    .filter(({ name }) => name in profile)
    .map((input) => ({
      ...input,
      isDisabled: input.name === 'email',
      ...(autoFills
        ? { returnKeyType: input.name === 'email' ? 'done' : 'next' }
        : { autoComplete: undefined, textContentType: undefined }),
    }));

function useEditCustomerInfo() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const profile = useAppSelector(select.user.customerInfo);
  const { postUserInfo, isLoading } = useUpdateUserInfo();
  const { needsCode, requestCode } = usePhoneNumberChange();
  const [numberToConfirm, setNumberToConfirm] = useState<string>();

  const [schema] = useState(() => memberInfoSchema(profile));
  const typedPhone = useAppSelector(select.user.phoneTypedAsGuest);
  const [shown] = useState({ ...profile, phoneNumber: getPhoneNumberFormatted(profile.phoneNumber) });
  const { control, handleSubmit, setError } = useForm({
    mode: 'all',
    resolver: zodResolver(schema),
    defaultValues: shown,
    // In `defaultValues`, the typed phone number would count as unchanged, and "Apply" would be disabled.
    values: typedPhone ? { ...shown, phoneNumber: typedPhone } : undefined,
    resetOptions: { keepDefaultValues: true },
  });
  const { isDirty, isSubmitting, errors } = useFormState({ control });
  const hasErrors = !!(errors.firstName || errors.lastName || errors.phoneNumber);

  const { goBack } = useNavigation();

  // Close this modal after the screen for the confirmation code has saved the new phone number.
  const isConfirmed = numberToConfirm === getNationalPhoneNumber(profile.phoneNumber);
  useOnceWhenFocused(isConfirmed || !isLoggedIn, goBack);

  async function save(values: z.output<ReturnType<typeof memberInfoSchema>>) {
    const { phoneNumber: phone, firstName, lastName } = changedFields(values, shown);
    const names = { firstName, lastName };
    if (phone && needsCode(phone)) {
      const outcome = await requestCode(phone, names);
      if (outcome === 'sent') setNumberToConfirm(getNationalPhoneNumber(phone));
      if (outcome === 'inUse') setError('phoneNumber', { message: t('profile.phoneNumberValidationMessage') });
      return;
    }
    const request = { payload: { ...names, phone }, meta: { toastMessage: { key: 'toast.customerInfoUpdated' } } };
    if (await postUserInfo(request, EModalScreens.EDIT_CUSTOMER_INFO)) goBack();
  }

  return {
    control,
    canApply: isDirty && !hasErrors && !isSubmitting && !isLoading,
    apply: () => void handleSubmit(save)(),
    close: goBack,
  };
}

export function EditCustomerInfoModal() {
  const autoFills = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  const profile = useAppSelector(select.user.customerInfo);
  const { control, canApply, apply, close } = useEditCustomerInfo();

  return (
    <Modal
      closeTestId="modalCloseButton"
      onRequestClose={close}
      footer={
        <ButtonGroup
          secondaryText={t('checkout.cancelButton')}
          testIdSecondary="cancelButton"
          onSecondaryClick={close}
          primaryText={t('checkout.applyButton')}
          testIdPrimary="applyButton"
          isPrimaryDisabled={!canApply}
          onPrimaryClick={apply}
          style={styles.buttons}
        />
      }
    >
      <HeaderThree role="heading" testID="editCustomerInfo" style={centred}>
        {t('checkout.editCustomerInfo')}
      </HeaderThree>
      <Paragraph testID="informationSaved" style={styles.subtitle}>
        {t('checkout.informationSaved')}
      </Paragraph>
      <FormBase
        control={control}
        inputs={profileInputs(profile, autoFills)}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <PhoneNumberLegalText />
    </Modal>
  );
}

const styles = StyleSheet.create({
  subtitle: { ...centred, marginTop: 4, marginBottom: 16 },
  buttons: { marginTop: 16 },
});
