import type { ReactNode } from 'react';

/**
 * The arguments of `renderWrapperComponent`. `children` is the element to wrap: a text field, or the text of a date
 * field.
 */
export interface WrapperRendererArgs {
  children: ReactNode;
  wrapperProps?: object;
}

/**
 * The props of a field whose value can be wrapped. The app's theme sets a wrapper that keeps the value out of session
 * recordings.
 */
export interface WrappedValueProps {
  // Uses method syntax, because TypeScript then also accepts a function with a narrower type for `wrapperProps`.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

/** Returns the field without a wrapper. */
export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
