/*
 * Turns a store into the texts, flags and styles of its list card. ZAQ and Nobix have their own
 * functions, the other brands share `mervosLines`, and `byBrand` chooses between them. Each
 * function also reads `listed`, because the favorites page shows a different set of lines than the
 * list.
 */
import type { StoreInfo } from '@corvane/core';
import { Image, type StoreListItemCardProps } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { capitalized, size } from '../../../theme/textStyle';
import { constructAddressLine } from '../../../utils/stores/address';
import { IconTitle } from './IconTitle';

/** `listed` is `undefined` on the favorites page. `listed.number` is the card's position in the list. */
type Lines = (store: StoreInfo, listed?: { number: number; isHighlighted: boolean }) => StoreListItemCardProps;

/**
 * `filter(Boolean)` drops a missing or empty part, so that a store without a street line doesn't
 * get a blank first line.
 */
const twoLineAddress = ({ contactDetails }: StoreInfo) =>
  [contactDetails?.addressLine1, constructAddressLine(contactDetails)].filter(Boolean).join('\n');

/**
 * The services appear only on the favorites page here, while the other two functions pass them in
 * both places.
 */
const mervosLines: Lines = (store, listed) => ({
  title: store.displayName,
  firstSubtitle: store.contactDetails?.referencePoint,
  secondSubtitle: twoLineAddress(store),
  showDistance: true,
  showStoreId: true,
  storeIdTitle: t('storesList.storeId'),
  locationServices: listed ? undefined : store.locationServices,
  styles: { distance: styles.distance },
});

const zaqLines: Lines = (store, listed) => {
  // Without `listed` this is `undefined`, which turns off the service details and the icon
  // together on the favorites page.
  const service = listed && store.additionalFeatures?.storeService;
  return {
    title: store.displayName,
    firstSubtitle: listed && store.contactDetails?.referencePoint,
    secondSubtitle: twoLineAddress(store),
    showDistance: true,
    showStoreServiceDetails: !!service?.storeServiceDetails,
    storeServiceDetails: service?.storeServiceDetails,
    renderIcon: service?.assetUrl ? <Image uri={service.assetUrl} style={styles.serviceIcon} /> : null,
    locationServices: store.locationServices,
    styles: { details: styles.wrapping },
  };
};

/**
 * The street is already the title here, so the subtitle has only the rest of the address instead
 * of `twoLineAddress`. The favorites page gets the plain title, as there is no list position to
 * put into an icon.
 */
const nobixLines: Lines = ({ contactDetails, locationServices }, listed) => ({
  title: listed ? (
    <IconTitle title={contactDetails?.addressLine1} iconText={listed.number} isHighlighted={listed.isHighlighted} />
  ) : (
    contactDetails?.addressLine1
  ),
  firstSubtitle: listed && contactDetails?.referencePoint,
  secondSubtitle: constructAddressLine(contactDetails),
  showDistance: !!listed,
  locationServices,
  styles: { distance: styles.distance, mainTitle: styles.nobixTitle, details: styles.wrapping },
});

export const storeCardPropsOf = byBrand({ [BRAND_IDS.ZAQ]: zaqLines, [BRAND_IDS.Nobix]: nobixLines }, mervosLines);

const styles = StyleSheet.create({
  distance: { marginTop: 5, textAlign: 'left' },
  serviceIcon: { width: 30, height: 30 },
  wrapping: { flexShrink: 1 },
  nobixTitle: { ...size(20, 22), ...capitalized, fontFamily: 'TraylaSans2024', fontWeight: '700' },
});
