import { Paragraph, Text } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { t } from '../../../locales/t';
import { capitalized, underlined } from '../../../theme/textStyle';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { joinParts } from '../../../utils/texts/joinParts';
import { normalizedText } from './tileTexts';

export type TileCardProps = {
  data: MarketingTile;
  /** Without it the card has no details link. */
  onPressDetails?: () => void;
  onPressButton: () => void;
};

type Props = Omit<TileCardProps, 'onPressButton'> & { style: StyleProp<TextStyle>; numberOfLines?: number };

/** The tile's description, which runs on into the details link. */
export function MarketingDescription({ data, onPressDetails, style, numberOfLines }: Props) {
  return (
    // In larger text, the link at the end would fall behind the last line.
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
