/*
 * Shows a secondary and a primary button in one wrapper, the secondary first. Its default styles
 * are all empty, so the row direction and the widths must come from a theme, for example from
 * `buttonGroupStandardValues`. Props that belong to neither button go to the wrapper.
 */
import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { PrimaryButton, SecondaryButton } from './namedButtons';

export enum EButtonGroupComponents {
  ButtonGroup = 'ButtonGroup',
}

const defaultStyles = defineStyles({
  buttonsWrapper: {},
  secondaryButton: {},
  primaryButton: {},
  secondaryButtonText: {},
  primaryButtonText: {},
  singleSecondaryButton: {},
  singlePrimaryButton: {},
});

export interface ButtonGroupProps extends ViewProps {
  secondaryText?: string;
  onSecondaryClick?: () => void;
  isSecondaryDisabled?: boolean;
  testIdSecondary?: string;
  /**
   * Hiding one button also gives the other its `single` style.
   */
  showSecondaryButton?: boolean;
  primaryText?: string;
  onPrimaryClick?: () => void;
  isPrimaryDisabled?: boolean;
  testIdPrimary?: string;
  showPrimaryButton?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

/**
 * `style` is taken out before theming, so it bypasses `useThemed` and is laid directly over the
 * themed wrapper style.
 */
export function ButtonGroup({ style, styles: ownStyles, ...ownProps }: ButtonGroupProps) {
  const [props, styles] = useThemed(
    EButtonGroupComponents.ButtonGroup,
    { ...ownProps, styles: ownStyles },
    defaultStyles,
  );
  // Both buttons are shown unless their flag is set to false.
  const {
    secondaryText,
    onSecondaryClick,
    isSecondaryDisabled,
    testIdSecondary,
    showSecondaryButton = true,
    primaryText,
    onPrimaryClick,
    isPrimaryDisabled,
    testIdPrimary,
    showPrimaryButton = true,
    ...rest
  } = props;

  // The `single` style comes after the button's usual style, so it adds to it and wins where both
  // set the same property. A lone primary button with `flex: 1` and a themed `borderRadius` of 24
  // has both.
  return (
    <View {...rest} style={[styles.buttonsWrapper, style]}>
      {showSecondaryButton && (
        <SecondaryButton
          text={secondaryText}
          onPress={onSecondaryClick}
          isDisabled={isSecondaryDisabled}
          testID={testIdSecondary || undefined}
          style={[styles.secondaryButton, !showPrimaryButton && styles.singleSecondaryButton]}
          textStyle={styles.secondaryButtonText}
        />
      )}
      {showPrimaryButton && (
        <PrimaryButton
          text={primaryText}
          onPress={onPrimaryClick}
          isDisabled={isPrimaryDisabled}
          testID={testIdPrimary || undefined}
          style={[styles.primaryButton, !showSecondaryButton && styles.singlePrimaryButton]}
          textStyle={styles.primaryButtonText}
        />
      )}
    </View>
  );
}
