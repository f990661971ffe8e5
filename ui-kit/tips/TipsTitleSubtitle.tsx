import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';

/** The key under which the theme styles `TipsTitleSubtitle`, the radio button inside `Tip`. */
export enum ETipsTitleSubtitleComponents {
  TipsTitleSubtitle = 'TipsTitleSubtitle',
}

const defaultStyles = defineStyles({
  titleSubtitleContainer: {},
  titleSubtitleHeaderText: {},
  titleSubtitleSubheaderText: {},
  tipFirstText: {},
});

/**
 * The props of the radio button that `Tip` renders. `title` is the amount or "No tip", and `subtitle` is the
 * percentage.
 */
export interface TipsTitleSubtitleProps {
  title?: string;
  subtitle?: string;
  /** The last line, below `title` and `subtitle`, such as "Keep the change". */
  tipText?: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** The radio button inside `Tip`, with a title, such as "$2", and a subtitle, such as "15%". */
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
