/*
 * Adds a gift card to the wallet. The form component holds and validates the fields, and this
 * screen supplies the submit button and saves the values.
 */
import { AccountType } from '@corvane/core';
import { PrimaryButton } from '@corvane/ui-kit';
import { Keyboard, StyleSheet } from 'react-native';
import { AddGiftCardForm, type GiftCardFormValues } from '../../components/payments/AddGiftCardForm';
import { Screen } from '../../components/screen/Screen';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useSaveCard } from '../../hooks/payments/walletCalls';
import { t } from '../../locales/t';

export function AddGiftCardScreen({ route, navigation }: ScreenProps<'ADD_GIFT_CARD'>) {
  const { addCardFiServ, isSaving } = useSaveCard();

  async function save({ nickname, cardNumber, pin }: GiftCardFormValues) {
    // The form calls it cardNumber, while the account expects number.
    const account = { accountType: AccountType.GIFT_CARD, giftCard: { nickname, number: cardNumber, pin } };
    // The general error toast isn't hidden here, unlike for a Fiserv credit card, as this screen
    // doesn't report failures itself.
    const outcome = await addCardFiServ({ payload: { account }, meta: { walletSectionName: route.params.from } });
    // After a failed save the form stays open, so the customer can correct the number or the PIN.
    if (outcome?.isSaved) navigation.goBack();
  }

  return (
    <Screen scroll={{ contentContainerStyle: styles.content }}>
      <AddGiftCardForm onSubmit={save} formWillSubmit={Keyboard.dismiss}>
        {({ handleSubmit, isValid }) => (
          <PrimaryButton
            text={t('account.addGiftCard')}
            testID="AddGiftCard"
            isDisabled={!isValid || isSaving}
            onPress={handleSubmit}
            style={styles.button}
          />
        )}
      </AddGiftCardForm>
    </Screen>
  );
}

/**
 * The automatic top margin moves the button down to the end of the free space.
 */
const styles = StyleSheet.create({
  content: { padding: 20 },
  button: { marginTop: 'auto' },
});
