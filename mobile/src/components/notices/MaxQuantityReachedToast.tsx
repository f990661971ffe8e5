/*
 * Draws the body of a toast: an icon beside a message of at most two lines. `showError` in
 * `notices.tsx` passes just the message and so relies on the defaults for the error look.
 */
import { Icon, type IconName, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { palette } from '../../theme/colors/palette';

/**
 * A different `backgroundColor` must contrast with white, because the icon and the message stay
 * white.
 */
type Props = { message: string; backgroundColor?: string; iconType?: IconName };

/** Despite the name, the message can be about any problem. */
export function MaxQuantityReachedToast({
  message,
  backgroundColor = palette.error.main,
  iconType = 'informational',
}: Props) {
  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <Icon name={iconType} size={18} color="common.white" />
      <Paragraph numberOfLines={2} style={styles.message}>
        {message}
      </Paragraph>
    </View>
  );
}

/**
 * `flexShrink` makes a long message wrap beside the icon instead of overflowing the row.
 */
const styles = StyleSheet.create({
  strip: { width: '90%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 16 },
  message: { ...brandedCommonStyle.snackBar, flexShrink: 1, marginHorizontal: 5, color: palette.common.white },
});
