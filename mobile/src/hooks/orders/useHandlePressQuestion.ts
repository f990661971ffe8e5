import { useNavigation } from '@react-navigation/native';
import { logCTAOrderHistory, logHaveAQuestionFromOrderHistory } from '../../analytics/events/orders';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';

export type OrderStoreInfoParams = {
  storeName?: string;
  storeAddress?: string;
  storePhoneNumber?: string;
  orderId?: string;
  storeId?: string;
};

/** For the link "have a question". Shows the address and phone number of the order's restaurant. */
export function useHandlePressQuestion({
  storeName,
  storeAddress,
  storePhoneNumber,
  orderId,
  storeId,
}: OrderStoreInfoParams) {
  const navigation = useNavigation();
  const isMervos = useBrandFlag(BRAND_IDS.Mervos);

  return () => {
    if (isMervos) logHaveAQuestionFromOrderHistory(storeId);
    else logCTAOrderHistory(t('orders.orderDetails.haveAQuestion'));
    navigation.navigate(EModalScreens.STORE_INFO, { storeName, storeAddress, storePhoneNumber, orderId, storeId });
  };
}
