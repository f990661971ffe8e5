import { ConfirmationModal } from '@corvane/ui-kit';
import { logRemoveFromBag } from '../../../analytics/events/bag';
import { useProductData } from '../../../hooks/product/useProductData';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { toProductDataLine } from '../lines/toProductDataLine';
import { useCloseAlert } from './useCloseAlert';

export function RemoveUnavailableItems() {
  const dispatch = useAppDispatch();
  const close = useCloseAlert();
  const productDataOf = useProductData();
  const lines = useAppSelector(select.bag.unavailableItems);
  const orderOption = useAppSelector(select.user.orderOption);
  const storeId = useAppSelector(select.user.storeId);

  function removeAll() {
    const records = lines.map((line) => productDataOf(toProductDataLine(line)));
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
      onPressCancel={() => close()}
      onPressConfirm={() => close(removeAll)}
      onRequestClose={() => close()}
    />
  );
}
