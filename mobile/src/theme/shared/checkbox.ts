/*
 * Supplies the shared default props and styles of checkboxes, and a complete theme entry for the
 * large one.
 */
import type { CheckboxBaseProps, CheckboxThemeEntry, ThemeStyles } from '@corvane/ui-kit';
import { DEFAULT_OPACITY } from '../constants';
import { centredContent } from './boxes';

/** A brand's theme can change these props. */
export const commonProps: CheckboxBaseProps = {
  accessibilityLabel: 'components.checkbox.label',
  size: 24,
  itemName: 'item',
  disabled: false,
  activeOpacity: DEFAULT_OPACITY,
  iconName: 'check',
  iconColor: 'common.white',
  iconRatio: 0.66,
};

/**
 * The border is part of the container, not of a state, so ticking the box changes colors but not
 * its size.
 */
export const commonCheckboxStyles = { container: { ...centredContent, borderWidth: 1 } } satisfies ThemeStyles;

/**
 * Both states have a white icon: it shows on the accent color and blends into the white of the
 * inactive box. The labels differ, so that screen readers can tell the states apart.
 */
export const checkboxLarge = {
  baseStyles: {
    ...commonCheckboxStyles,
    active: { backgroundColor: 'common.accent', borderColor: 'common.accent' },
    inactive: { backgroundColor: 'common.white', borderColor: 'grey.6' },
  },
  baseProps: {
    baseProps: commonProps,
    activeProps: { accessibilityLabel: 'components.checkbox.selectedLabel', iconColor: 'common.white' },
    inactiveProps: { accessibilityLabel: 'components.checkbox.label', iconColor: 'common.white' },
  },
} satisfies CheckboxThemeEntry;
