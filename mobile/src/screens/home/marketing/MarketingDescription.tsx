import { Paragraph, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { t } from '../../../locales/t';
import { capitalized, underlined } from '../../../theme/textStyle';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { joinParts } from '../../../utils/texts/joinParts';
import { normalizedText } from './tileTexts';

export type MarketingCardProps = {
  data: MarketingTile;
  /** Without this function, the link to the details isn't shown. */
  onPressDetails?: () => void;
  onPressButton: () => void;
};

type Props = Omit<MarketingCardProps, 'onPressButton'> & { style: StyleProp<TextStyle>; numberOfLines?: number };

export function MarketingDescription({ data, onPressDetails, style, numberOfLines }: Props) {
  return (
    // In larger type, `numberOfLines` could cut off the link.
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
