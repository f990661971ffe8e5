/*
 * Draws one restaurant as a card, both in the list of restaurants and among the favorites, where
 * `listed` is missing. The opening hours, the customer's offers and the brand go into
 * `orderActionOf`, and its result decides the order button and what `onStoreInfo` is told. The
 * finished buttons and links are then handed to `StoreListItemCard`, in one of two layouts.
 * Presses go to the caller's callbacks, except for directions, which have their own component.
 */
import type { StoreInfo } from '@corvane/core';
import { type AnyStyle, StoreListItemCard } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useDistanceToCurrentGeolocation } from '../../../hooks/location/useDistanceToCurrentGeolocation';
import { useStoreWorkingSchedule } from '../../../hooks/stores/useStoreWorkingSchedule';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { capitalized, size } from '../../../theme/textStyle';
import { isOfferUsable } from '../../../utils/offers/usableOffers';
import { joinParts } from '../../../utils/texts/joinParts';
import { LocationGetDirections } from '../directions/LocationGetDirections';
import { CardButtons } from './CardButtons';
import { storeCardPropsOf } from './cardLines';
import { orderActionOf } from './orderAction';
import { StoreStatusLine } from './StoreStatusLine';

type StoreCardProps = {
  store: StoreInfo;
  /** Only set in the list of restaurants, not among the favorites. `number` is the card's position. */
  listed?: { number: number; isHighlighted: boolean };
  /**
   * Without it, no offers are looked up, and the action is chosen as if they were unknown.
   */
  viewDealsAvailable?: boolean;
  /**
   * If this is empty, the title keeps its full width, because no room is reserved for the heart.
   */
  heart: ReactNode;
  onOrder: () => void;
  onDelivery: () => void;
  /** If `primaryOption` is true, ZAQ's details have a "Start pickup order" button instead of "View Menu". */
  onStoreInfo: (primaryOption: boolean) => void;
  style?: AnyStyle;
};

export function StoreCard(props: StoreCardProps) {
  const { store, listed, viewDealsAvailable, heart, onOrder, onDelivery, onStoreInfo, style } = props;
  const { storeId, contactDetails } = store;
  const schedule = useStoreWorkingSchedule({ store, storeId });
  // A favorite passes undefined here, so a distance stored in its record isn't handed on. Only a
  // listed card passes the distance that came with its restaurant.
  const distance = useDistanceToCurrentGeolocation(contactDetails, listed && contactDetails?.distance);
  const isDeliveryOn = useAppSelector(select.applicationConfig.isDeliveryEnabled);
  const areOffersKnown = useLoadState('getUserRewards') === 'loaded';
  const held = useAppSelector((state) =>
    viewDealsAvailable ? select.user.getRedeemableOffersByStoreId(storeId)(state) : undefined,
  );
  // Checked against the restaurant's time zone, so the same offer can be usable at one restaurant
  // and not at another.
  const usable = held?.filter((offer) => isOfferUsable(offer, store.storeTimezone));

  // The brand, the app's configuration and the restaurant must all agree. This also picks the
  // layout: two buttons are passed as the card's children, and a single one goes into the foot,
  // next to the links.
  const hasTwoButtons = isBrandIn(BRAND_IDS.Mervos) && isDeliveryOn && store.isDeliveryEnabled;
  // Keeps "not known yet" apart from "none". If the rewards are still loading and none of two held
  // offers is usable, `offers` is undefined. Once they have loaded, it is an empty array. A usable
  // offer counts at once, even before loading ends.
  const action = orderActionOf({
    brand: BuildConfig.BRAND,
    orderAheadAvailable: !!store.orderAheadAvailable,
    isOrderAvailable: schedule.isOrderAvailable,
    offers: areOffersKnown || usable?.length ? usable : undefined,
    isFavoriteCard: !listed,
  });

  const lines = storeCardPropsOf(store, listed);
  // Used only in the layout with one button. The spread below replaces whole keys, so the title's
  // own style is repeated here to keep it. The right column is taken out of the flow to leave its
  // width to the texts, and the padding keeps the title from running under the heart.
  const wideTexts = { rightColumn: styles.corner, mainTitle: [lines.styles?.mainTitle, !!heart && styles.besideHeart] };
  const buttons = (
    <CardButtons
      storeId={storeId}
      storeName={store.displayName}
      action={action}
      onOrder={onOrder}
      onDelivery={hasTwoButtons ? onDelivery : undefined}
    />
  );
  // The restaurant's name is added to the label because each card has the same link. `hitSlop`
  // enlarges the area that reacts to a press without moving the layout.
  const links = (
    <View style={styles.links}>
      <UnderlinedButton
        text={t('locations.storeInfo')}
        accessibilityLabel={joinParts([t('locations.storeInfo'), store.displayName], ', ')}
        testID={`storeInfo - ${storeId}`}
        hitSlop={15}
        textStyle={linkText}
        onPress={() => onStoreInfo(action.kind === 'primary')}
      />
      <LocationGetDirections store={store} textStyle={[styles.directions, linkText]} />
    </View>
  );

  // `lines` is spread first, so the props named after it win.
  return (
    <StoreListItemCard
      {...lines}
      storeId={storeId}
      distance={distance}
      isHighlighted={listed?.isHighlighted}
      storeWorkingSchedule={{
        ...schedule,
        enableStoreStatusInfoIcon: true,
        renderCloseStatusItem: <StoreStatusLine storeStatus={schedule.storeStatus} />,
      }}
      renderCTAButtons={() => (
        <View style={styles.foot}>
          {links}
          {!hasTwoButtons ? buttons : null}
        </View>
      )}
      style={style}
      styles={hasTwoButtons ? lines.styles : { ...lines.styles, ...wideTexts }}
    >
      {heart}
      {hasTwoButtons ? buttons : null}
    </StoreListItemCard>
  );
}

/**
 * A brand without an entry gets undefined, which leaves the links in their default style.
 */
const linkText = byBrand<AnyStyle>(
  {
    [BRAND_IDS.ZAQ]: { ...size(14, 18), fontFamily: 'BarlowSemiCondensed', fontWeight: '800' },
    [BRAND_IDS.Nobix]: {
      ...size(14, 18),
      ...capitalized,
      fontFamily: 'TraylaSans2024',
      fontWeight: '700',
      color: palette.common.black,
    },
  },
  undefined,
);

/**
 * In `links`, `flex: 1` takes the room beside the button, and `minWidth` together with the foot's
 * `flexWrap` sets when the row breaks.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 20 },
  besideHeart: { paddingRight: 37 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', columnGap: 12 },
  links: {
    flex: 1,
    // If the links have less room, the button moves below them.
    minWidth: 126,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 16,
    rowGap: 8,
    marginTop: 10,
  },
  directions: { marginBottom: 0 },
});
