/*
 * Holds the points page's full-width strips: the notice for members with too few points, the
 * heading above the redeemable rewards, and the bar of section names. They keep no state. The bar
 * knows nothing about scrolling and merely reports the index of the pressed name, leaving the page
 * to find the section.
 */
import { BackgroundImageHeader, HeaderTwo, ParagraphHint, ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useContentfulConstants } from '../../../analytics/experiments/useContentfulConstants';
import { TKRRewardsHeader } from '../../../assets/images/drawings/rewards';
import { ScoreRewardsBG } from '../../../assets/images/pictures';
import { BuildConfig } from '../../../config/BuildConfig';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { OutlinedButton, UnderlinedButton } from '../../../theme/shared/appButtons';
import { centred, font, size } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

/**
 * The bar's height is fixed, but the page's scrolling doesn't rely on this number: it measures
 * from the view below the bar, so a change here needs no change there.
 */
const STICKY_HEADER_HEIGHT = 50;

/** Shown if the member's points aren't enough for any reward. */
export function RewardsPointsBanner() {
  // Heading and message come from remote constants, while the button's text comes from the app's
  // own translations.
  const texts = useContentfulConstants('Offers');

  return (
    <BackgroundImageHeader imageSource={ScoreRewardsBG} style={styles.score}>
      <HeaderTwo role="heading" style={styles.scoreTitle}>
        {texts.APP_NOT_ENOUGH_POINTS_HEADING}
      </HeaderTwo>
      <ParagraphHint style={styles.scoreMessage}>{texts.APP_NOT_ENOUGH_POINTS_MESSAGE}</ParagraphHint>
      <OutlinedButton
        text={t('torchingRewards.rewardsPointsBannerCta')}
        hasShadow={false}
        onPress={() => void openLink(BuildConfig.FAQ)}
        style={styles.scoreButton}
        textStyle={size(16)}
      />
    </BackgroundImageHeader>
  );
}

export function RedeemPointsBanner() {
  return (
    <View>
      <View style={styles.logoStrip}>
        <TKRRewardsHeader />
      </View>
      <View style={styles.redeemTexts}>
        <HeaderTwo role="heading" style={centred}>
          {t('torchingRewards.redeem.banner.title')}
        </HeaderTwo>
        <ParagraphSmall style={centred}>{t('torchingRewards.redeem.banner.text')}</ParagraphSmall>
      </View>
    </View>
  );
}

/**
 * The index passed to `scrollToSection` is the position in `sections`, so the caller must resolve
 * it against the same order. With food, events and merch, pressing merch reports 2.
 */
type NavBarProps = { sections: string[]; scrollToSection: (index: number) => void };

export function RedeemPointsNavBar({ sections, scrollToSection }: NavBarProps) {
  // The names double as React keys, so they need to differ from each other.
  return (
    <View testID="sectionBar" style={styles.bar}>
      {sections.map((name, index) => (
        <UnderlinedButton key={name} text={name} onPress={() => scrollToSection(index)} textStyle={styles.barText} />
      ))}
    </View>
  );
}

/**
 * `flexBasis` and `flexGrow` in `score` let the banner take the height of its content instead of
 * stretching. The bar needs its opaque background, because the sections scroll beneath it once it
 * sticks. `textDecorationLine` removes the underline that the shared button would otherwise give
 * its text.
 */
const styles = StyleSheet.create({
  score: {
    flexBasis: 'auto',
    flexGrow: 0,
    alignItems: 'center',
    gap: 10,
    paddingVertical: 24,
    backgroundColor: palette.primary.main,
  },
  scoreTitle: { ...size(20, 20), ...centred, width: '70%' },
  scoreMessage: { ...font('paragraph'), ...centred, width: '70%' },
  scoreButton: { width: 140, height: MEDIUM_BUTTON_HEIGHT, marginTop: 4, paddingHorizontal: 0 },
  logoStrip: { alignItems: 'center', paddingVertical: 24, backgroundColor: palette.common.black },
  redeemTexts: { gap: 6, paddingVertical: 24, paddingHorizontal: 32 },
  bar: {
    ...shadows.basicShadow,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: STICKY_HEADER_HEIGHT,
    paddingHorizontal: 40,
    backgroundColor: palette.common.white,
  },
  barText: { ...font('subheader', '700'), fontSize: 18, letterSpacing: 0.018, textDecorationLine: 'none' },
});
