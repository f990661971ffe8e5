import type { ContentTile } from '@corvane/core';
import {
  HeaderOneHero,
  HeaderTwo,
  Image,
  Paragraph,
  ParagraphSmall,
  ParagraphStrong,
  PrimaryButton,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { EAppRoutes, EAppTabsRoutes } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { useFollowLinks } from '../../navigation/links/useDeepLinkNavigation';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { NothingLoaded } from '../placeholder/NothingLoaded';

export function HomeScreen() {
  useFollowLinks();
  const navigation = useNavigation();
  const banner = useAppSelector(select.homeMainBanner.getHomeMainBanner);
  const news = useAppSelector(select.whatsNew.section);
  if (!banner.title && !news.cards?.length) return <NothingLoaded />;

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.hero}>
        <Image uri={banner.backgroundImage?.uri} style={StyleSheet.absoluteFill} />
        <HeaderOneHero role="heading" style={{ color: banner.bannerTextColor }}>
          {banner.title}
        </HeaderOneHero>
        <Paragraph style={{ color: banner.bannerTextColor }}>{banner.description}</Paragraph>
        <PrimaryButton
          text={t('common.viewMenu')}
          style={styles.heroButton}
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
  hero: { aspectRatio: isBrandIn(BRAND_IDS.Nobix) ? 1 : 0.8, padding: 24, paddingTop: 32, gap: 12 },
  heroButton: { alignSelf: 'flex-start', minWidth: 180, marginTop: 4 },
  block: { paddingHorizontal: 16, gap: 10 },
  quiet: { color: palette.grey[6] },
  card: { marginBottom: 10 },
  cardPicture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 16, marginBottom: 8 },
});
