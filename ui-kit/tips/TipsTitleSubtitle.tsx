/*
 * Draws a pressable radio cell with up to three lines of text. It shows its props as they are:
 * `Tip` has already formatted the amount and chosen the colors for the selected state. A press
 * goes straight to the caller, and the cell looks selected only when new props say so.
 */
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';

export enum ETipsTitleSubtitleComponents {
  TipsTitleSubtitle = 'TipsTitleSubtitle',
}

const defaultStyles = defineStyles({
  titleSubtitleContainer: {},
  titleSubtitleHeaderText: {},
  titleSubtitleSubheaderText: {},
  tipFirstText: {},
});

/** `title` is the amount or "No tip", and `subtitle` the percentage. */
export interface TipsTitleSubtitleProps {
  /**
   * Only `undefined` leaves out the title or subtitle, so a "0%" stays visible. `tipText` is also
   * left out when it is empty.
   */
  title?: string;
  subtitle?: string;
  /** The last line, such as "Keep the change". */
  tipText?: string;
  /**
   * If missing, it counts as false, so `aria-checked` and the test ID, such as "tipTextField:false
   * - $3", still get a boolean.
   */
  isSelected?: boolean;
  isDisabled?: boolean;
  /**
   * Called without the press event, so a handler can't depend on it.
   */
  onPress?: () => void;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function TipsTitleSubtitle(ownProps: TipsTitleSubtitleProps) {
  const [props, styles] = useThemed(ETipsTitleSubtitleComponents.TipsTitleSubtitle, ownProps, defaultStyles);
  const { title, subtitle, tipText, isSelected = false, isDisabled, onPress, style } = props;

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={() => onPress?.()}
      style={[styles.titleSubtitleContainer, style]}
    >
      {title !== undefined && (
        <Text testID={`tipTextField:${isSelected} - ${title}`} style={styles.titleSubtitleHeaderText}>
          {title}
        </Text>
      )}
      {subtitle !== undefined && <Text style={styles.titleSubtitleSubheaderText}>{subtitle}</Text>}
      {tipText ? (
        <Text testID={`tipTextHint - ${tipText}`} style={styles.tipFirstText}>
          {tipText}
        </Text>
      ) : null}
    </Touchable>
  );
}
