/*
 * Builds the entries of the account menu for the current brand and customer. The hook writes down
 * the entries of all brands in display order, with their texts, icons and press handlers, and
 * filters them at the end by brand and by the favourites settings. `AccountScreen` spreads the
 * result into its cards, so a property that is only meant for the filter has to be removed here.
 */
import type { RootState } from '@corvane/core';
import type { IconName } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS, type BrandList } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useGetDealsCount } from '../../../navigation/headers/useGetDealsCount';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openDeals, openOrders, openRewards } from '../../../utils/navigation/openTab';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

type MenuItem = {
  title: string;
  subtitle: string;
  iconName: IconName;
  titleCount?: number;
  onPress: () => void;
  /**
   * If this is left out, the item shows at all three brands.
   */
  visibleForBrands?: BrandList;
  /**
   * Only an explicit false hides the item; leaving it out means visible.
   */
  isVisible?: boolean;
};

/**
 * Either setting is enough to show the favourites, whether it concerns locations or items.
 */
const hasFavorites = (state: RootState) =>
  !!select.remoteConfig.showSaveFavoriteLocation(state) ||
  !!select.applicationConfig.configSelector(state).enableFavoriteItems;

const icon = (usual: IconName, ofNobix: IconName) => (isBrandIn(Nobix) ? ofNobix : usual);

export function useAccountMenuItems() {
  const navigation = useNavigation<ScreenProps<'ACCOUNT'>['navigation']>();
  const showsFavorites = useAppSelector(hasFavorites);
  const dealsCount = useGetDealsCount();

  // The brand test matches the one for the item's title, so Mervos customers read about deals and
  // land on deals, and the others on rewards. Change both together.
  function openOffers() {
    if (isBrandIn(Mervos)) openDeals();
    else openRewards();
  }

  const items: MenuItem[] = [
    {
      title: t('account.profileAndSettings'),
      subtitle: t('account.profileAndSettingsInfo'),
      iconName: icon('profile-settings', 'nobix-profile-settings'),
      onPress: () => navigation.navigate('PROFILE'),
    },
    {
      title: t('account.favorites'),
      subtitle: t('account.favoriteInfo'),
      iconName: icon('favorite-active', 'favorite'),
      onPress: () => navigation.navigate('USER_FAVORITES'),
      isVisible: showsFavorites,
    },
    {
      title: t('account.orderHistory'),
      subtitle: t('account.orderHistoryInfo'),
      iconName: icon('zaq-orders', 'nobix-orders'),
      onPress: openOrders,
    },
    {
      title: isBrandIn(Mervos) ? t('account.deals') : t('account.rewards'),
      subtitle: t('account.dealsInfo'),
      iconName: byBrand<IconName>({ [ZAQ]: 'rewards-icon', [Nobix]: 'nobix-rewards' }, 'deals-active'),
      titleCount: dealsCount,
      onPress: openOffers,
    },
    {
      title: t('account.notification'),
      subtitle: t('account.notificationInfo'),
      iconName: icon('notification', 'nobix-notification'),
      onPress: () => navigation.navigate('NOTIFICATIONS'),
      visibleForBrands: [Mervos, Nobix],
    },
    {
      title: t('account.myTeams'),
      subtitle: t('account.teamsInfo'),
      iconName: 'zaq-teams',
      onPress: () => navigation.navigate('MY_TEAMS'),
      visibleForBrands: [ZAQ],
    },
  ];

  // `flatMap` filters and strips in one pass: a hidden item becomes an empty list, and a visible
  // one loses its two filter properties. At ZAQ without favourites, for example, six entries
  // shrink to four: profile, orders, rewards and teams.
  return items.flatMap(({ visibleForBrands, isVisible, ...item }) =>
    isVisible !== false && isBrandIn(visibleForBrands ?? [Mervos, ZAQ, Nobix]) ? [item] : [],
  );
}
