import { View, type ViewProps } from 'react-native';
import { SecondaryLink } from '../buttons/namedButtons';
import { Divider } from '../elements/Divider';
import { Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ThemeStyles } from '../theme/ThemeObject';
import { defineStyles, useThemed, useThemedStyles } from '../theme/useThemed';
import { ProductTitle } from '../typography/variants';

export enum ETeamItemComponents {
  TeamItem = 'TeamItem',
}

const defaultStyles = defineStyles({
  wrapper: {},
  container: { flex: 1 },
  image: { width: '100%', height: 105, lineHeight: 105, textAlign: 'center' },
  info: { alignItems: 'center', paddingHorizontal: 10, paddingBottom: 12 },
  subtitleContainer: { marginTop: 4 },
  subtitle: { typography: 'ParagraphHint', color: 'grey.6', textAlign: 'center' },
  footer: { flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' },
  buttonContainer: {},
  buttonText: { font: 'primary.extraBold' },
});

export const useTeamItemStyles = (baseStyles?: ThemeStyles) => useThemedStyles(defaultStyles, baseStyles);

export interface TeamItemProps extends Omit<ViewProps, 'children'> {
  displayName?: string;
  description?: string;
  icon?: IconName;
  onPress?: () => void;
  onPressRemove: () => void;
  footerButtonLabel?: string;
  cardStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** One of the customer's favorite sports teams, with a link that removes it. */
export function TeamItem(ownProps: TeamItemProps) {
  const [props, styles] = useThemed(ETeamItemComponents.TeamItem, ownProps, defaultStyles);
  const {
    displayName = '',
    description,
    icon,
    onPress,
    onPressRemove,
    footerButtonLabel,
    cardStyle,
    style,
    ...rest
  } = props;
  const Body = onPress ? Touchable : View;

  return (
    <View {...rest} style={[styles.wrapper, style]}>
      <Body
        accessible
        testID={`teamContainer - ${displayName}`}
        {...(onPress && { onPress: () => onPress() })}
        style={[styles.container, cardStyle]}
      >
        <Icon name={icon} size={60} testID="teamIcon" style={styles.image} />
        <View style={styles.info}>
          <ProductTitle testID={`teamName - ${displayName}`}>{displayName}</ProductTitle>
          <View style={styles.subtitleContainer}>
            <Text numberOfLines={2} style={styles.subtitle}>
              {description}
            </Text>
          </View>
        </View>
      </Body>
      <Divider color="grey.4" />
      <View testID={`teamButtonContainer - ${displayName}`} style={styles.footer}>
        <SecondaryLink
          text={footerButtonLabel}
          testID={`${displayName} - remove item`}
          // The press area above opens the team.
          hitSlop={0}
          onPress={() => onPressRemove()}
          style={styles.buttonContainer}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
}
