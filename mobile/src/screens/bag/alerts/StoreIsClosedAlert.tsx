import { ConfirmationModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { centred } from '../../../theme/textStyle';
import { useCloseAlert } from './useCloseAlert';

export function StoreIsClosedAlert({ route: { params } }: ScreenProps<'STORE_IS_CLOSED_ALERT'>) {
  const close = useCloseAlert();

  return (
    <ConfirmationModal
      testID="storeIsClosedAlertModal"
      title={t('bag.storeIsClosedAlertModal.title')}
      description={params?.alertText || t('bag.storeIsClosedAlertModal.description')}
      confirmButtonText={t('bag.storeIsClosedAlertModal.ctaText')}
      onPressConfirm={() => close()}
      onRequestClose={() => close()}
      titleStyles={centred}
      descStyles={centred}
    />
  );
}
