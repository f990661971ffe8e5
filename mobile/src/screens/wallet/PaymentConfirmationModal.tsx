import { AccountType } from '@corvane/core';
import { ConfirmationModal } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { asWritten, size } from '../../theme/textStyle';
import { useRemovePaymentCard } from './savedCardCalls';

/** Despite the name, asks whether to remove a saved card from the wallet. */
export function PaymentConfirmation({ route }: ScreenProps<'PAYMENT_CONFIRMATION_MODAL'>) {
  const { cardName, accountType = AccountType.CARD, ...card } = route.params;
  const { removePaymentCard } = useRemovePaymentCard();
  const { goBack } = useNavigation();

  function remove() {
    void removePaymentCard({ ...card, accountType });
    goBack();
  }

  return (
    <ConfirmationModal
      subtitle={t('paymentMethods.confirmationSubtitle')}
      title={t('paymentMethods.confirmationTitle', { card: cardName })}
      description={t('paymentMethods.confirmationDescription', { card: cardName })}
      // Keeping the card is the prominent choice, so the confirm button says "No".
      confirmButtonText={t('paymentMethods.confirmationCancelButton')}
      confirmButtonAccessibilityLabel="cancelRemovalButton"
      cancelButtonText={t('paymentMethods.confirmationYesButton')}
      cancelButtonAccessibilityLabel="confirmRemovalButton"
      onPressCancel={remove}
      subtitleStyles={styles.subtitle}
      titleStyles={styles.title}
      descStyles={styles.description}
    />
  );
}

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const textAlign = isBrandIn([BRAND_IDS.ZAQ, BRAND_IDS.Nobix]) ? 'center' : 'left';

const styles = StyleSheet.create({
  subtitle: { textAlign, ...(isNobix && { ...asWritten, marginBottom: 8 }) },
  title: { textAlign, ...(isNobix && size(30, 30)) },
  description: { textAlign },
});
