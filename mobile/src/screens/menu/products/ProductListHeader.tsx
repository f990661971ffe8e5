import type { MenuCategory } from '@corvane/core';
import { HeaderOne, HeaderTwo } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { t } from '../../../locales/t';
import { CategoryNotices } from '../promotion/CategoryNotices';

type Props = { title: string; subTitle?: string; category: MenuCategory; isUserFavorites: boolean };

export function ProductListHeader({ title, subTitle, category, isUserFavorites }: Props) {
  if (subTitle) {
    return (
      <HeaderTwo role="heading" testID={`subCategoryNameHeader - ${subTitle}`} style={styles.subTitle}>
        {subTitle}
      </HeaderTwo>
    );
  }
  if (isUserFavorites) {
    return (
      <View style={styles.banner}>
        <AccountBanner bannerText={t('account.favoriteMenuItemsBanner')} />
      </View>
    );
  }
  return (
    <>
      <HeaderOne role="heading" testID={`categoryNameHeader - ${title}`} style={styles.title}>
        {title}
      </HeaderOne>
      <CategoryNotices category={category} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginTop: 24, marginBottom: 20, textAlign: 'left' },
  subTitle: { marginHorizontal: 20, marginTop: 4, marginBottom: 16, textAlign: 'left' },
  banner: { marginBottom: 20 },
});
