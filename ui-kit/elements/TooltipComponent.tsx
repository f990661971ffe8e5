import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { Text } from './Text';

const defaultStyles = defineStyles({
  container: { maxWidth: '100%', backgroundColor: 'common.black', borderRadius: 2, padding: 12 },
  wrapperStyle: {},
  rowStyle: { font: 'primary.main', fontSize: 14, color: 'common.white' },
  innerStyle: { textDecorationLine: 'underline' },
});

export interface TooltipComponentProps extends ViewProps {
  text?: string;
  linkText?: string;
  onLinkPress?: () => void;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A bubble with a short explanation, which may end in a link. */
export function TooltipComponent(ownProps: TooltipComponentProps) {
  const [props, styles] = useThemed('TooltipWrapper', ownProps, defaultStyles);
  const { text, linkText, onLinkPress, children, style, ...rest } = props;

  return (
    <View role="tooltip" {...rest} style={[styles.container, style]}>
      <View style={styles.wrapperStyle}>
        <Text style={styles.rowStyle}>
          {text}
          {linkText ? ' ' : null}
          {linkText ? (
            <Text role="link" onPress={onLinkPress} style={styles.innerStyle}>
              {linkText}
            </Text>
          ) : null}
        </Text>
        {children}
      </View>
    </View>
  );
}
