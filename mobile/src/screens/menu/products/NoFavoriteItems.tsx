/*
 * Shows an account banner about favorite items, followed by the empty state for a customer who has
 * none.
 */
import { AccountBanner } from '../../../components/account/AccountBanner';
import { EmptyFavoriteItems } from '../../../components/favorites/EmptyFavoriteItems';
import { t } from '../../../locales/t';

export function NoFavoriteItems() {
  return (
    <>
      <AccountBanner bannerText={t('account.favoriteMenuItemsBanner')} />
      <EmptyFavoriteItems />
    </>
  );
}
