import { AccountBanner } from '../../../components/account/AccountBanner';
import { EmptyFavoriteLocations } from '../../../components/favorites/EmptyFavoriteLocations';
import { t } from '../../../locales/t';
import { openMenu } from '../../../utils/openTab';

export function NoFavoriteItems() {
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
