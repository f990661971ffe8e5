import { Paragraph, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { t } from '../../../locales/t';
import { capitalized, underlined } from '../../../theme/textStyle';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { joinParts } from '../../../utils/texts/joinParts';
import { normalizedText } from './tileTexts';

/** The props of a marketing card. Both designs, `WhatsNewCard` and `ExploreMoreCard`, use them. */
export type MarketingCardProps = {
  data: MarketingTile;
  /** Called when the customer presses the details link. Without this function, the link isn't shown. */
  onPressDetails?: () => void;
  onPressButton: () => void;
};

type Props = Omit<MarketingCardProps, 'onPressButton'> & { style: StyleProp<TextStyle>; numberOfLines?: number };

/** The description on a marketing card, followed by a link to the details if `onPressDetails` is given. */
export function MarketingDescription({ data, onPressDetails, style, numberOfLines }: Props) {
  return (
    // Limit the text size. In larger type, `numberOfLines` could cut off the link.
    <Paragraph maxFontSizeMultiplier={1.5} numberOfLines={numberOfLines} style={style}>
      {`${normalizedText(data.description)} `}
      {onPressDetails ? (
        <Text
          role="button"
          aria-label={joinParts([t('exploreMore.viewDetails'), data.title], ', ')}
          testID="View details"
          onPress={onPressDetails}
          style={styles.link}
        >
          {t('exploreMore.viewDetails')}
        </Text>
      ) : null}
    </Paragraph>
  );
}

const styles = StyleSheet.create({
  link: { ...underlined, ...capitalized },
});
