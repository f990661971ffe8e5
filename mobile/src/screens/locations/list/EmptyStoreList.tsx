/*
 * Chooses what the restaurant list shows while it has no restaurants: a skeleton, an error with a
 * retry, an invitation to search, or a message that nothing was found. The choice follows from the
 * search state in the app's store and from the location permission. The first check that applies
 * wins, so their order matters. The messages share one layout and differ by brand in style,
 * picture and buttons.
 */
import { type AnyStyle, CardTitle, Image, Paragraph, StoreListItemSkeleton } from '@corvane/ui-kit';
import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyContainer } from '../../../assets/images/brandImages';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_LOCATION_SERVICE_DETAILS } from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { FilledButton } from '../../../theme/shared/appButtons';
import { asWritten, upper } from '../../../theme/textStyle';
import { PermissionResult } from '../../../utils/permissions/permissions';
import { isSearchingStores } from '../search/storeSearches';
import { useStoreSearch } from '../search/useStoreSearch';
import { ServiceKinds } from './ServiceKinds';

type Asking = { onPressRequestLocation: () => void };
type EmptyStoreListProps = Asking & { permission?: PermissionResult };

/**
 * Evaluated once, when the module loads, as are the styles below that depend on it.
 */
const isNobix = isBrandIn(BRAND_IDS.Nobix);

/**
 * When the permission changes from undefined to granted, the first render still uses undefined and
 * shows nothing. By the render with the new value, a started search is already visible in
 * `isSearching`.
 */
export function EmptyStoreList({ onPressRequestLocation, ...props }: EmptyStoreListProps) {
  // A new permission may start a search. `FindLocation` must not flash before the search's loader.
  const permission = useDeferredValue(props.permission);
  // These hooks must stay above the first `return`, because React needs the same hooks in each
  // render.
  const isSearching = useAppSelector(isSearchingStores);
  const isLocating = useAppSelector(select.geolocation.isLocating);
  const isStoreSearchEmpty = useAppSelector(select.geolocation.isStoreSearchEmpty);
  const hasFailed = useAppSelector(select.geolocation.hasStoreSearchFailed);
  const { repeatSearch } = useStoreSearch();

  if (isSearching || isLocating)
    return <ListFallback load="loading" skeleton={<StoreListItemSkeleton />} onRetry={repeatSearch} />;
  // Show no message while the location permission is unknown, because a search may start as soon as it is known.
  if (!permission) return null;
  // Comes before the check for an empty result, so that a failed search offers a retry and not the
  // invitation to search.
  if (hasFailed) return <ListFallback load="failed" onRetry={repeatSearch} />;
  // No search has come back empty, so the customer is invited to start one.
  if (!isStoreSearchEmpty) return <FindLocation onPressRequestLocation={onPressRequestLocation} />;
  // From here on, a search has found nothing. With the permission granted, asking for the location
  // again would not help, so that message has no button.
  if (permission === PermissionResult.Granted) return <ConsiderMoving />;
  return <NoRestaurantsFound onPressRequestLocation={onPressRequestLocation} />;
}

type MessageProps = { title: string; description: string; titleStyle?: AnyStyle; children?: ReactNode };

/**
 * The texts double as test ids, so tests find a message by its translated wording. `titleStyle`
 * comes last in the array and so wins over `nobixTitle`. Children appear below the description.
 */
function Message({ title, description, titleStyle, children }: MessageProps) {
  return (
    <View style={styles.message}>
      <CardTitle role="heading" testID={title} style={[styles.centred, isNobix && styles.nobixTitle, titleStyle]}>
        {title}
      </CardTitle>
      <Paragraph testID={description} style={[styles.centred, styles.description]}>
        {description}
      </Paragraph>
      {children}
    </View>
  );
}

function UseMyLocation({ onPressRequestLocation }: Asking) {
  const text = t('storeLocation.useMyLocationButtonTitle');
  return <FilledButton text={text} testID={text} style={styles.button} onPress={onPressRequestLocation} />;
}

/**
 * Nobix passes no `upper`, because it would be applied after `nobixTitle`. Its reversed column
 * also puts the picture above the message, although the picture comes second here.
 */
function ConsiderMoving() {
  return (
    <View testID="considerMovingContainer" style={[styles.withPicture, isNobix && styles.pictureFirst]}>
      <Message
        title={t('storeLocation.considerMovingTitle')}
        description={t('storeLocation.considerMovingDescription')}
        titleStyle={isNobix ? undefined : upper}
      />
      <Image source={EmptyContainer} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

/**
 * Reached without a granted permission, so the Nobix button can still lead to a result near the
 * customer.
 */
function NoRestaurantsFound(props: Asking) {
  return (
    <Message
      title={t('storeLocation.noRestaurantsFoundTitle')}
      description={t('storeLocation.noRestaurantsFoundDescription')}
    >
      {isNobix ? <UseMyLocation {...props} /> : null}
    </Message>
  );
}

function FindLocation(props: Asking) {
  // The kinds of service are explained only to customers who haven't chosen a restaurant. For the
  // others, `ServiceKinds` isn't mounted, so it doesn't request its texts.
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));

  return (
    <>
      <Message
        title={t('storeLocation.findALocationTitle')}
        description={t('storeLocation.findALocationDescription', { brandName: t('brandLabel') })}
        titleStyle={findTitle}
      >
        <UseMyLocation {...props} />
        <Paragraph style={styles.centred}>{t('storeLocation.locationSearchText')}</Paragraph>
      </Message>
      {!hasStore && isBrandIn(BRANDS_WITH_LOCATION_SERVICE_DETAILS) ? <ServiceKinds /> : null}
    </>
  );
}

/**
 * Other brands get undefined, which leaves the title's shared style unchanged.
 */
const findTitle = byBrand<AnyStyle>(
  { [BRAND_IDS.Mervos]: { fontFamily: 'MervosSirloin-Regular', color: colors.primary } },
  undefined,
);

const styles = StyleSheet.create({
  message: { alignSelf: 'stretch', alignItems: 'center', paddingHorizontal: 20, paddingTop: 20 },
  centred: { textAlign: 'center' },
  description: { marginTop: 8 },
  nobixTitle: { ...asWritten, color: colors.primary2 },
  button: { width: '85%', height: 50, marginVertical: 20 },
  withPicture: { alignItems: 'center' },
  pictureFirst: { flexDirection: 'column-reverse' },
  picture: isNobix ? { width: 90, height: 90, marginTop: 20 } : { width: 60, height: 60, marginVertical: 20 },
});
