import { EPaymentType } from '@corvane/core';
import { ConfirmationModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openOrderDetails } from '../../../utils/orders/openOrder';

const UNPAID = new Set([EPaymentType.PAY_AT_LOCATION, EPaymentType.NO_PAYMENT]);

export function CancelOrderConfirmationModal({ route }: ScreenProps<'CANCEL_ORDER_CONFIRMATION_MODAL'>) {
  // Going to the tabs closes this sheet too.
  const order = useAppSelector(select.order.byId(route.params.orderId));
  const wasPaid = !order?.multiplePayments?.every(({ paymentType }) => paymentType && UNPAID.has(paymentType));
  const showOrder = () => openOrderDetails({ orderId: route.params.orderId });

  return (
    <ConfirmationModal
      subtitle={t('CancelOrderConfirmation.confirmationSubtitle')}
      title={t('CancelOrderConfirmation.confirmationTitle')}
      description={wasPaid ? t('CancelOrderConfirmation.confirmationDescription') : undefined}
      confirmButtonText={t('CancelOrderConfirmation.gotIt')}
      showCloseIcon={false}
      onPressConfirm={showOrder}
      onRequestClose={showOrder}
    />
  );
}
