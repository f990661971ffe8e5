/*
 * Draws one option of a group and marks the chosen one with a coloured bottom border. It keeps no
 * state: the caller passes `isSelected`, which picks the styles and the accessibility state. The
 * resulting props go to `LabelledButton` if there is a label, and otherwise straight to
 * `OverridableButton`, with the sub text as its child.
 */
import { isBrowser } from '@corvane/platform';
import { Text } from '../elements/Text';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { LabelledButton, type LabelledButtonProps } from './LabelledButton';
import { OverridableButton } from './OverridableButton';

export enum EFlatButtonComponents {
  FlatButton = 'FlatButton',
}

/**
 * Both states have a bottom border of 4, transparent when unselected, so the content doesn't move
 * when the choice changes.
 */
const defaultStyles = defineStyles({
  container: {},
  text: {},
  subText: {},
  selectedButton: { backgroundColor: 'grey.1', borderBottomWidth: 4, borderColor: 'primary.main' },
  unselectedButton: { backgroundColor: 'common.white', borderBottomWidth: 4, borderColor: 'transparent' },
  selectedText: { paddingVertical: 4 },
  unselectedText: { paddingVertical: 4 },
});

export interface FlatButtonProps extends Omit<LabelledButtonProps, 'styles' | 'buttonStyle' | 'textStyle'> {
  isSelected?: boolean;
  selectedButtonStyle?: AnyStyle;
  selectedTextStyle?: AnyStyle;
  unselectedTextStyles?: AnyStyle;
  /** A second line below the text. A button with a `label` doesn't show it. */
  subText?: string;
  subTextStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A button without a shadow, for one of several options. */
export function FlatButton(ownProps: FlatButtonProps) {
  const [props, styles] = useThemed(EFlatButtonComponents.FlatButton, ownProps, defaultStyles);
  const {
    isSelected = false,
    selectedButtonStyle,
    selectedTextStyle,
    unselectedTextStyles,
    style,
    subText,
    subTextStyle,
    label,
    labelBackgroundColor,
    labelTextColor,
    variant = 'BaseLegacy',
    ...rest
  } = props;

  // Used for the text and the sub text alike, so both follow the selection.
  const textOfState = isSelected
    ? [styles.selectedText, selectedTextStyle]
    : [styles.unselectedText, unselectedTextStyles];
  // `rest` follows the accessibility state, so a caller can replace that state. It comes before
  // `variant`, `style` and `textStyle`, which it therefore can't replace. Within the container,
  // the caller's `style` comes last and also wins over `selectedButtonStyle`.
  const button = {
    // Browsers ignore `aria-selected` on a button, and React Native doesn't support `aria-pressed`.
    ...(isBrowser ? { 'aria-pressed': isSelected } : { 'aria-selected': isSelected }),
    ...rest,
    variant,
    style: [
      styles.container,
      isSelected ? [styles.selectedButton, selectedButtonStyle] : styles.unselectedButton,
      style,
    ],
    textStyle: [styles.text, textOfState],
  };

  // `LabelledButton` puts its tag where children would go, which leaves no place for the sub text.
  if (label) {
    return (
      <LabelledButton
        {...button}
        label={label}
        labelBackgroundColor={labelBackgroundColor}
        labelTextColor={labelTextColor}
      />
    );
  }
  return (
    <OverridableButton {...button}>
      {subText ? <Text style={[styles.subText, textOfState, subTextStyle]}>{subText}</Text> : null}
    </OverridableButton>
  );
}
