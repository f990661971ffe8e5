/*
 * Shows one deal, picked from the store by the route's `id`, on the page that belongs to the
 * current brand. `useDealRedemption` supplies the redemption state, which the page uses for its
 * buttons and this screen uses to decide whether the deal may stay open. A deal that is neither
 * usable nor being redeemed renders nothing, and a focus effect then leaves the screen. While the
 * rewards are being reloaded, a white cover with a spinner lies over the page.
 */
import { EToastTypes, HeaderButtonLeft, Loader, showToast } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EDealsScreens } from '../../../config/navigation/routes';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useCorvaneModalHeader } from '../../../navigation/headers/useCorvaneModalHeader';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { isOfferUsable, unusableDealText } from '../../../utils/offers/usableOffers';
import { MervosDealPage, NobixDealPage, PlainDealPage } from './dealPages';
import { useDealRedemption } from './useDealRedemption';

type Props = ScreenProps<'DEAL_DETAILS'>;

/**
 * The choice is made once, when the module loads. `PlainDealPage` is also the fallback for brands
 * that are not listed.
 */
const DealPage = byBrand(
  { [BRAND_IDS.Mervos]: MervosDealPage, [BRAND_IDS.Nobix]: NobixDealPage, [BRAND_IDS.ZAQ]: PlainDealPage },
  PlainDealPage,
);

/** Shows a title and a close button instead of the restaurant's name. */
function useNobixHeader(navigation: Props['navigation']) {
  const header = useCorvaneModalHeader();
  // The brand is checked inside the effect because hooks may not be called conditionally. A layout
  // effect sets the options before the screen is painted, and the entries after `...header`
  // override the shared ones.
  useLayoutEffect(() => {
    if (!isBrandIn(BRAND_IDS.Nobix)) return;
    navigation.setOptions({
      ...header,
      title: t('rewards.rewardDetails'),
      headerTitleStyle: [header.headerTitleStyle, styles.title],
      headerRight: () => null,
      headerLeft: () => (
        <HeaderButtonLeft
          closeButton
          iconColor={palette.common.black}
          accessibilityLabel={t('common.close')}
          onPress={navigation.goBack}
        />
      ),
    });
  }, [navigation, header]);
}

export function DealDetailsScreen(props: Props) {
  const { id, redeemsOnline } = props.route.params;
  // If a link opens another deal on this page, the new `key` resets the page's state.
  return <DealDetails key={`${id} ${redeemsOnline}`} {...props} />;
}

function DealDetails({ route, navigation }: Props) {
  const found = useAppSelector(select.user.offerById(route.params.id));
  // The `id` is set from the route, so the redemption hook has one to compare with the bag even if
  // the deal was not found.
  const offer = { ...found, id: route.params.id };
  const timeZone = useAppSelector(select.user.storeTimezone);
  const redemption = useDealRedemption(offer, route.params.redeemsOnline);
  useNobixHeader(navigation);

  // A deal that has ended must stay visible while the customer is redeeming it.
  const isInUse = !!redemption.ownCode || redemption.active.bag === 'this';
  const isUsable = useTimeDependentValue(() => isOfferUsable(found, timeZone));
  // Take an ended deal with a running code: `isUsable` is false, but `isInUse` keeps the page
  // open. Once the code times out and is given up, both are false and the page closes. A deal
  // without a name counts as not found and is not held.
  const isHeld = !!found.name && (isInUse || isUsable);

  // A focus effect keeps this screen from navigating while another one covers it; the check then
  // happens when focus returns.
  useFocusEffect(() => {
    if (isHeld) return;
    // A deal that was not found, or that has a `redemptionDate`, closes without a toast.
    if (found.name && !found.redemptionDate) showToast(unusableDealText(found, timeZone), EToastTypes.INFO);
    // The other brands don't use the list of deals.
    if (isBrandIn(BRAND_IDS.Mervos)) navigation.popTo(EDealsScreens.DEALS_LIST);
    else navigation.goBack();
  });
  if (!isHeld) return null;

  return (
    <>
      <DealPage offer={offer} redemption={redemption} />
      {redemption.isReloading ? (
        <View style={styles.cover}>
          <Loader variant="SpinnerLoader" isActive style={styles.spinner} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, lineHeight: 18, color: palette.common.black },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.common.white,
  },
  spinner: { width: 80, height: 80 },
});
