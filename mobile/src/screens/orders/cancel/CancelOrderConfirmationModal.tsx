import { ConfirmationModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { openOrderDetails } from '../../../utils/orders/openOrder';

export function CancelOrderConfirmationModal({ route }: ScreenProps<'CANCEL_ORDER_CONFIRMATION_MODAL'>) {
  // Going to the tabs closes this sheet too.
  const showOrder = () => openOrderDetails({ orderId: route.params.orderId });

  return (
    <ConfirmationModal
      subtitle={t('CancelOrderConfirmation.confirmationSubtitle')}
      title={t('CancelOrderConfirmation.confirmationTitle')}
      description={t('CancelOrderConfirmation.confirmationDescription')}
      confirmButtonText={t('CancelOrderConfirmation.gotIt')}
      showCloseIcon={false}
      onPressConfirm={showOrder}
      onRequestClose={showOrder}
    />
  );
}
