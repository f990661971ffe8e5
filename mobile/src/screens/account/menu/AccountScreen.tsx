/*
 * Shows the account menu: the greeting banner above one card for each item that
 * `useAccountMenuItems` returns. The items arrive already filtered by brand and settings, so the
 * screen only adds the shared look and passes on their press handlers. Until the profile query has
 * loaded, a loader takes the place of the whole page.
 */
import { InfoCard, Loader } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { cardBorder, DEALS_COUNT_TEXT_COLOR, USER_ICON_COLOR } from '../../../components/account/appMenuStyle';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_CUSTOMER_DATA_FETCH_ON_APP_LAUNCH } from '../../../config/features/account';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useOnceWhenFocused } from '../../../hooks/screen/useOnceWhenFocused';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { useProfileQuery } from '../useProfileQuery';
import { AccountGreetingBanner } from './AccountGreetingBanner';
import { useAccountMenuItems } from './useAccountMenuItems';

export function AccountScreen({ navigation }: ScreenProps<'ACCOUNT'>) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { isLoading } = useProfileQuery({ afresh: isBrandIn(BRANDS_WITH_CUSTOMER_DATA_FETCH_ON_APP_LAUNCH) });
  const items = useAccountMenuItems();

  // This stands above the early return for the loader, because hooks must run in the same order on
  // each render. A signed-out customer is therefore also sent back while the profile is loading.
  useOnceWhenFocused(!isLoggedIn, () => navigation.goBack());

  if (isLoading) return <Loader isActive />;

  // `titleCount` is taken out of the item because the card gets it as text: 3 becomes '3', 0
  // becomes '0', and a missing count stays undefined. The title serves as the key, so two visible
  // items must not share one.
  return (
    <Screen scroll>
      <AccountGreetingBanner />
      <View style={styles.cards}>
        {items.map(({ titleCount, ...item }) => (
          <InfoCard
            key={item.title}
            {...item}
            iconColor={USER_ICON_COLOR}
            titleCount={titleCount?.toString()}
            titleCountColor={colors.primary}
            titleCountTextColor={DEALS_COUNT_TEXT_COLOR}
            iconStyle={styles.icon}
            style={cardBorder}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  cards: { padding: 20, gap: 16 },
  // A fixed width aligns the titles, because the icons differ in width.
  icon: { width: 80, paddingHorizontal: 0, alignItems: 'center' },
});
