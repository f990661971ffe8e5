import { getIphoneCapitalizer } from '@corvane/ui-kit';
import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

type TitleProps = ComponentProps<typeof HeaderTitle>;

/** To give the title a test id, render this component in the screen option `headerTitle`. */
export function AccessibleHeaderTitle({
  headerTitleStyle,
  children = '',
  ...rest
}: TitleProps & { headerTitleStyle?: TitleProps['style'] }) {
  const style = headerTitleStyle ?? rest.style;
  const capitals = getIphoneCapitalizer(style);
  return (
    <HeaderTitle
      numberOfLines={2}
      maxFontSizeMultiplier={1.2}
      {...rest}
      style={[style, capitals?.style, styles.twoLines]}
    >
      {capitals ? capitals.write(children) : children}
    </HeaderTitle>
  );
}

const styles = StyleSheet.create({
  // Two enlarged lines fit into the header.
  twoLines: { lineHeight: 21, textAlign: 'center' },
});
