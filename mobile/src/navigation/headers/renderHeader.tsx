import { Header, type StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { InertWhenCovered } from '../InertWhenCovered';

/** The `header` option of every stack. The previous screen's header stays in the page, so it must take no focus. */
export const renderHeader = (props: StackHeaderProps, below?: ReactNode) => (
  <InertWhenCovered isScreen={false}>
    <Header {...props} />
    {below}
  </InertWhenCovered>
);
