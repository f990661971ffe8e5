import { isBrowser } from '@corvane/platform';
import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: Everything else that is pressable uses this component.
import { type GestureResponderEvent, Pressable, type PressableProps, type View } from 'react-native';
import { focusNextRadio } from '../accessibility/focusNextRadio';
import { type IntendedPressOptions, useIntendedPress } from '../hooks/useIntendedPress';
import { useWhileFocused } from '../hooks/useWhileFocused';
import type { AnyStyle } from '../styles/Style';
import { useDefaultOpacity } from '../theme/themeHooks';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'disabled' | 'onPress'>, IntendedPressOptions {
  onPress?: (event: GestureResponderEvent) => void;
  style?: AnyStyle;
  disabled?: boolean;
  /** The opacity while pressed. By default, the theme's. */
  activeOpacity?: number;
  ref?: Ref<View>;
}

// Prevents text selection. Otherwise, a mouse that moves during a click would select a letter, and a double click a
// word.
const UNSELECTABLE: AnyStyle = { userSelect: 'none' };

const ROLES_CHOSEN_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox'];

/**
 * Returns the key that `Touchable` must handle itself in browsers: Space for roles such as "checkbox", and Enter for
 * links without a URL. Buttons need none, because their keys already work.
 */
function unansweredKeyOf(role: string) {
  if (role === 'link') return 'Enter';
  return ROLES_CHOSEN_BY_SPACE.includes(role) ? ' ' : undefined;
}

/**
 * The kit's `Pressable`. For screen readers and keyboards, it is a button, unless it has another role. It ignores the
 * second tap of a double tap if the first one has opened or closed a screen, or if another control has appeared under
 * the finger.
 */
export function Touchable(props: TouchableProps) {
  const { style, activeOpacity, accessibilityRole = 'button', sameControlAs, meaning, onPress, ...rest } = props;
  const press = useIntendedPress(useWhileFocused(onPress), { sameControlAs, meaning });
  const defaultOpacity = useDefaultOpacity();
  const opacity = activeOpacity ?? defaultOpacity ?? 0.8;

  const role = rest.role ?? accessibilityRole;
  const key = isBrowser && !rest.disabled && unansweredKeyOf(role);
  const onKeyDown = (event: GestureResponderEvent & { key: string; repeat: boolean }) => {
    if (event.target !== event.currentTarget) return;
    if (event.key === key && !event.repeat) press(event);
    if (event.key === key || (role === 'radio' && focusNextRadio(event.currentTarget, event.key)))
      event.preventDefault();
  };

  return (
    <Pressable
      accessibilityRole={accessibilityRole}
      {...(key && { onKeyDown })}
      {...rest}
      onPress={onPress && press}
      style={({ pressed }) => [UNSELECTABLE, style, pressed && opacity < 1 && { opacity }]}
    />
  );
}
