/*
 * Draws a small icon with a text link beside it, and leaves what a press reveals to the parent.
 */
import { Icon, PrimaryLink } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { asWritten, font, size } from '../../theme/textStyle';

type Props = { text: string; onPress: () => void; containerStyles?: StyleProp<ViewStyle> };

/**
 * The link's `testID` is the visible text itself, so it changes with the language and with any
 * number in the text. `hitSlop` enlarges the touch area without moving the layout.
 */
export function ExpandMore({ text, onPress, containerStyles }: Props) {
  return (
    <View style={[styles.row, containerStyles]}>
      <Icon name="expand_more" size={8} color="common.black" />
      <PrimaryLink
        text={text}
        testID={text}
        hitSlop={10}
        onPress={onPress}
        style={styles.link}
        textStyle={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  link: { height: 'auto', paddingVertical: 4 },
  text: { ...font('link'), ...size(14, 18), ...asWritten },
});
