import { t } from '../../locales/t';
import { openMenu } from '../../utils/navigation/openTab';
import { EmptyFavoriteLocations } from './EmptyFavoriteLocations';

export const EmptyFavoriteItems = () => (
  <EmptyFavoriteLocations
    isCard
    title={t('favMenuItems.noFavoriteMenuItemsTitle')}
    description={t('favMenuItems.noFavoriteMenuItemsDescription')}
    addFavoriteText={t('favMenuItems.addFavoriteMenuItems')}
    onPressAddFavorite={openMenu}
  />
);
