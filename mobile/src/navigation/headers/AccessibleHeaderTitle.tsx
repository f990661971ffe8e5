import { capitalizeOnIphone } from '@corvane/ui-kit';
import { HeaderTitle } from '@react-navigation/elements';
import type { ComponentProps } from 'react';

type TitleProps = ComponentProps<typeof HeaderTitle>;

/**
 * The title of every header, based on the navigator's own. A screen can render it as its `headerTitle`, to add an
 * accessibility label or a test id.
 */
export function AccessibleHeaderTitle({
  headerTitleStyle,
  children = '',
  ...rest
}: TitleProps & { headerTitleStyle?: TitleProps['style'] }) {
  const style = headerTitleStyle ?? rest.style;
  const capitals = capitalizeOnIphone(style);
  return (
    <HeaderTitle {...rest} style={[style, capitals?.style]}>
      {capitals ? capitals.write(children) : children}
    </HeaderTitle>
  );
}
