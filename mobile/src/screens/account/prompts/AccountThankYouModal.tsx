import { NoticeSheet } from '../../../components/sheets/NoticeSheet';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useWhileFocused } from '../../../hooks/useWhileFocused';
import { t } from '../../../locales/t';
import { centred, size } from '../../../theme/textStyle';

export function AccountThankYouModal({ navigation }: ScreenProps<'ACCOUNT_THANK_YOU_MODAL'>) {
  return (
    <NoticeSheet
      showCloseIcon={false}
      title={t('accountThankYouModal.header')}
      titleStyle={[centred, size(30, 32)]}
      text={t('accountThankYouModal.description')}
      textStyle={centred}
      buttonText={t('accountThankYouModal.button')}
      onClose={useWhileFocused(navigation.goBack)}
      testIDs={{ title: 'thank-you-modal_Title', text: 'thank-you-modal_Description', button: 'thank-you-modal_cta' }}
    />
  );
}
