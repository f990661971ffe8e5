/*
 * Builds a message whose children are a crossed-out icon and an optional button. The texts and any
 * remaining props go on to EmptyLayoutContent, which puts the children above or below them. The
 * same `iconPositionTop` flag picks that side and the icon's margins, so the two stay matched.
 */
import { View } from 'react-native';
import { PrimaryButton } from '../buttons/namedButtons';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { defineStyles, useThemed } from '../theme/useThemed';
import { EmptyLayoutContent, type EmptyLayoutContentProps } from './EmptyLayoutContent';

export enum ENotFoundComponents {
  NotFound = 'NotFound',
}

/**
 * Margins add up in React Native rather than collapse: the icon's 20 below and the button's 20
 * above leave 40 between them, in both positions.
 */
const defaultStyles = defineStyles({
  wrapper: {},
  title: { color: 'common.black' },
  iconsWrapper: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  iconPositionTopWrapper: { marginBottom: 20 },
  iconPositionBottomWrapper: { marginVertical: 20 },
  crossOutWrapper: { overlay: 'basic', alignItems: 'center', justifyContent: 'center' },
  button: { height: 50, width: '100%', marginTop: 20 },
});

export interface NotFoundProps extends Omit<EmptyLayoutContentProps, 'styles' | 'children'> {
  message?: string;
  /** A diagonal line crosses out this icon. */
  iconName?: IconName;
  iconColor?: ColorToken;
  crossOutColor?: ColorToken;
  /** Puts the icon and the button above the title. */
  iconPositionTop?: boolean;
  buttonTitle?: string;
  /**
   * Without this handler there is no button, even if `buttonTitle` is set.
   */
  onButtonPress?: () => void;
  titleTestId?: string;
  buttonTitleTestId?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A message with a crossed-out icon, for example after a search without results. */
export function NotFound(ownProps: NotFoundProps) {
  const [props, styles] = useThemed(ENotFoundComponents.NotFound, ownProps, defaultStyles);
  // These defaults apply only if neither the caller nor the theme gives a colour.
  const {
    iconName,
    iconColor = 'common.black',
    crossOutColor = 'primary.main',
    iconPositionTop,
    message,
    buttonTitle,
    onButtonPress,
    titleTestId,
    buttonTitleTestId,
    style,
    ...rest
  } = props;

  // `rest` comes last, so a `subtitle`, `titleTestID` or `customTitleStyle` from the caller
  // replaces the value set here. The cross is rendered after the icon and therefore lies on top of
  // it, with size 60 in a 60 by 60 box against the icon's 33. The conditional ends in `null`, so
  // an empty `buttonTitle` doesn't become a child itself.
  return (
    <EmptyLayoutContent
      above={iconPositionTop}
      titleTestID={titleTestId}
      subtitle={message}
      style={[styles.wrapper, style]}
      customTitleStyle={styles.title}
      {...rest}
    >
      <View
        style={[
          styles.iconsWrapper,
          iconPositionTop ? styles.iconPositionTopWrapper : styles.iconPositionBottomWrapper,
        ]}
      >
        <Icon name={iconName} size={33} color={iconColor} />
        <View style={styles.crossOutWrapper}>
          <Icon name="cross-out" size={60} color={crossOutColor} />
        </View>
      </View>
      {buttonTitle && onButtonPress ? (
        <PrimaryButton
          testID={buttonTitleTestId}
          text={buttonTitle}
          onPress={() => onButtonPress()}
          style={styles.button}
        />
      ) : null}
    </EmptyLayoutContent>
  );
}
