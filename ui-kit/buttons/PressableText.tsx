/*
 * Draws a pressable row with a title at the start and either a subtitle or an arrow at the end.
 * The touchable hands its pressed state to a child function, which switches the title and the
 * arrow to the accent colour. Nothing is stored here, so the colours return as soon as the press
 * ends.
 */
import { Text } from '../elements/Text';
import { Touchable, type TouchableProps } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { Subheader2 } from '../typography/variants';

export enum EPressableTextComponents {
  PressableText = 'PressableText',
}

export const DEFAULT_PRESSABLE_TEXT_ICON_SIZE = 16;
/** While pressed. */
export const DEFAULT_PRESSABLE_TEXT_ACCENT_COLOR = 'primary.main';

const defaultStyles = defineStyles({
  pressable: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingRight: 7 },
  text: { lineHeight: 20, flexShrink: 1 },
  pressedText: {},
  subtitle: { font: 'primary.main', fontSize: 12, lineHeight: 16, color: 'grey.6' },
});

export interface PressableTextProps extends Omit<TouchableProps, 'children'> {
  /**
   * Has to be a string, as it is also built into the test IDs of the row, the title and the arrow.
   */
  children: string;
  /** Replaces the arrow at the end of the row. */
  subtitle?: string;
  accentColor?: ColorToken;
  /**
   * The arrow's colour at rest. During a press the accent colour replaces it.
   */
  iconColor?: ColorToken;
  iconSize?: number;
  textStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A row with a title and an arrow, for example in a list of links. */
export function PressableText(ownProps: PressableTextProps) {
  const [props, styles] = useThemed(EPressableTextComponents.PressableText, ownProps, defaultStyles);
  const { children: title, subtitle, accentColor, iconColor, iconSize, style, textStyle, ...rest } = props;
  // Resolved here because a hook can't be called in the child function below.
  const accent = useColor(accentColor ?? DEFAULT_PRESSABLE_TEXT_ACCENT_COLOR);
  const plainTitle = [styles.text, textStyle];
  // The order matters: the accent comes last and beats a colour from `textStyle`, while
  // `pressedText` comes first and yields to the plain title's styles.
  const pressedTitle = [styles.pressedText, plainTitle, definedOnly({ color: accent })];

  // An `activeOpacity` of 1 keeps the row from fading, so the colour alone shows the press. It and
  // the test ID stand before `rest`, so a caller can change them.
  return (
    <Touchable activeOpacity={1} testID={`container - ${title}`} {...rest} style={[styles.pressable, style]}>
      {({ pressed }) => (
        <>
          <Subheader2 testID={`title - ${title}`} style={pressed ? pressedTitle : plainTitle}>
            {title}
          </Subheader2>
          {subtitle ? (
            <Text style={styles.subtitle}>{subtitle}</Text>
          ) : (
            <Icon
              name="right-arrow"
              size={iconSize ?? DEFAULT_PRESSABLE_TEXT_ICON_SIZE}
              color={pressed ? accent : iconColor}
              testID={`button - ${title}`}
            />
          )}
        </>
      )}
    </Touchable>
  );
}
