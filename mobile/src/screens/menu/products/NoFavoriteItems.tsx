import { useNavigation } from '@react-navigation/native';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { EmptyFavoriteLocations } from '../../../components/favorites/EmptyFavoriteLocations';
import { EAppRoutes, EAppTabsRoutes, EMenuTabScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';

export function NoFavoriteItems() {
  const navigation = useNavigation();
  const openMenu = () =>
    navigation.navigate(
      EAppRoutes.APP_TABS,
      { screen: EAppTabsRoutes.MENU_STACK, params: { screen: EMenuTabScreens.MENU, pop: true } },
      { pop: true },
    );

  return (
    <>
      <AccountBanner bannerText={t('account.favoriteMenuItemsBanner')} />
      <EmptyFavoriteLocations
        isCard
        title={t('favMenuItems.noFavoriteMenuItemsTitle')}
        description={t('favMenuItems.noFavoriteMenuItemsDescription')}
        addFavoriteText={t('favMenuItems.addFavoriteMenuItems')}
        onPressAddFavorite={openMenu}
      />
    </>
  );
}
