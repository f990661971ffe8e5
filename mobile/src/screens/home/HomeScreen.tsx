import type { ContentTile } from '@corvane/core';
import { HeaderOneHero, HeaderTwo, Image, ParagraphSmall, ParagraphStrong, PrimaryButton } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EAppRoutes, EAppTabsRoutes } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { useFollowLinks } from '../../navigation/links/useDeepLinkNavigation';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';

export function HomeScreen() {
  useFollowLinks();
  const navigation = useNavigation();
  const banner = useAppSelector(select.homeMainBanner.getHomeMainBanner);
  const news = useAppSelector(select.whatsNew.section);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Image uri={banner.backgroundImage?.uri} style={styles.hero} />
      <View style={styles.block}>
        <HeaderOneHero role="heading">{banner.title}</HeaderOneHero>
        <ParagraphSmall style={styles.quiet}>{banner.description}</ParagraphSmall>
        <PrimaryButton
          text={t('common.viewMenu')}
          onPress={() => navigation.navigate(EAppRoutes.APP_TABS, { screen: EAppTabsRoutes.MENU_STACK })}
        />
      </View>
      <View style={styles.block}>
        <HeaderTwo role="heading">{news.title}</HeaderTwo>
        {news.cards?.map((card) => (
          <NewsCard key={card.id} {...card} />
        ))}
      </View>
    </ScrollView>
  );
}

function NewsCard({ image, title, description }: ContentTile) {
  return (
    <View style={styles.card}>
      <Image uri={image} style={styles.cardPicture} />
      <ParagraphStrong>{title}</ParagraphStrong>
      <ParagraphSmall style={styles.quiet}>{description}</ParagraphSmall>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingBottom: 16 },
  hero: { width: '100%', aspectRatio: 1.5 },
  block: { paddingHorizontal: 16, gap: 10 },
  quiet: { color: palette.grey[6] },
  card: { marginBottom: 10 },
  cardPicture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 16, marginBottom: 8 },
});
