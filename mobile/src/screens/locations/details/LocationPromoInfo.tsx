/*
 * Shows promotion cards in a looping carousel and carries out the action of a pressed card. The
 * cards are read from Redux, while the query only triggers loading and reports progress. They are
 * the same for every restaurant, since the query takes no argument; `store` matters only for
 * directions, and `showStoreMenu` for the menu action.
 */
import {
  ECarouselCardButtonLinkType,
  type LocationPromoCard,
  openMapForDirections,
  type StoreInfo,
} from '@corvane/core';
import { DetailsHeader, PromoCarouselModuleSkeleton } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarouselCard } from '../../../components/marketing/CarouselCard';
import { CARD_HEIGHT, MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openMenu } from '../../../utils/navigation/openTab';
import { constructAddress } from '../../../utils/stores/address';
import { LoopingCarousel } from './LoopingCarousel';
import { useCarouselCardActionHandler } from './useCarouselCardActionHandler';

const CAROUSEL_CARD_HEIGHT = CARD_HEIGHT + MEDIUM_BUTTON_HEIGHT / 2 + 15;

const { CHANGE_STORE_SHOW_MENU, EXTERNAL_NAVIGATION_LINK, MAPS_NAVIGATION_LINK, NAVIGATION_LINK } =
  ECarouselCardButtonLinkType;

const { useGetLocationPromoInfoQuery } = queryApi.hooks;

type Props = {
  store: StoreInfo;
  /** Selects this restaurant. Without this function, `CHANGE_STORE_SHOW_MENU` cards have no button. */
  showStoreMenu?: () => void;
};

export function LocationPromoInfo({ store, showStoreMenu }: Props) {
  const cards = useAppSelector(select.store.promoInfo);
  const { getNavigationActionHandler, getExternalNavigationActionHandler } = useCarouselCardActionHandler();
  // Keeps the answer of the first render. Computed anew each time, it would turn true when the
  // cards arrive and switch the component's own query to skipped.
  const [hadCards] = useState(cards.length > 0);
  // When `LocationsScreen` closes, it removes the cards. Only a new response adds them again, not a cached one.
  const { isFetching } = useGetLocationPromoInfoQuery(undefined, { skip: hadCards, refetchOnMountOrArgChange: true });

  // The two `get…Handler` functions return a handler, hence the second pair of parentheses. A link
  // type without a case does nothing.
  function follow({ buttonLinkType, buttonLink = {} }: LocationPromoCard) {
    const { latitude, longitude } = store.contactDetails ?? {};
    switch (buttonLinkType) {
      case NAVIGATION_LINK:
        return getNavigationActionHandler(buttonLink)();
      case EXTERNAL_NAVIGATION_LINK:
        return getExternalNavigationActionHandler(buttonLink)();
      // Coordinates may be undefined if the restaurant has no contact details; the address is
      // passed along with them.
      case MAPS_NAVIGATION_LINK:
        return void openMapForDirections(latitude, longitude, constructAddress(store));
      // The order matters: the restaurant is selected first, then the menu opens.
      case CHANGE_STORE_SHOW_MENU:
        showStoreMenu?.();
        return openMenu();
    }
  }

  const canFollow = ({ buttonLinkType }: LocationPromoCard) =>
    !!showStoreMenu || buttonLinkType !== CHANGE_STORE_SHOW_MENU;

  // The placeholder appears only during loading. If the response brings no cards or the request
  // fails, the section disappears, heading included.
  if (cards.length === 0) return isFetching ? <PromoCarouselModuleSkeleton /> : null;

  return (
    <View style={styles.section}>
      <DetailsHeader hasBookmark bookmarkStyle={styles.bookmark} style={styles.inset}>
        {t('storeLocation.locationDetails.locationPromoInfoHeader')}
      </DetailsHeader>
      <LoopingCarousel
        items={cards}
        height={CAROUSEL_CARD_HEIGHT}
        renderItem={(card) => (
          <CarouselCard
            {...card}
            style={styles.inset}
            onButtonPress={canFollow(card) ? () => follow(card) : undefined}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 15, marginTop: 30, marginBottom: 15 },
  inset: { marginHorizontal: 20 },
  bookmark: { width: 40, height: 8 },
});
