import { EPaymentType } from '@corvane/core';
import { ConfirmationModal } from '@corvane/ui-kit';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openOrderDetails } from '../../../utils/orders/openOrder';

const UNPAID = new Set([EPaymentType.PAY_AT_LOCATION, EPaymentType.NO_PAYMENT]);

/** Asks no question, because the order has already been cancelled. */
export function CancelOrderConfirmationModal({ route }: ScreenProps<'CANCEL_ORDER_CONFIRMATION_MODAL'>) {
  const order = useAppSelector(select.order.byId(route.params.orderId));
  const isUnpaid = order?.multiplePayments?.some(({ paymentType }) => paymentType && UNPAID.has(paymentType));
  // `openOrderDetails` also closes this sheet.
  const showOrder = () => openOrderDetails({ orderId: route.params.orderId });

  return (
    <ConfirmationModal
      subtitle={t('CancelOrderConfirmation.confirmationSubtitle')}
      title={t('CancelOrderConfirmation.confirmationTitle')}
      description={isUnpaid ? undefined : t('CancelOrderConfirmation.confirmationDescription')}
      confirmButtonText={t('CancelOrderConfirmation.gotIt')}
      showCloseIcon={false}
      onPressConfirm={showOrder}
      onRequestClose={showOrder}
    />
  );
}
