/*
 * Chooses the heading above a marketing carousel from the brand, the design and whether a colored
 * band lies behind it. The conditions are tried from top to bottom and the first match wins, so
 * their order matters. Two of the variants share a title that can have a "View Menu" button beside
 * it, controlled by an experiment. What matches no condition gets the common section caption.
 */
import { HeaderTwo, SmallBlockTitle } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { RECENT_ORDER_HEADER_NOBIX_ONLY_FEATURE } from '../../../config/features/home';
import { BRANDS_WITH_ASAP_TIMESLOTS, BRANDS_WITH_HEADER_TIMESLOTS } from '../../../config/features/hours';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { homeHeadingFont } from '../../../theme/homeHeadingFont';
import { FilledButton } from '../../../theme/shared/appButtons';
import { size } from '../../../theme/textStyle';
import { openMenu } from '../../../utils/navigation/openTab';
import { useShowViewMenuInHome } from '../homeExperiments';
import { CaptionRow, SectionCaption } from '../SectionCaption';

/**
 * The default style is white text for the colored band, so a caller without a band must pass its
 * own style. The heading role is left out without a title, so that screen readers do not announce
 * an empty heading. The button's colors come from the experiment and override the theme's.
 */
function MarketingTitle({ title, titleStyle = styles.onBand }: { title?: string; titleStyle?: TextStyle }) {
  const button = useShowViewMenuInHome().showViewMenuInWhatsNew;

  return (
    <>
      <HeaderTwo role={title ? 'heading' : undefined} style={[styles.title, titleStyle]}>
        {title}
      </HeaderTwo>
      {button.showViewMenu ? (
        <FilledButton
          text={t('common.viewMenu')}
          onPress={openMenu}
          style={[
            styles.button,
            { backgroundColor: button.buttonBackgroundColor, borderColor: button.buttonBorderColor },
          ]}
          textStyle={[styles.buttonText, { color: button.buttonFontColor }]}
        />
      ) : null}
    </>
  );
}

type Props = { title?: string; hasWhatsNewDesign: boolean; isOnBand: boolean };

export function MarketingCaption({ title, hasWhatsNewDesign, isOnBand }: Props) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // Follows the design and not the content, so it changes if an experiment swaps the designs.
  const testID = `${hasWhatsNewDesign ? 'Whats New' : 'Explore More'} header - categoryNameHeader`;

  // Does not look at the design, so a section on the band keeps the white title even in the
  // "Explore More" design.
  if (isOnBand && isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS)) {
    return (
      <CaptionRow testID={testID}>
        <MarketingTitle title={title} />
      </CaptionRow>
    );
  }
  // This title lies on no band or belongs to a brand not matched above, so it passes a style
  // without the white color. Only guests get the bookmark strip.
  if (hasWhatsNewDesign && isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS)) {
    return (
      <CaptionRow testID={testID} hasBookmarkStrip={!isLoggedIn}>
        <MarketingTitle title={title} titleStyle={size(30, 30)} />
      </CaptionRow>
    );
  }
  // `||` also replaces an empty title with the default text, whereas the other variants show the
  // title as they get it.
  if (hasWhatsNewDesign && isBrandIn(RECENT_ORDER_HEADER_NOBIX_ONLY_FEATURE)) {
    return (
      <CaptionRow testID={testID}>
        <SmallBlockTitle role="heading">{title || t('menu.banner.whatsNew')}</SmallBlockTitle>
      </CaptionRow>
    );
  }
  // The bookmark gets a color of its own only in the "What's new" design.
  return (
    <SectionCaption
      testID={testID}
      title={title}
      bookmarkColor={hasWhatsNewDesign ? palette.primary.light : undefined}
    />
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  onBand: { ...homeHeadingFont, fontSize: 28, color: palette.common.white },
  button: { height: 40, borderWidth: 3, paddingHorizontal: 0 },
  buttonText: { fontSize: 12, marginHorizontal: 14 },
});
