/*
 * Shows a thank-you notice without a close icon. Closing it goes one step back in the navigation,
 * so it must be rendered inside a navigator and have a screen to return to.
 */
import { useNavigation } from '@react-navigation/native';
import { NoticeSheet } from '../../../components/sheets/NoticeSheet';
import { t } from '../../../locales/t';
import { centred, size } from '../../../theme/textStyle';

export function AccountThankYouModal() {
  return (
    <NoticeSheet
      showCloseIcon={false}
      title={t('accountThankYouModal.header')}
      titleStyle={[centred, size(30, 32)]}
      text={t('accountThankYouModal.description')}
      textStyle={centred}
      buttonText={t('accountThankYouModal.button')}
      onClose={useNavigation().goBack}
      testIDs={{ title: 'thank-you-modal_Title', text: 'thank-you-modal_Description', button: 'thank-you-modal_cta' }}
    />
  );
}
