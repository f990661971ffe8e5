import { ConfirmationModal, type ConfirmationModalProps } from '@corvane/ui-kit';
import { logRemoveFromBag } from '../../../analytics/events/bag';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useGetProductData } from '../../../hooks/product/useGetProductData';
import { openDeliveryPartner } from '../../../hooks/stores/deliveryHandOff';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { centred } from '../../../theme/textStyle';
import { closedReasonText } from '../../../utils/stores/closedReasonText';
import { toAnalyticsLine } from '../lines/toAnalyticsLine';
import { useCloseAlert, useCloseFeeModal } from './useCloseAlert';

/** Warns that the delivery partner's website has neither the customer's bag nor their offers. */
export function DeliveryAlertModal({ route: { params } }: ScreenProps<'DELIVERY_ALERT_MODAL'>) {
  const close = useCloseAlert();

  return (
    <ConfirmationModal
      testID="deliveryAlertModal"
      title={t('storeDelivery.alert.title')}
      description={t('storeDelivery.alert.subTitle')}
      cancelButtonText={t('storeDelivery.alert.noThanksBtn')}
      confirmButtonText={t('storeDelivery.alert.continueBtn')}
      onPressConfirm={() => close(() => openDeliveryPartner(params))}
    />
  );
}

export function FeeModal({ route }: ScreenProps<'FEE_MODAL'>) {
  const { info } = route.params;
  const leave = useCloseFeeModal();

  return (
    <ConfirmationModal
      testID="feeModal"
      showCloseIcon={false}
      title={t(`${info}Modal.header`)}
      description={t(`${info}Modal.body`)}
      confirmButtonText={t(`${info}Modal.button`)}
      onPressConfirm={() => leave()}
      onRequestClose={() => leave()}
      styles={feeStyles}
    />
  );
}

const feeStyles = byBrand<ConfirmationModalProps['styles']>(
  { [BRAND_IDS.Nobix]: { description: { marginHorizontal: 20 }, buttonsContainer: { marginBottom: 20 } } },
  {},
);

/** Only back-end content, such as a banner, can open this alert. */
export function RemoveUnavailableItems() {
  const dispatch = useAppDispatch();
  const close = useCloseAlert();
  const productDataOf = useGetProductData();
  // Always empty at present, because all brands keep unavailable lines in `bag.items`. So "Yes" removes nothing.
  const lines = useAppSelector(select.bag.unavailableItems);
  const orderOption = useAppSelector(select.user.orderOption);
  const storeId = useAppSelector(select.user.storeId);

  function removeAll() {
    const records = lines.map((line) => productDataOf(toAnalyticsLine(line)));
    logRemoveFromBag(records, orderOption, storeId);
    dispatch(slices.bag.actions.removeAllUnavailableItems());
  }

  return (
    <ConfirmationModal
      testID="removeAllUnavailableModal"
      subtitle={t('bag.unavailableRemovalSubtitle')}
      title={t('bag.unavailableRemovalTitle')}
      description={t('bag.unavailableRemovalDescription')}
      cancelButtonText={t('noButton')}
      confirmButtonText={t('yesButton')}
      onPressConfirm={() => close(removeAll)}
    />
  );
}

/** Despite the name, also explains other problems, for example that the restaurant is offline. */
export function StoreIsClosedAlert({ route: { params } }: ScreenProps<'STORE_IS_CLOSED_ALERT'>) {
  const reason = useAppSelector(select.user.closedReason);
  const closedText = params?.alertText || t('bag.storeIsClosedAlertModal.description');

  return (
    <ConfirmationModal
      testID="storeIsClosedAlertModal"
      title={t('bag.storeIsClosedAlertModal.title')}
      description={reason && reason !== 'closed' ? closedReasonText(reason) : closedText}
      confirmButtonText={t('bag.storeIsClosedAlertModal.ctaText')}
      titleStyles={centred}
      descStyles={centred}
    />
  );
}
