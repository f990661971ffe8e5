import { Icon, ParagraphHint, ParagraphHintStrong, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { RichText } from '../../locales/RichText';
import { t } from '../../locales/t';
import { theme } from '../../theme/navigationTheme';
import { customHeaderExpandedStyles, customHeaderTextStyle, customHeaderTitleStyles } from './headerStyles';
import type { CustomTitleStyling } from './useOptimizelyCustomHeader';

type Props = {
  styling: CustomTitleStyling;
  tintColor?: string;
  /** The address of the store or of the delivery. Empty if the customer has chosen neither. */
  location: string;
  isDelivery: boolean;
  showsClosed: boolean;
  onPress: () => void;
};

/** An experiment can show this title in the main header. */
export function CustomLocationTitle({ styling, tintColor, location, isDelivery, showsClosed, onPress }: Props) {
  const { viewStyle, textFont, locationTextFont, additionalTextColor } = styling;
  const color = styling.textColor ?? tintColor;

  return (
    <Touchable onPress={onPress} style={[styles.row, showsClosed && customHeaderExpandedStyles, viewStyle]}>
      <Icon name="location-pin-outline" size={16} color={color} />
      <View style={styles.lines}>
        <ParagraphHint
          testID="Location Title"
          numberOfLines={1}
          size={10}
          lineHeight={14}
          font={textFont}
          color={color}
          style={customHeaderTextStyle}
        >
          {location ? (
            <RichText
              textKey={isDelivery ? 'navigation.header.deliveryRich' : 'navigation.header.pickupRich'}
              values={{ location }}
              components={{ b: <ParagraphHintStrong font={locationTextFont} color={color} lineHeight={14} /> }}
            />
          ) : (
            t('navigation.header.defaultTitle')
          )}
        </ParagraphHint>
        {showsClosed && (
          <ParagraphHintStrong size={10} lineHeight={10} color={additionalTextColor ?? color}>
            {t('navigation.header.closed')}
          </ParagraphHintStrong>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...customHeaderTitleStyles, borderColor: theme.light.colors.headerBorder },
  lines: { flexShrink: 1 },
});
