import { View } from 'react-native';
import { getInlineLinkProps } from '../accessibility/getInlineLinkProps';
import { PrimarySmallButton } from '../buttons/namedButtons';
import { useColor } from '../theme/themeHooks';
import { useThemed } from '../theme/useThemed';
import { ParagraphHint, ParagraphHintStrong } from '../typography/variants';
import { ContentCardFrame } from './ContentCardFrame';
import { type ContentCardProps, contentCardStyles, EBannerNames, fontSizeOr, hasDetailsLink } from './contentCard';

const DEFAULT_BANNER_SECONDARY_DESCRIPTION_FONT_SIZE = 12;
const DEFAULT_BANNER_SECONDARY_LINK_FONT_SIZE = 12;
const DEFAULT_BANNER_SECONDARY_BUTTON_FONT_SIZE = 16;

export type BannerSecondaryProps = ContentCardProps;

/** A marketing card without a title. */
export function BannerSecondary(ownProps: BannerSecondaryProps) {
  const [props, styles] = useThemed(EBannerNames.BannerSecondary, ownProps, contentCardStyles);
  const {
    description,
    descriptionFontSize,
    descriptionFontColor,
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
  } = props;
  const black = useColor('common.black');
  const white = useColor('common.white');
  const primary = useColor('primary.main');
  const descriptionSize = fontSizeOr(descriptionFontSize, DEFAULT_BANNER_SECONDARY_DESCRIPTION_FONT_SIZE);
  const linkSize = fontSizeOr(linkFontSize, DEFAULT_BANNER_SECONDARY_LINK_FONT_SIZE);
  const buttonSize = fontSizeOr(buttonFontSize, DEFAULT_BANNER_SECONDARY_BUTTON_FONT_SIZE);

  const link = hasDetailsLink(props) && (
    <ParagraphHintStrong
      testID="SecondaryContentCard - View Details"
      {...getInlineLinkProps(() => onLinkClick?.())}
      style={[
        styles.viewDetails,
        { backgroundColor: linkBackgroundColor || 'transparent' },
        styles.viewDetailsText,
        { color: linkFontColor || black, fontSize: linkSize, textDecorationLine: 'underline' },
      ]}
    >
      {linkText}
    </ParagraphHintStrong>
  );

  return (
    <ContentCardFrame {...rest} cardName="SecondaryContentCard" styles={styles}>
      <View style={styles.textWrapper}>
        {description ? (
          <ParagraphHint
            testID={`SecondaryContentCard - description - ${description}`}
            textAlign="center"
            style={{
              flexShrink: 1,
              color: descriptionFontColor || black,
              fontSize: descriptionSize,
              lineHeight: descriptionSize,
            }}
          >
            {description} {link}
          </ParagraphHint>
        ) : null}
      </View>
      {showButton && (
        <PrimarySmallButton
          testID={`SecondaryContentCard  - cta - ${buttonText}`}
          text={buttonText}
          onPress={onCtaClick}
          styles={{
            container: [styles.button, { backgroundColor: buttonBackgroundColor || primary }],
            text: [styles.buttonText, { color: buttonFontColor || white, fontSize: buttonSize }],
          }}
        />
      )}
    </ContentCardFrame>
  );
}
