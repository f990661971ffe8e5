import { iphoneCapitals } from '@corvane/ui-kit';
import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';

type TitleProps = ComponentProps<typeof HeaderTitle>;

/** The navigator's own title, for every header. A `headerTitle` of its own can add an accessibility label or a test id. */
export function AccessibleHeaderTitle({
  headerTitleStyle,
  children = '',
  ...rest
}: TitleProps & { headerTitleStyle?: TitleProps['style'] }) {
  const style = headerTitleStyle ?? rest.style;
  const capitals = iphoneCapitals(style);
  return (
    <HeaderTitle {...rest} style={[style, capitals?.style]}>
      {capitals ? capitals.write(children) : children}
    </HeaderTitle>
  );
}
