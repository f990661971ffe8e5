import { getIphoneCapitalizer } from '@corvane/ui-kit';
import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';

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
    <HeaderTitle {...rest} style={[style, capitals?.style]}>
      {capitals ? capitals.write(children) : children}
    </HeaderTitle>
  );
}
