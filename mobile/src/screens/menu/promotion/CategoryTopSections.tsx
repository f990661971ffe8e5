import type { CategoryTopSection, MenuCategory } from '@corvane/core';
import { Divider, Image, Paragraph, ParagraphSmall, SecondaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { logBannerCTAEvent } from '../../../analytics/events/banners';
import { BANNER_TYPE } from '../../../analytics/vocabulary/parameterValues';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { font } from '../../../theme/textStyle';

export function CategoryTopSections({ category }: { category: MenuCategory }) {
  return (
    <View style={styles.banners}>
      {category.topSections?.map((banner) => (
        <TopBanner key={banner.id} banner={banner} categoryName={category.categoryName} />
      ))}
    </View>
  );
}

function TopBanner({ banner, categoryName }: { banner: CategoryTopSection; categoryName: string }) {
  const navigation = useNavigation();
  const { title = '', description = '', image, legalMessage } = banner;
  const linkText = banner.viewDetailsTitle || t('common.viewDetails');

  function showTerms(message: string) {
    const name = title.trim() ? title : `${categoryName} ${t('common.banner')}`;
    logBannerCTAEvent(name, BANNER_TYPE.PLPHERO, linkText, t('common.plp'));
    navigation.navigate(EModalScreens.LEGAL_MESSAGE, { legalMessage: message });
  }

  return (
    <View testID={`CategoryTopBanner - ${title}`} style={styles.banner}>
      <Image uri={image} resizeMode="contain" testID="CategoryTopBanner - Image" style={styles.picture} />
      <Divider vertical testID="CategoryTopBanner - Divider" />
      <View style={styles.texts}>
        <Paragraph testID={`CategoryTopBanner - title - ${title}`} style={styles.title}>
          {title}
        </Paragraph>
        <ParagraphSmall testID={`CategoryTopBanner - description - ${description}`}>{description}</ParagraphSmall>
        {legalMessage ? (
          <SecondaryLink
            text={linkText}
            testID={`CategoryTopBanner - ${linkText}`}
            hitSlop={12}
            onPress={() => showTerms(legalMessage)}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banners: { gap: 10 },
  banner: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 6, borderWidth: 1, borderColor: palette.grey[4] },
  picture: { width: 50, height: 50, alignSelf: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: 4 },
  title: { ...font('subheader'), fontSize: 16 },
});
