import { View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { ActiveBadge } from '../badges/ActiveBadge';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { composeStyles } from '../styles/composeStyles';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles } from '../theme/useThemed';
import { ParagraphSmall, ProductTitle } from '../typography/variants';

enum EInfoCardComponents {
  InfoCard = 'InfoCard',
}

const defaultStyles = defineStyles({
  card: { borderWidth: 1, borderRadius: 6 },
  container: { flexDirection: 'row', alignItems: 'center' },
  icon: { padding: 16 },
  content: { flexShrink: 1, paddingVertical: 16, paddingRight: 16 },
  titleContainer: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, lineHeight: 20, fontWeight: 'bold' },
  subtitle: {},
  titleCount: { marginLeft: 8 },
  activeIcon: { position: 'absolute', top: 17, right: 10, width: 8, height: 8, paddingHorizontal: 0 },
});

const WITHOUT_ICON = { paddingLeft: 16 };

export interface InfoCardProps extends AccessibilityPropsWithTestID {
  title?: string;
  subtitle?: string;
  titleCount?: string;
  titleCountColor?: ColorToken;
  titleCountTextColor?: ColorToken;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: ColorToken;
  /** Shows a dot on the icon. */
  isIconActive?: boolean;
  activeIconColor?: ColorToken;
  onPress?: () => void;
  titleStyle?: AnyStyle;
  subtitleStyle?: AnyStyle;
  iconStyle?: AnyStyle;
  contentStyle?: AnyStyle;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function InfoCard(ownProps: InfoCardProps) {
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<InfoCardProps>>(EInfoCardComponents.InfoCard);
  const {
    title,
    subtitle,
    titleCount,
    titleCountColor = 'primary.main',
    titleCountTextColor = 'common.white',
    iconName,
    iconSize = 44,
    iconColor,
    isIconActive,
    activeIconColor = 'primary.main',
    titleStyle,
    subtitleStyle,
    iconStyle,
    contentStyle,
    styles: ownStyles,
    style,
    ...rest
  } = { ...baseProps, ...ownProps };
  // Unlike elsewhere, the theme's `baseStyles` win. They take CSS colors, not theme tokens.
  const styles = composeStyles(defaultStyles, ownStyles, baseStyles);
  const borderColor = useColor('grey.4');
  const countTextColor = useColor(titleCountTextColor);

  return (
    <Touchable {...rest} style={[styles.card, style, { borderColor }]}>
      <View style={styles.container}>
        {iconName ? (
          <View style={[styles.icon, iconStyle]}>
            <Icon name={iconName} size={iconSize} {...definedOnly({ color: iconColor })} />
            {isIconActive && <ActiveBadge showIndicator badgeColor={activeIconColor} style={styles.activeIcon} />}
          </View>
        ) : null}
        <View style={[!iconName && WITHOUT_ICON, styles.content, contentStyle]}>
          {title ? (
            <View style={styles.titleContainer}>
              <ProductTitle testID="InfoCard-title" textAlign="left" style={[styles.title, titleStyle]}>
                {title}
              </ProductTitle>
              <ActiveBadge
                badgeTitle={titleCount}
                badgeColor={titleCountColor}
                badgeTextColor={countTextColor}
                style={styles.titleCount}
              />
            </View>
          ) : null}
          {subtitle ? (
            <ParagraphSmall testID="InfoCard-subtitle" textAlign="left" style={[styles.subtitle, subtitleStyle]}>
              {subtitle}
            </ParagraphSmall>
          ) : null}
        </View>
      </View>
    </Touchable>
  );
}
