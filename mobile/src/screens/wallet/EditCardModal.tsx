import { AccountType } from '@corvane/core';
import { ButtonGroup, FormBase, HeaderOne, Modal } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useForm, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { cardNameInput, schemaCardName } from '../../components/payments/cardFields';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { useEditPaymentCard } from './savedCardCalls';

/** Only changes the card's name. */
export function EditCard({ route }: ScreenProps<'EDIT_CREDIT_CARD'>) {
  const { cardToken, cardName: savedName = '', accountType } = route.params;
  const { editCardHandler } = useEditPaymentCard();
  const { control } = useForm({
    resolver: zodResolver(schemaCardName),
    mode: 'all',
    defaultValues: { cardName: savedName },
  });
  const cardName = useWatch({ control, name: 'cardName' });
  const { isDirty } = useFormState({ control });

  const isGiftCard = accountType === AccountType.GIFT_CARD;
  const canSave = (savedName !== '' || isDirty) && schemaCardName.safeParse({ cardName }).success;

  const { goBack } = useNavigation();

  function save() {
    void editCardHandler({ cardToken, cardName: cardName.trim(), accountType });
    goBack();
  }

  return (
    <Modal
      onRequestClose={goBack}
      closeTestId="Edit Card - modalCloseButton"
      modalTestId="Edit Card - modalPromptContainer“"
    >
      <HeaderOne role="heading" textAlign="center" testID={`Edit ${isGiftCard ? 'Gift' : 'Credit'} Card - Title`}>
        {t(isGiftCard ? 'giftCard.editGiftCard' : 'editCard.edit')}
      </HeaderOne>
      <View style={styles.form}>
        <FormBase control={control} inputs={[cardNameInput]} />
      </View>
      <ButtonGroup
        secondaryText={t('giftCard.cancel')}
        testIdSecondary="cancelButton"
        onSecondaryClick={goBack}
        primaryText={t('editCard.save')}
        testIdPrimary={canSave ? 'confirmSaveButton' : 'confirmSaveButton - Disabled'}
        isPrimaryDisabled={!canSave}
        onPrimaryClick={save}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  form: { marginVertical: 30 },
});
