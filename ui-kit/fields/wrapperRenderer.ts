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
 * The props with which a field puts its value into a wrapper. The app's theme sets a wrapper that hides the value in
 * session recordings.
 */
export interface WrappedValueProps {
  // Uses method syntax, because TypeScript then also accepts a function with a narrower type for `wrapperProps`.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

/** The default `renderWrapperComponent`: it adds no wrapper. */
export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
