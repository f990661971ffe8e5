/*
 * Wraps the native switch and gives it track and thumb colours from the theme, with fallbacks
 * where the theme names none.
 */
import { isBrowser } from '@corvane/platform';
import { Switch as NativeSwitch, type SwitchProps } from 'react-native';
import type { SwitchThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';

export function Switch(props: SwitchProps) {
  const { trackColor, thumbColor = 'common.white' } = useComponent<SwitchThemeEntry>('Switch').baseStyles ?? {};
  const off = useColor(trackColor?.false ?? 'grey.4');
  const on = useColor(trackColor?.true ?? 'primary.main');
  const thumb = useColor(thumbColor);

  // The spread of props follows the theme's colours, so the caller's win. The style after it
  // replaces the one in the spread and therefore has to include props.style.
  return (
    <NativeSwitch
      trackColor={{ false: off, true: on }}
      thumbColor={thumb}
      ios_backgroundColor={off}
      {...(isBrowser && { activeThumbColor: thumb })}
      {...props}
      style={[isBrowser && props.disabled && { opacity: 0.4 }, props.style]}
    />
  );
}
