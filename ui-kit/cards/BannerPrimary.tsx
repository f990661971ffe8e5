import { SecondarySmallButton, UtilityLink } from '../buttons/namedButtons';
import { useColor } from '../theme/themeHooks';
import { useThemed } from '../theme/useThemed';
import { BannerAppTitle, ParagraphHint } from '../typography/variants';
import { ContentCardFrame } from './ContentCardFrame';
import {
  type ContentCardProps,
  contentCardStyles,
  EBannerNames,
  type FontSize,
  fontSizeOr,
  hasDetailsLink,
} from './contentCard';

const DEFAULT_BANNER_PRIMARY_TITLE_FONT_SIZE = 24;
const DEFAULT_BANNER_PRIMARY_DESCRIPTION_FONT_SIZE = 12;
const DEFAULT_BANNER_PRIMARY_LINK_FONT_SIZE = 12;
const DEFAULT_BANNER_PRIMARY_BUTTON_FONT_SIZE = 16;

export interface BannerPrimaryProps extends ContentCardProps {
  title?: string;
  titleFontSize?: FontSize;
  titleFontColor?: string;
}

/** A marketing card whose picture is the background of its texts and button. */
export function BannerPrimary(ownProps: BannerPrimaryProps) {
  const [props, styles] = useThemed(EBannerNames.BannerPrimary, ownProps, contentCardStyles);
  const { title, titleFontSize, titleFontColor, description, descriptionFontSize, descriptionFontColor, ...actions } =
    props;
  const {
    linkText,
    linkFontSize,
    linkFontColor,
    linkBackgroundColor,
    onLinkClick,
    showButton,
    buttonText,
    buttonFontSize,
    buttonFontColor,
    buttonBackgroundColor,
    onCtaClick,
    ...rest
  } = actions;
  const white = useColor('common.white');
  const primary = useColor('primary.main');
  const titleSize = fontSizeOr(titleFontSize, DEFAULT_BANNER_PRIMARY_TITLE_FONT_SIZE);
  const descriptionSize = fontSizeOr(descriptionFontSize, DEFAULT_BANNER_PRIMARY_DESCRIPTION_FONT_SIZE);
  const linkSize = fontSizeOr(linkFontSize, DEFAULT_BANNER_PRIMARY_LINK_FONT_SIZE);
  const buttonSize = fontSizeOr(buttonFontSize, DEFAULT_BANNER_PRIMARY_BUTTON_FONT_SIZE);

  return (
    <ContentCardFrame {...rest} cardName="PrimaryContentCard" styles={styles}>
      {title ? (
        <BannerAppTitle
          testID={`PrimaryContentCard - contentCardTitle - ${title}`}
          transform="uppercase"
          style={[styles.title, { color: titleFontColor || white, fontSize: titleSize, lineHeight: titleSize }]}
        >
          {title}
        </BannerAppTitle>
      ) : null}
      {description ? (
        <ParagraphHint
          testID={`PrimaryContentCard - description - ${description}`}
          style={{ color: descriptionFontColor || white, fontSize: descriptionSize }}
        >
          {description}
        </ParagraphHint>
      ) : null}
      {hasDetailsLink(props) && (
        <UtilityLink
          testID="PrimaryContentCard - View Details"
          text={linkText}
          onPress={onLinkClick}
          style={[styles.viewDetails, { backgroundColor: linkBackgroundColor || 'transparent' }]}
          textStyle={[styles.viewDetailsText, { color: linkFontColor || white, fontSize: linkSize }]}
        />
      )}
      {showButton && (
        <SecondarySmallButton
          testID={`PrimaryContentCard - cta - ${buttonText}`}
          text={buttonText}
          onPress={onCtaClick}
          style={[styles.button, { backgroundColor: buttonBackgroundColor || white }]}
          textStyle={[styles.buttonText, { color: buttonFontColor || primary, fontSize: buttonSize }]}
        />
      )}
    </ContentCardFrame>
  );
}
