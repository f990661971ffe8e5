/*
 * Renders the home page's main banner from one data record: a picture or a ground color, then the
 * texts, then up to two actions. `MainBanner` returns a skeleton while loading, nothing if the
 * data is blank, and the banner otherwise. The colors build on each other: `groundColorOf`
 * considers the text color before it settles the ground, and `accentOf` considers that ground
 * before it settles the highlight. A `bannerTextColor` in the data stands last in the style arrays
 * of the texts, so it wins over brand and highlight colors.
 */
import { type HomeMainBanner, HomeMainBannerCTA } from '@corvane/core';
import { isNearWhite, os, toColor } from '@corvane/platform';
import {
  HeaderOneHero,
  Image,
  LARGEST_SCALE_IN_SMALL_SPACES,
  LargestTextScale,
  MainBannerSkeleton,
  OverridableButton,
  Paragraph,
} from '@corvane/ui-kit';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logBannerImpressionEvent } from '../../analytics/events/banners';
import { OPTIMIZELY_REMOVE_UNDERUTILIZED_SPACE_IN_HOME } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { BANNER_TYPE } from '../../analytics/vocabulary/parameterValues';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../config/constants/layout';
import { t } from '../../locales/t';
import { useNavigationHandlerFromAPIData } from '../../navigation/links/useNavigationHandlerFromAPIData';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { colors } from '../../theme/colors/colors';
import { palette } from '../../theme/colors/palette';
import { font } from '../../theme/textStyle';
import { shareOfWindowWidth } from '../../theme/windowLengths';

type Props = { data: HomeMainBanner; loading?: boolean; imageStyle?: StyleProp<ViewStyle> };

/**
 * `parseFloat` stops at the percent sign, so "80%" would become 80 and then 0.8. React Native
 * takes a percentage padding from the parent's width, which is why this share is applied to the
 * window's width below.
 */
const BOTTOM_PADDING_PER_WIDTH = Number.parseFloat(brandedCommonStyle.bannerContainer.paddingBottom) / 100;
/**
 * The skeleton has this height and the loaded content has it as `minHeight`, so the page below
 * moves only if the content needs more room.
 */
const USUAL_HEIGHT = shareOfWindowWidth(
  BOTTOM_PADDING_PER_WIDTH,
  byBrand({ [BRAND_IDS.ZAQ]: 300, [BRAND_IDS.Nobix]: 290 }, 250),
);
/**
 * Goes with `styles.compact`, which takes the place of the brand's container style and its
 * percentage padding.
 */
const COMPACT_HEIGHT = 340;

/**
 * The link is just as high as its text (`height: 'auto'`), so the touch area is enlarged by 8
 * above and below and by 10 at the sides.
 */
const LINK_HIT_SLOP = { top: 8, bottom: 8, left: 10, right: 10 };

/**
 * Looks one level into objects: `{ uri: '' }` is blank like `undefined` or an empty string, but an
 * object that holds another object isn't, even if the inner one is empty.
 */
const isBlank = (field: string | object | undefined) =>
  !field || (typeof field === 'object' && !Object.values(field).some(Boolean));

/** Returns `undefined` for an unknown name, and `gray1` without a name. */
export const bannerColorNamed = (name?: string) =>
  Object.entries(colors).find(([key]) => key === (name || 'gray1'))?.[1];

/**
 * ZAQ needs its own value, because its primary color is yellow and white texts would be hard to
 * read on it.
 */
const UNDER_WHITE_TEXT = byBrand({ [BRAND_IDS.ZAQ]: palette.common.black }, palette.primary.main);

/** Returns a darker color if white texts would be unreadable on the banner's own color. */
function groundColorOf({ backgroundColor: name, bannerTextColor }: HomeMainBanner) {
  // The data can hold a name from `colors` or another notation that `toColor` understands. The
  // names are tried first.
  const ground = bannerColorNamed(name) ?? toColor(name ?? '');
  // Without a resolved color, the banner would be transparent, so this case counts as light, too.
  const isLight = !ground || isNearWhite(ground);
  // If the data sets no text color, the brand's title color decides.
  const hasWhiteText = isNearWhite(bannerTextColor || String(brandedCommonStyle.bannerTitle.color));
  // With white texts, a near-white ground is replaced. With a `bannerTextColor` of "#000000", the
  // same ground stays, because dark texts are readable on it. An unresolved ground then stays
  // `undefined`, and the banner gets no background.
  return isLight && hasWhiteText ? UNDER_WHITE_TEXT : ground;
}

/** Highlighted texts have the brand's main color, or are white on a background of this color. */
function accentOf(data: HomeMainBanner) {
  // Suppose the ground is near white and the texts are white, without a picture. Except at ZAQ,
  // `groundColorOf` then returns the primary color, which equals the accent, so the highlight
  // turns white. At ZAQ, the ground is black and the highlight keeps the primary color. A picture
  // covers the ground, so the comparison is skipped for it.
  const accent = palette.primary.main;
  return { color: !data.backgroundImage?.uri && groundColorOf(data) === accent ? palette.common.white : accent };
}

/**
 * React Native ignores `undefined` in a style array, so without a text color in the data, the
 * styles before it keep their color.
 */
const textColorOf = ({ bannerTextColor }: HomeMainBanner) => (bannerTextColor ? { color: bannerTextColor } : undefined);

/**
 * A logo replaces both titles, and `title` then becomes its accessibility label. The description
 * takes over the highlight color that `secondaryTitle` has without a logo.
 */
function Texts({ data }: Props) {
  const { title, secondaryTitle, description, bannerLogo } = data;
  const hasLogo = !!bannerLogo?.uri;
  const color = textColorOf(data);

  return (
    <>
      {hasLogo ? (
        <Image uri={bannerLogo.uri} accessibilityLabel={title} resizeMode="contain" style={styles.logo} />
      ) : null}
      {title && !hasLogo ? (
        <HeaderOneHero role="heading" style={[styles.title, color]}>
          {title}
        </HeaderOneHero>
      ) : null}
      {secondaryTitle && !hasLogo ? (
        <HeaderOneHero style={[styles.title, accentOf(data), color]}>{secondaryTitle.trim()}</HeaderOneHero>
      ) : null}
      {description ? (
        <Paragraph style={[hasLogo ? [styles.underLogo, accentOf(data)] : brandedCommonStyle.bannerParagraph, color]}>
          {description}
        </Paragraph>
      ) : null}
    </>
  );
}

/**
 * The texts decide which buttons appear: a link without its text shows nothing, while a text
 * without its link still shows a button. Any `bannerCTAType` other than `SECONDARY`, including
 * none, gives the filled look.
 */
function Actions({ data }: Props) {
  const { title, ctaText1, ctaLink1, ctaSubtext2, ctaText2, ctaLink2, bannerCTAType } = data;
  // Both handlers are created even if a button is missing, because React hooks must run in the
  // same order on each render.
  const pressButton = useNavigationHandlerFromAPIData(ERouteNames.MAIN_BANNER, ctaLink1, title, ctaText1);
  const pressLink = useNavigationHandlerFromAPIData(ERouteNames.MAIN_BANNER, ctaLink2, title, ctaText2);
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const color = textColorOf(data);

  return (
    <>
      {ctaText1 ? (
        <OverridableButton
          variant={bannerCTAType === HomeMainBannerCTA.SECONDARY ? 'OutlinedButton' : 'FilledButton'}
          testID="Join Now"
          text={ctaText1}
          hasShadow={false}
          onPress={pressButton}
          style={styles.button}
        />
      ) : null}
      <View style={styles.secondLine}>
        {ctaSubtext2 ? <Paragraph style={[brandedCommonStyle.bannerLink, color]}>{ctaSubtext2}</Paragraph> : null}
        {ctaText2 ? (
          <OverridableButton
            variant={isNobix ? 'PrimaryLink' : 'UnderlinedButton'}
            testID="Sign In"
            text={ctaText2}
            hitSlop={LINK_HIT_SLOP}
            onPress={pressLink}
            style={styles.link}
            textStyle={[brandedCommonStyle.signInText, !isNobix && styles.whiteLinkText, color]}
          />
        ) : null}
      </View>
    </>
  );
}

/** Render this banner only for guests, because it doesn't hide itself after a sign-in. */
export function MainBanner({ data, loading, imageStyle }: Props) {
  const { title, backgroundImage } = data;
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isCompact = useOptimizelyDecision(OPTIMIZELY_REMOVE_UNDERUTILIZED_SPACE_IN_HOME);
  const height = isCompact ? COMPACT_HEIGHT : USUAL_HEIGHT;

  // Depends on the title and not on `data`, so a new object with the same title logs nothing more.
  // A sign-in while the banner is mounted logs again. The hooks stay above the early returns,
  // because React doesn't allow skipping them.
  useEffect(() => {
    if (title) logBannerImpressionEvent(title, BANNER_TYPE.HERO, isLoggedIn, t('common.homeScreen'));
  }, [title, isLoggedIn]);

  // Must precede the check for blank data, or a banner whose data is still empty would show
  // nothing instead of the skeleton.
  if (loading) return <MainBannerSkeleton style={[styles.banner, styles.skeleton, { height }, imageStyle]} />;
  // An empty object also ends here, because `every` is true for an empty list. One filled field is
  // enough to continue, even if it is just `backgroundColor`.
  if (Object.values(data).every(isBlank)) return null;

  return (
    <View testID="Main Banner" style={[styles.banner, { backgroundColor: groundColorOf(data) }, imageStyle]}>
      {backgroundImage?.uri ? <Image uri={backgroundImage.uri} resizeMode="cover" style={styles.picture} /> : null}
      <View
        style={[styles.content, { minHeight: height }, isCompact ? styles.compact : brandedCommonStyle.bannerContainer]}
      >
        {/* Larger texts would make the banner higher, and its picture would grow behind them. */}
        <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
          <Texts data={data} />
          <Actions data={data} />
        </LargestTextScale>
      </View>
    </View>
  );
}

/**
 * `picture` is absolute, so it adds no height and fills whatever height the content gives the
 * banner. `compact` comes after `content` in the style array, so its top padding of 35 replaces
 * the 33.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', marginBottom: 40 },
  skeleton: { paddingBottom: 0 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  content: { paddingHorizontal: 20, paddingTop: 33 },
  compact: { paddingTop: 35, paddingBottom: 35 },
  logo: { width: '100%', height: 106 },
  title: { ...brandedCommonStyle.bannerTitle, marginBottom: 12 },
  underLogo: { ...font('paragraph', '700'), fontSize: 18 },
  button: { alignSelf: 'flex-start', height: MEDIUM_BUTTON_HEIGHT, marginTop: 20, marginBottom: 15 },
  secondLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  link: { height: 'auto' },
  whiteLinkText: { color: palette.common.white, ...(os === 'ios' && { fontWeight: 'bold' }) },
});
