import type { ReactNode } from 'react';

export interface WrapperRendererArgs {
  children: ReactNode;
  wrapperProps?: object;
}

/** How the app puts what a customer typed inside a wrapper of its own, to keep it out of session recordings. */
export interface WrappedValueProps {
  // Written as a method, so that a renderer may name the `wrapperProps` that it understands.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
