/*
 * Shows the name, address and phone number of an order's store in a modal, with a button to call
 * it. The store's details come from the route parameters, while the order is looked up by id in
 * the app state. The order serves to choose the heading and to decide whether the modal may stay
 * open. The phone number is used in two forms, one formatted for reading and one extracted for
 * dialling.
 */
import { getPhoneNumberExtracted, getStorePhoneNumberFormatted } from '@corvane/core';
import {
  callNumber,
  Icon,
  type IconName,
  LargeBlockTitle,
  Modal,
  Paragraph,
  ParagraphStrong,
  PrimaryButton,
  Subheader2,
} from '@corvane/ui-kit';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { logCallFromOrderHistory } from '../../../analytics/events/orders';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isDeliveryOrder } from '../../../utils/orders/orderFacts';

const KICKER_COLOR = byBrand({ [BRAND_IDS.Mervos]: 'primary.light' }, 'secondary.brown');

/** Closes if the order is gone, for example after signing out. */
export function OrderStoreInfoModal({ route }: ScreenProps<'STORE_INFO'>) {
  const { storeName, storeAddress, storePhoneNumber, orderId, storeId } = route.params;
  const order = useAppSelector(select.order.byId(orderId));
  const { goBack } = useNavigation();
  // Without the focus, a missing order closes nothing yet. As the focus is part of this value, it
  // turns true when the modal is focused again, and the effect below closes it then.
  const mustClose = useIsFocused() && !order;
  // The render before the modal closes still gets here without an order, so `isDeliveryOrder` has
  // to accept `undefined`.
  const heading = isDeliveryOrder(order)
    ? t('components.storeInfo.deliveringDetails')
    : t('components.storeInfo.details');
  // An empty result hides both the phone row and the button, so `call` can't be reached then.
  const phone = getStorePhoneNumberFormatted(storePhoneNumber);

  useEffect(() => {
    if (mustClose) goBack();
  }, [mustClose, goBack]);

  // The call isn't awaited. The logged event therefore stands for a tap on the button, not for a
  // call that came about.
  function call() {
    logCallFromOrderHistory(storeId);
    void callNumber(getPhoneNumberExtracted(storePhoneNumber));
  }

  return (
    <Modal closeTestId="modalCloseButton" onRequestClose={goBack} contentStyle={styles.content}>
      <Subheader2 color={KICKER_COLOR} transform="uppercase" textAlign="center" testID="haveAQuestion - Button">
        {t('orders.actions.haveQuestion')}
      </Subheader2>
      <LargeBlockTitle role="heading" textAlign="center" testID={`header - ${heading}`}>
        {heading}
      </LargeBlockTitle>
      {storeName ? (
        <ParagraphStrong textAlign="center" testID={`StoreInfo - ${storeName}`}>
          {storeName}
        </ParagraphStrong>
      ) : null}
      <Row icon="route" text={storeAddress} testID="StoreInfo - store address" />
      {phone ? (
        <>
          <Row icon="phone" text={phone} testID="StoreInfo - store phone number" />
          <PrimaryButton
            hasShadow
            text={t('components.storeInfo.call', { phone })}
            testID="callButton"
            onPress={call}
            style={styles.button}
          />
        </>
      ) : null}
    </Modal>
  );
}

function Row({ icon, text, testID }: { icon: IconName; text?: string; testID: string }) {
  return (
    <View style={styles.row}>
      <Icon name={icon} size={16} color="common.black" />
      <Paragraph testID={testID} style={styles.text}>
        {text}
      </Paragraph>
    </View>
  );
}

/**
 * React Native text in a row doesn't shrink by default, so without `flexShrink` a long address
 * could run past the edge instead of wrapping.
 */
const styles = StyleSheet.create({
  content: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1 },
  button: { marginTop: 20 },
});
