/*
 * Shows one restaurant's details as a scrolling page with the order area as a fixed footer. The
 * restaurant comes whole from the route params and is handed on to the sections; the working
 * schedule supplies the status line and tells the footer whether orders are possible. Two
 * measurements flow back from children: the footer's height becomes the bottom padding, and the
 * tap list's position becomes a scroll target. Brand checks and empty lists decide which sections
 * appear.
 */
import { Divider } from '@corvane/ui-kit';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { scrollPaddingForButtons } from '../../../components/screen/scrollPaddingForButtons';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { TAP_LIST_ENABLED } from '../../../config/features/locations';
import { BRANDS_WITH_LOCATION_PROMO_INFO } from '../../../config/features/offers';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useStoreWorkingSchedule } from '../../../hooks/stores/useStoreWorkingSchedule';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { StoreStatusLine } from '../card/StoreStatusLine';
import { DetailsSection } from './DetailsSection';
import { GetDeliverySection } from './GetDeliverySection';
import { LocalTapList } from './LocalTapList';
import { LocationDetailsHeader } from './LocationDetailsHeader';
import { LocationPromoInfo } from './LocationPromoInfo';
import { LocationServices } from './LocationServices';
import { OrderArea } from './OrderArea';
import { StoreContactDetails } from './StoreContactDetails';
import { StoreHours } from './StoreHours';
import { useNavigationShadow } from './scrollShadows';

/** Used until the height of Nobix's order bar is measured. */
const DEFAULT_CONTAINER_PADDING = 100;

/**
 * Evaluated once at module load, so the brand has to be settled before this module is imported.
 */
const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function LocationDetailsScreen({ route: { params } }: ScreenProps<'LOCATION_DETAILS'>) {
  const { item: store, navigateToMenu, shouldScrollToTapList } = params;
  const { locationServices, deliveryProviders } = store;
  const { storeStatus, isOrderAvailable } = useStoreWorkingSchedule({ store, isStoreDetailsScreen: true });
  const shadowProps = useNavigationShadow({ enabled: isNobix });
  const scrollView = useRef<ScrollView>(null);
  // Nobix starts with 100 and other brands with 0; the first layout of the order area replaces
  // either value.
  const [paddingBottom, setPaddingBottom] = useState(isNobix ? DEFAULT_CONTAINER_PADDING : 0);

  // Called each time the tap list is laid out, so if promotion cards load above it and push it
  // down, the page scrolls again to the new position. A `y` of 0 is ignored, as is any position
  // when the route did not ask for scrolling.
  function reachTapList(y: number) {
    if (shouldScrollToTapList && y) scrollView.current?.scrollTo({ x: 0, y });
  }

  // Lies outside the scroll view and covers no content only because its measured height is fed
  // back as padding. A bar that grows, for instance by another button, therefore lengthens the
  // page as well.
  const orderArea = (
    <OrderArea
      params={params}
      isOrderAvailable={isOrderAvailable}
      onLayout={({ nativeEvent }) => setPaddingBottom(nativeEvent.layout.height)}
    />
  );

  return (
    <Screen edges={[]} footer={orderArea}>
      <ScrollView
        ref={scrollView}
        {...shadowProps}
        showsVerticalScrollIndicator={false}
        style={scrollPaddingForButtons(paddingBottom)}
        contentContainerStyle={{ paddingBottom }}
      >
        <LocationDetailsHeader store={store} />
        <View style={styles.band}>
          <Divider color="grey.4" />
          <StoreContactDetails store={store} />
          <Divider color="grey.4" />
          <DetailsSection title={t('storeLocation.locationDetails.storeHours')} titleTestID="storeHoursTitle">
            <StoreStatusLine storeStatus={storeStatus} style={styles.status} />
            <StoreHours store={store} />
          </DetailsSection>
          <Divider color="grey.4" />
          {locationServices?.length ? <LocationServices services={locationServices} /> : null}
        </View>
        {isBrandIn(BRANDS_WITH_LOCATION_PROMO_INFO) ? (
          <LocationPromoInfo store={store} showStoreMenu={navigateToMenu} />
        ) : null}
        {isBrandIn(TAP_LIST_ENABLED) ? <LocalTapList store={store} setYCoordinate={reachTapList} /> : null}
        {isNobix && locationServices?.length ? <Divider color="grey.4" /> : null}
        {isNobix && deliveryProviders?.length ? <GetDeliverySection deliveryProviders={deliveryProviders} /> : null}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.gray1 },
  status: { marginTop: 4, marginBottom: 21 },
});
