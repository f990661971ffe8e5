import type { ReactNode } from 'react';

/**
 * The arguments of `renderWrapperComponent`, which wraps a field's value, for example to hide the value in session
 * recordings.
 */
export interface WrapperRendererArgs {
  /** The element to wrap: a text field, or the text of a date field. */
  children: ReactNode;
  wrapperProps?: object;
}

/** The props that wrap a field's value in another component, for example to hide the value in session recordings. */
export interface WrappedValueProps {
  // Keep the method syntax. With `renderWrapperComponent?: (args) => …`, TypeScript rejects functions that need a more
  // specific type than `object` for `wrapperProps`.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

/** Returns `children` unchanged. Used if `renderWrapperComponent` isn't set. */
export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
