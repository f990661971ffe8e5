import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

const defaultStyles = defineStyles({
  line: { backgroundColor: 'grey.4' },
  horizontal: { height: 1 },
  vertical: { width: 1 },
});

export interface DividerProps extends ViewProps {
  color?: ColorToken;
  vertical?: boolean;
  /** Stretches the line, whatever the parent's `alignItems` is. */
  autoWidth?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

export function Divider(ownProps: DividerProps) {
  const [{ color, vertical, autoWidth, style, ...rest }, styles] = useThemed('Divider', ownProps, defaultStyles);
  const backgroundColor = useColor(color, true);

  return (
    <View
      {...rest}
      style={[
        styles.line,
        vertical ? styles.vertical : styles.horizontal,
        autoWidth && { alignSelf: 'stretch' },
        backgroundColor ? { backgroundColor } : undefined,
        style,
      ]}
    />
  );
}
