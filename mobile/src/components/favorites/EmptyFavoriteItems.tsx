import { t } from '../../locales/t';
import { openMenu } from '../../utils/navigation/openTab';
import { EmptyFavoriteLocations } from './EmptyFavoriteLocations';

/**
 * Shown instead of an empty list of favorite menu items. Has the design of `EmptyFavoriteLocations`, and a link to the
 * menu.
 */
export const EmptyFavoriteItems = () => (
  <EmptyFavoriteLocations
    isCard
    title={t('favMenuItems.noFavoriteMenuItemsTitle')}
    description={t('favMenuItems.noFavoriteMenuItemsDescription')}
    addFavoriteText={t('favMenuItems.addFavoriteMenuItems')}
    onPressAddFavorite={openMenu}
  />
);
