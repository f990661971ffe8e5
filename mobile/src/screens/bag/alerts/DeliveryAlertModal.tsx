import { ConfirmationModal } from '@corvane/ui-kit';
import { logDoordashDeliveryInfos } from '../../../analytics/events/fulfillment';
import { DELIVERY_ANALYTICS_EVENTS } from '../../../analytics/vocabulary/eventNames';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_DOORDASH_DELIVERY_EVENTS } from '../../../config/features/analytics';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EAppRoutes, EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useCloseAlert } from './useCloseAlert';

/** Warns that the delivery partner's page knows neither the bag nor the customer's offers. */
export function DeliveryAlertModal({ route, navigation }: ScreenProps<'DELIVERY_ALERT_MODAL'>) {
  const { storeId, displayName } = route.params;
  const close = useCloseAlert();

  function openDeliveryPage() {
    if (isBrandIn(BRANDS_WITH_DOORDASH_DELIVERY_EVENTS)) {
      logDoordashDeliveryInfos(storeId, displayName, DELIVERY_ANALYTICS_EVENTS.CONTINUE_DOORDASH_ORDER);
    }
    navigation.navigate(EAppRoutes.DELIVERY_STACK, { screen: EModalScreens.DELIVERY_SCREEN, params: { storeId } });
  }

  return (
    <ConfirmationModal
      testID="deliveryAlertModal"
      title={t('storeDelivery.alert.title')}
      description={t('storeDelivery.alert.subTitle')}
      cancelButtonText={t('storeDelivery.alert.noThanksBtn')}
      confirmButtonText={t('storeDelivery.alert.continueBtn')}
      onPressCancel={() => close()}
      onPressConfirm={() => close(openDeliveryPage)}
      onRequestClose={() => close()}
    />
  );
}
