/*
 * Centres a heading and a text in all the space its parent gives, with no control to press. Texts
 * and styles come from the theme entry and the caller's props together, and other view props go to
 * the outer `View`.
 */
import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { SmallBlockTitle, Subheader1Stylized } from '../typography/variants';

export enum EUnavailableLocationComponents {
  UnavailableLocation = 'UnavailableLocation',
}

const defaultStyles = defineStyles({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  header: { color: 'primary.main', textAlign: 'center', marginBottom: 8 },
  text: { textAlign: 'center' },
});

export interface UnavailableLocationProps extends ViewProps {
  header?: string;
  text?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Replaces the whole app in regions where it isn't offered. */
export function UnavailableLocation(ownProps: UnavailableLocationProps) {
  const [props, styles] = useThemed(EUnavailableLocationComponents.UnavailableLocation, ownProps, defaultStyles);
  // `style` is kept out of `rest` because it must be combined with `container`. Left inside, it
  // would be overridden by the `style` prop that follows the spread.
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
