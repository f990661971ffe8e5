import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';

type TitleProps = ComponentProps<typeof HeaderTitle>;

/** The navigator's own title, for a `headerTitle` that needs an accessibility label or a test id. */
export function AccessibleHeaderTitle({
  headerTitleStyle,
  ...rest
}: TitleProps & { headerTitleStyle?: TitleProps['style'] }) {
  return <HeaderTitle {...rest} style={headerTitleStyle ?? rest.style} />;
}
