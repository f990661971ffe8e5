import { isBrowser } from '@corvane/platform';
import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: Other components use `Touchable` instead of `Pressable`.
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
  /** While pressed. The default is the theme's `defaultOpacity`. */
  activeOpacity?: number;
  ref?: Ref<View>;
}

// A double click or a small mouse move would select text.
const UNSELECTABLE: AnyStyle = { userSelect: 'none' };

const ROLES_CHOSEN_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox'];

/** The key that `Touchable` must handle in browsers. Buttons need none. */
function unansweredKeyOf(role: string) {
  // Handle Enter, because browsers only do so for links with a URL.
  if (role === 'link') return 'Enter';
  return ROLES_CHOSEN_BY_SPACE.includes(role) ? ' ' : undefined;
}

/**
 * The kit's `Pressable`. Ignores accidental presses, such as a second tap after the first one has opened another
 * screen.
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
