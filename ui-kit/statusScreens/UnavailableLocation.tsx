import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { SmallBlockTitle, Subheader1Stylized } from '../typography/variants';

/**
 * The key under which the theme sets the styles and default props of `UnavailableLocation`, the message for regions
 * where the app isn't offered.
 */
export enum EUnavailableLocationComponents {
  UnavailableLocation = 'UnavailableLocation',
}

const defaultStyles = defineStyles({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  header: { color: 'primary.main', textAlign: 'center', marginBottom: 8 },
  text: { textAlign: 'center' },
});

/** The props of the message that is shown in regions where the app isn't offered. */
export interface UnavailableLocationProps extends ViewProps {
  header?: string;
  text?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A message that replaces the whole app in regions where the app isn't offered. */
export function UnavailableLocation(ownProps: UnavailableLocationProps) {
  const [props, styles] = useThemed(EUnavailableLocationComponents.UnavailableLocation, ownProps, defaultStyles);
  const { header, text, style, ...rest } = props;

  return (
    <View {...rest} style={[styles.container, style]}>
      <Subheader1Stylized role="heading" style={styles.header}>
        {header}
      </Subheader1Stylized>
      <SmallBlockTitle style={styles.text}>{text}</SmallBlockTitle>
    </View>
  );
}
