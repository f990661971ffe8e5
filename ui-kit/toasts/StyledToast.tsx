import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { LARGEST_SCALE_IN_SHEETS } from '../elements/Text';
import { Icon } from '../icon/Icon';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import type { TypographyComponent } from '../typography/OverridableTypography';
import { ParagraphStrong } from '../typography/variants';
import { EToastTypes } from './toastEnums';

/** The types of toasts are in `EToastTypes`. */
export enum EToastComponentsType {
  Toast = 'Toast',
}

export const DEFAULT_TOAST_HORIZONTAL_MARGIN = 8;
export const DEFAULT_TOAST_ICON_SIZE = 14;

const defaultStyles = defineStyles({
  toastContainer: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  icon: { marginRight: 12 },
  text: { flexShrink: 1 },
});

export interface ToastColors {
  borderColor?: ColorToken;
  backgroundColor?: ColorToken;
  iconColor?: ColorToken;
  textColor?: ColorToken;
}

export interface StyledToastProps extends ViewProps {
  text?: string;
  type?: EToastTypes;
  theme?: ToastColors;
  /** Applies if there is no `theme`. */
  baseTheme?: ToastColors;
  textComponent?: TypographyComponent;
  numberOfLines?: number;
  horizontalMargin?: number;
  iconSize?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

const PLAIN_COLORS: ToastColors = {
  backgroundColor: 'common.black',
  iconColor: 'common.white',
  textColor: 'common.white',
};

/** A text and, except for `INFO` toasts, an icon. */
export function StyledToast(ownProps: StyledToastProps) {
  const [props, styles] = useThemed(EToastComponentsType.Toast, ownProps, defaultStyles);
  const {
    text,
    type = EToastTypes.SUCCESS,
    theme,
    baseTheme,
    textComponent,
    numberOfLines,
    horizontalMargin = DEFAULT_TOAST_HORIZONTAL_MARGIN,
    iconSize = DEFAULT_TOAST_ICON_SIZE,
    style,
    ...rest
  } = props;
  const colors = theme ?? baseTheme ?? PLAIN_COLORS;
  const borderColor = useColor(colors.borderColor);
  const backgroundColor = useColor(colors.backgroundColor);
  const iconColor = useColor(colors.iconColor);
  const color = useColor(colors.textColor);
  const width = useWindowDimensions().width - 2 * horizontalMargin;
  const Message = textComponent ?? ParagraphStrong;

  return (
    <View {...rest} style={[styles.toastContainer, definedOnly({ width, borderColor, backgroundColor }), style]}>
      {type !== EToastTypes.INFO && (
        <Icon
          name={type === EToastTypes.SUCCESS ? 'check' : 'close'}
          color={iconColor}
          size={iconSize}
          style={styles.icon}
        />
      )}
      <Message
        numberOfLines={numberOfLines}
        maxFontSizeMultiplier={LARGEST_SCALE_IN_SHEETS}
        style={[styles.text, definedOnly({ color })]}
      >
        {text}
      </Message>
    </View>
  );
}
