import type { ReactNode } from 'react';

/** For `renderWrapperComponent`, which wraps a field's value, for example to hide it in session recordings. */
export interface WrapperRendererArgs {
  /** A text field, or the text of a date field. */
  children: ReactNode;
  wrapperProps?: object;
}

export interface WrappedValueProps {
  // Keep the method syntax. TypeScript would reject a function with a more specific `wrapperProps`.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
