import { os } from '@corvane/platform';
import { Divider, EmptyLayoutContent, Icon, SecondaryLink } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { MervosEmptyFavoriteLocation, ZAQEmptyFavoriteLocation } from '../../assets/images/drawings/emptyStates';
import { VerifierLogoNobix } from '../../assets/images/drawings/logos';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { palette } from '../../theme/colors/palette';
import { shadows } from '../../theme/shadows';

type Props = {
  title: string;
  description: string;
  addFavoriteText: string;
  onPressAddFavorite: () => void;
  /** If true, the card is flat, for example inside a page. By default, it is raised and fills the available space. */
  isCard?: boolean;
};

const Picture = byBrand(
  { [BRAND_IDS.ZAQ]: ZAQEmptyFavoriteLocation, [BRAND_IDS.Nobix]: VerifierLogoNobix },
  MervosEmptyFavoriteLocation,
);

/** Despite the name, also used for favorite menu items. */
export function EmptyFavoriteLocations({ title, description, addFavoriteText, onPressAddFavorite, isCard }: Props) {
  return (
    <View style={[styles.container, !isCard && styles.filling]}>
      <View style={[styles.card, isCard ? styles.flat : styles.raised]}>
        <EmptyLayoutContent
          above
          title={title}
          titleTestID={title}
          subtitle={description}
          subtitleTestID={description}
          customTitleStyle={styles.black}
          customTextStyle={styles.black}
          styles={{ title: [styles.title, texts.title], subtitle: texts.description }}
          style={styles.message}
        >
          <Picture testID="noFavoriteLocationImage" width={47} height={47} />
        </EmptyLayoutContent>
        <Divider color="grey.4" />
        <SecondaryLink
          testID={addFavoriteText}
          text={addFavoriteText}
          onPress={onPressAddFavorite}
          style={styles.link}
          textStyle={[styles.linkText, texts.link]}
        >
          <Icon name="add" size={14} color="common.black" />
        </SecondaryLink>
      </View>
    </View>
  );
}

const texts = byBrand<{ title?: TextStyle; description?: TextStyle; link?: TextStyle }>(
  {
    [BRAND_IDS.Mervos]: {
      title: { fontFamily: 'MervosSmoked-Bold', fontWeight: '700', textTransform: 'capitalize' },
      link: { fontFamily: 'MervosSmoked-Bold', fontSize: 11, fontWeight: os === 'android' ? '900' : '800' },
    },
    [BRAND_IDS.Nobix]: {
      title: {
        fontFamily: 'TraylaSans2024',
        fontWeight: '700',
        fontSize: 20,
        lineHeight: 22,
        textTransform: 'capitalize',
      },
      description: { fontFamily: 'TraylaSans2024', fontWeight: '500', fontSize: 16, lineHeight: 20 },
    },
  },
  {},
);

const styles = StyleSheet.create({
  container: { justifyContent: 'center', padding: 20 },
  filling: { flexGrow: 1 },
  card: { backgroundColor: palette.common.white },
  flat: { borderWidth: 1, borderColor: palette.grey[4] },
  raised: { flexGrow: 1, ...shadows.cardShadow },
  message: { flexGrow: 1, paddingHorizontal: 12 },
  black: { color: palette.common.black },
  title: { marginTop: 12 },
  link: { flexDirection: 'row-reverse', alignSelf: 'stretch', gap: 8, minHeight: 48 },
  linkText: { color: palette.common.black, fontSize: 14, lineHeight: 14 },
});
