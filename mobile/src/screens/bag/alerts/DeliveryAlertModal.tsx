import { ConfirmationModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { openDeliveryPartner } from '../../../hooks/stores/deliveryHandOff';
import { t } from '../../../locales/t';
import { useCloseAlert } from './useCloseAlert';

/** Warns that the delivery partner's page knows neither the bag nor the customer's offers. */
export function DeliveryAlertModal({ route: { params } }: ScreenProps<'DELIVERY_ALERT_MODAL'>) {
  const close = useCloseAlert();

  return (
    <ConfirmationModal
      testID="deliveryAlertModal"
      title={t('storeDelivery.alert.title')}
      description={t('storeDelivery.alert.subTitle')}
      cancelButtonText={t('storeDelivery.alert.noThanksBtn')}
      confirmButtonText={t('storeDelivery.alert.continueBtn')}
      onPressCancel={() => close()}
      onPressConfirm={() => close(() => openDeliveryPartner(params))}
      onRequestClose={() => close()}
    />
  );
}
