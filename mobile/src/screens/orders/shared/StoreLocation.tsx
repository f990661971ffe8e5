import { getPhoneNumberExtracted, getStorePhoneNumberFormatted, type OrderRecord } from '@corvane/core';
import {
  callNumber,
  DividedRow,
  Icon,
  LocationTitleLink,
  ParagraphSmall,
  PrimaryLink,
  SecondaryLink,
  StoreStatusMessage,
  Subheader2Stylized,
} from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  HIDE_REFERENCE_POINT_FOR_DELIVERY,
  PICKUP_OPTION_ENABLED,
  USE_STORE_ADDRESSLINE,
} from '../../../config/features/orders';
import { useStoreWorkingSchedule } from '../../../hooks/stores/useStoreWorkingSchedule';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { capitalized, size } from '../../../theme/textStyle';
import { showInformativeImageInStoreStatus } from '../../../utils/hours/statusLine';
import { stageOf } from '../../../utils/orders/orderFacts';
import { shortStoreAddress } from '../../../utils/orders/orderTexts';
import { constructAddressLine } from '../../../utils/stores/address';
import { deliveryDestination } from './deliveryDestination';
import { PickupOptionLabel } from './OrderPickupOption';
import { openOrderStoreDetails, showOrderStoreOnMap } from './openOrderStoreDetails';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const PhoneLink = isNobix ? SecondaryLink : PrimaryLink;

type Props = {
  order: OrderRecord;
  /** Only true for a delivery in progress. For a past delivery, ZAQ shows the restaurant's address. */
  isDelivery?: boolean;
  /** Moves the phone number below the opening status. For Nobix, also adds a link for directions. */
  showExtendedPhoneNumberView?: boolean;
};

/** For a ZAQ delivery in progress, the delivery address replaces the restaurant's name and address. */
export function StoreLocation({ order, isDelivery, showExtendedPhoneNumberView }: Props) {
  const store = order.storeData;
  const listedStore = useAppSelector(select.store.byId(store?.storeId ?? ''));
  const { storeStatus } = useStoreWorkingSchedule({ store, storeId: listedStore?.storeId });
  const contact = store?.contactDetails;
  const title = (isBrandIn(USE_STORE_ADDRESSLINE) ? contact?.addressLine1 : undefined) ?? store?.displayName ?? '';
  const cityLine = constructAddressLine(contact);
  // Here, `HIDE_REFERENCE_POINT_FOR_DELIVERY` means: show the delivery address instead.
  const showsDestination = isDelivery && isBrandIn(HIDE_REFERENCE_POINT_FOR_DELIVERY);

  return (
    <View style={styles.block}>
      {isNobix && isDelivery ? (
        <Subheader2Stylized color="primary.main" testID="pickupLocation">
          {t('farAwayDrawer.selectedLocation')}
        </Subheader2Stylized>
      ) : null}
      {showsDestination ? null : (
        <LocationTitleLink
          text={title}
          testID={`LocationTitleLink - ${title}`}
          // Only Nobix's title opens the store's details.
          {...(isNobix ? { onPress: () => openOrderStoreDetails(listedStore ?? store) } : PLAIN_TEXT)}
          textStyle={styles.title}
        />
      )}
      {isNobix ? (
        <View>
          {contact?.referencePoint ? (
            <ParagraphSmall style={capitalized}>{contact.referencePoint}</ParagraphSmall>
          ) : null}
          <ParagraphSmall testID={`LocationIndex - ${cityLine}`}>{cityLine}</ParagraphSmall>
        </View>
      ) : (
        <ParagraphSmall>{showsDestination ? deliveryDestination(order) : shortStoreAddress(order)}</ParagraphSmall>
      )}
      {showExtendedPhoneNumberView ? null : <PhoneLine order={order} />}
      {showsDestination ? null : (
        <StoreStatusMessage storeStatus={storeStatus} {...showInformativeImageInStoreStatus(storeStatus)} />
      )}
      {showExtendedPhoneNumberView ? <PhoneLine order={order} hasDirections={isNobix} /> : null}
      {isBrandIn(PICKUP_OPTION_ENABLED) && stageOf(order) !== 'inProgress' ? <PickupOptionLabel order={order} /> : null}
    </View>
  );
}

const PLAIN_TEXT = { accessibilityRole: 'none', tabIndex: -1, activeOpacity: 1 } as const;

function PhoneLine({ order, hasDirections }: { order: OrderRecord; hasDirections?: boolean }) {
  const phone = order.storeData?.contactDetails?.phone;
  const text = getStorePhoneNumberFormatted(phone);
  if (!text) return null;

  return (
    <DividedRow gap={12}>
      <View style={styles.phoneLine}>
        <Icon name="phone" size={16} color="common.black" />
        <PhoneLink
          text={text}
          testID={`PhoneNumber - ${text}`}
          hitSlop={8}
          onPress={() => void callNumber(getPhoneNumberExtracted(phone))}
          textStyle={styles.phoneNumber}
        />
      </View>
      {hasDirections ? (
        <SecondaryLink
          text={t('orders.orderDetails.getDirections')}
          testID="getDirections"
          hitSlop={8}
          onPress={() => showOrderStoreOnMap(order)}
        />
      ) : null}
    </DividedRow>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: 6 },
  title: { textAlign: 'left', ...(isNobix ? size(20, 22) : { textDecorationLine: 'none' }) },
  phoneLine: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
  phoneNumber: { fontSize: 14 },
});
