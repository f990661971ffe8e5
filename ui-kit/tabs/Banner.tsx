import { type TextStyle, View, type ViewProps } from 'react-native';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ParagraphStrong } from '../typography/variants';

export enum EBannerComponents {
  Banner = 'Banner',
}

const defaultStyles = defineStyles({
  bannerContainer: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, fontSize: 14, textTransform: 'none', textAlign: 'left' },
});

export interface BannerProps extends ViewProps {
  text?: string;
  height?: number | 'auto';
  backgroundColor?: ColorToken;
  textColor?: ColorToken;
  textAlign?: TextStyle['textAlign'];
  styles?: StylesOf<typeof defaultStyles>;
}

export type BannerThemeEntry = ComponentThemeEntry<{
  defaultBackgroundColor: ColorToken;
  defaultTextColor: ColorToken;
}>;

/** A colored strip with a text. Not a marketing card, such as `BannerPrimary`. */
export function Banner(props: BannerProps) {
  const {
    text,
    height = 40,
    backgroundColor,
    textColor,
    textAlign,
    children,
    styles: ownStyles,
    style,
    role,
    ...rest
  } = props;
  const { baseProps, baseStyles } = useComponent<BannerThemeEntry>(EBannerComponents.Banner);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);
  const strip = definedOnly({
    height,
    backgroundColor: useColor(backgroundColor ?? baseProps?.defaultBackgroundColor),
  });
  const font = definedOnly({ textAlign, color: useColor(textColor ?? baseProps?.defaultTextColor) });

  return (
    <View accessible={false} {...rest} style={[styles.bannerContainer, style, strip]}>
      {text ? (
        <ParagraphStrong role={role} testID={`${text} - banner`} style={[styles.text, font]}>
          {text}
        </ParagraphStrong>
      ) : null}
      {children}
    </View>
  );
}
