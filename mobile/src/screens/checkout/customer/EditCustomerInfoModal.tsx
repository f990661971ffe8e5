import { ButtonGroup, FormBase, type FormInputDescriptor, HeaderThree, Modal, Paragraph } from '@corvane/ui-kit';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { MEDIUM_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { centred } from '../../../theme/textStyle';
import { customerInfoInputs } from './customerInfo';
import { PhoneNumberLegalText } from './PhoneNumberLegalText';
import { useEditCustomerInfo } from './useEditCustomerInfo';

/** Those of the guest's fields that a profile has. The e-mail is locked, so the return key passes it by. */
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

export function EditCustomerInfoModal() {
  const autoFills = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  const profile = useAppSelector(select.user.customerInfo);
  const { height } = useWindowDimensions();
  const { control, canApply, apply, close } = useEditCustomerInfo();

  return (
    <Modal
      closeTestId="modalCloseButton"
      keyboardAvoidingViewBehavior="padding"
      keyboardVerticalOffset={-(MEDIUM_BUTTON_HEIGHT + SCREEN_HORIZONTAL_PADDING)}
      onRequestClose={close}
    >
      <HeaderThree role="heading" testID="editCustomerInfo" style={centred}>
        {t('checkout.editCustomerInfo')}
      </HeaderThree>
      <Paragraph testID="informationSaved" style={styles.subtitle}>
        {t('checkout.informationSaved')}
      </Paragraph>
      <ScrollView keyboardShouldPersistTaps="handled" style={{ maxHeight: height * 0.6 }}>
        <FormBase
          control={control}
          inputs={profileInputs(profile, autoFills)}
          wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
        />
        <PhoneNumberLegalText />
      </ScrollView>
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
    </Modal>
  );
}

const styles = StyleSheet.create({
  subtitle: { ...centred, marginTop: 4, marginBottom: 16 },
  buttons: { marginTop: 16 },
});
