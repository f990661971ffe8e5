import type { ReactNode } from 'react';

/** The arguments of `renderWrapperComponent`. `children` is the field. */
export interface WrapperRendererArgs {
  children: ReactNode;
  wrapperProps?: object;
}

/**
 * The props of a field whose value can be wrapped. The app's theme sets a wrapper that keeps the value out of session
 * recordings.
 */
export interface WrappedValueProps {
  // A method instead of a property, so that the app's function can declare its own type of `wrapperProps`.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

/** Returns the field without a wrapper. */
export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
