import { openMapForDirections, type StoreInfo } from '@corvane/core';
import { Icon, type IconName, Paragraph, PrimaryLink } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_LOCATION_DETAILS_SCREEN } from '../../config/features/locations';
import { palette } from '../../theme/colors/palette';
import { asWritten, centred } from '../../theme/textStyle';
import { constructAddress, constructAddressLine } from '../../utils/stores/address';
import { openStoreDetails } from '../../utils/stores/openLocations';

const MAP_ICON = byBrand<IconName>(
  { [BRAND_IDS.Mervos]: 'map-undivided', [BRAND_IDS.ZAQ]: 'map-undivided-filled' },
  'map-1',
);

type Props = {
  store: StoreInfo;
  /** The label of the link to the directions, such as the distance to the restaurant. */
  distanceText: string;
  /** The start of this block's test ids, such as "Far Away Drawer". */
  testID: string;
};

/** For some brands, the address links to the restaurant's details. */
export function StoreAddressBlock({ store, distanceText, testID }: Props) {
  const { addressLine1 = '', referencePoint, latitude, longitude } = store.contactDetails ?? {};
  const hasDetails = isBrandIn(BRANDS_WITH_LOCATION_DETAILS_SCREEN) && !!store.storeId;

  return (
    <View style={styles.block}>
      <PrimaryLink
        text={addressLine1}
        testID={`${testID} - pickupStoreDisplayName`}
        isDisabled={!hasDetails}
        onPress={() => openStoreDetails(store)}
        style={styles.link}
        textStyle={[styles.street, !hasDetails && styles.plain]}
      />
      {referencePoint ? (
        <Paragraph testID={`${testID} - pickupStoreReferencePoint`} style={centred}>
          {referencePoint}
        </Paragraph>
      ) : null}
      <Paragraph testID={`${testID} - pickupStoreAddress`} style={centred}>
        {constructAddressLine(store.contactDetails)}
      </Paragraph>
      <View style={styles.distanceRow}>
        <Icon name={MAP_ICON} size={18} color="common.black" />
        <PrimaryLink
          text={distanceText}
          testID={`${testID} - distanceLink`}
          onPress={() => void openMapForDirections(latitude, longitude, constructAddress(store))}
          style={styles.link}
          textStyle={styles.distance}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 4 },
  link: { height: 'auto', paddingVertical: 6 },
  street: { ...asWritten, fontSize: 18, lineHeight: 22 },
  plain: { color: palette.common.black, textDecorationLine: 'none' },
  distanceRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  distance: { ...asWritten, ...byBrand<TextStyle>({ [BRAND_IDS.Nobix]: {} }, { textDecorationLine: 'none' }) },
});
