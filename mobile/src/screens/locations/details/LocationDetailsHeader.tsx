/*
 * Heads the details page with the restaurant's name, address, distance and store ID, and a heart
 * if hearts are shown. `namesOf` decides by brand which text takes which place, and the component
 * renders the result. The toast offset is worked out from the brand, the platform and the
 * restaurant, then handed to the favorite toggle.
 */
import type { StoreInfo } from '@corvane/core';
import { os } from '@corvane/platform';
import { HeaderOne, ParagraphHint, Subheader3 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_PLACEMENT } from '../../../analytics/vocabulary/parameterValues';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_ADDRESS_LINE_AND_REFERENCE } from '../../../config/features/locations';
import { useDistanceToCurrentGeolocation } from '../../../hooks/location/useDistanceToCurrentGeolocation';
import { t } from '../../../locales/t';
import { constructAddress, constructAddressLine } from '../../../utils/stores/address';
import { StoreHeart } from '../favorites/StoreHeart';
import { useFavoriteStoreToggle, useShowsHearts } from '../favorites/useFavoriteStoreToggle';

/** Keeps a toast from covering the order buttons at the bottom of the screen. */
function brandBottomOffset({ isDeliveryEnabled, orderAheadAvailable }: StoreInfo): number {
  // A Mervos restaurant with both delivery and order-ahead gets 90 on either platform. With only
  // one of them it falls through to the last line: 100 on iOS, 70 elsewhere.
  if (isBrandIn(BRAND_IDS.Mervos) && isDeliveryEnabled && orderAheadAvailable) return 90;
  if (isBrandIn(BRAND_IDS.Nobix)) return os === 'ios' ? 90 : 80;
  return os === 'ios' ? 100 : 70;
}

/**
 * Brands in the list get the reference point as a text of its own. For the others it becomes part
 * of `address` and `referencePoint` stays undefined, so the component does not show it twice.
 */
function namesOf(store: StoreInfo): { name?: string; referencePoint?: string; address: string } {
  const { addressLine1, referencePoint } = store.contactDetails ?? {};
  if (isBrandIn(BRANDS_WITH_ADDRESS_LINE_AND_REFERENCE)) {
    return { name: store.displayName, referencePoint, address: constructAddress(store) };
  }
  // `filter(Boolean)` drops a missing part, so the address has no empty line. With a reference
  // point there are two lines, without one just the street line.
  const address = [referencePoint, constructAddressLine(store.contactDetails)].filter(Boolean).join('\n');
  // At Nobix, the header shows the street address in place of the restaurant's name.
  return { name: addressLine1, address };
}

export function LocationDetailsHeader({ store }: { store: StoreInfo }) {
  const { storeId, contactDetails } = store;
  const { name, referencePoint, address } = namesOf(store);
  // Only Nobix hands over the distance that came with the restaurant's contact details; for other
  // brands the hook gets undefined as its second argument.
  const searchedMiles = isBrandIn(BRAND_IDS.Nobix) ? contactDetails?.distance : undefined;
  const miles = useDistanceToCurrentGeolocation(contactDetails, searchedMiles);
  const showsHeart = useShowsHearts();
  const toggleFavorite = useFavoriteStoreToggle(ANALYTICS_PLACEMENT.STORE_DETAILS, brandBottomOffset(store));

  // For example, "2 mi • Store ID: 7". If the distance is unknown, remove the dot at the start.
  const distanceLine = t('storeLocation.locationDetails.milesLeftToStoreId', { miles, storeId }).replace(/^[\s•]+/, '');

  return (
    <View testID={`locationHeaderContainer - ${storeId}`} style={styles.header}>
      <View style={styles.texts}>
        <HeaderOne role="heading" testID="storeDetailsHeader">
          {name}
        </HeaderOne>
        {referencePoint ? (
          <Subheader3 testID="referencePoint" style={styles.italic}>
            {referencePoint}
          </Subheader3>
        ) : null}
        <Subheader3 testID="storeAddress">{address}</Subheader3>
        <ParagraphHint testID="storeDistance">{distanceLine}</ParagraphHint>
      </View>
      {showsHeart ? <StoreHeart storeId={storeId} name={name} onToggle={toggleFavorite} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12, margin: 20 },
  texts: { flex: 1, gap: 6 },
  italic: { fontStyle: 'italic' },
});
