import { ButtonGroup, Modal, Paragraph, SmallBlockTitle, Subheader1Stylized } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';

/** Each button closes this sheet at once, without waiting for the back end. */
export function CancelOrderModal({ route }: ScreenProps<'CANCEL_ORDER'>) {
  const { goBack } = useNavigation();

  function confirm() {
    route.params.onSubmit?.();
    goBack();
  }

  return (
    <Modal closeTestId="modalCloseButton" onRequestClose={goBack} contentStyle={styles.content}>
      <Subheader1Stylized color="primary.main" textAlign="center" testID="Cancel Order - Subheader">
        {t('cancelOrder.confirmationSubtitle')}
      </Subheader1Stylized>
      <SmallBlockTitle role="heading" textAlign="center" testID="Cancel Order - Title">
        {t('cancelOrder.confirmationTitle')}
      </SmallBlockTitle>
      <Paragraph textAlign="center" testID="Cancel Order - Subtitle">
        {t('cancelOrder.confirmationDescription')}
      </Paragraph>
      <ButtonGroup
        secondaryText={t('cancelOrder.confirmationYesButton')}
        testIdSecondary="Cancel Order - Add"
        onSecondaryClick={confirm}
        primaryText={t('cancelOrder.confirmationCancelButton')}
        testIdPrimary="Cancel Order - Cancel"
        onPrimaryClick={goBack}
        style={styles.buttons}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  buttons: { marginTop: 24 },
});
