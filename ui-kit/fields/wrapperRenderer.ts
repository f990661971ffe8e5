import type { ReactNode } from 'react';

export interface WrapperRendererArgs {
  children: ReactNode;
  wrapperProps?: object;
}

/** Wraps what a customer has typed, so that the app can keep it out of session recordings. */
export interface WrappedValueProps {
  // A method and no property, so that a renderer can declare its own type of `wrapperProps`.
  renderWrapperComponent?(args: WrapperRendererArgs): ReactNode;
  wrapperProps?: object;
}

export const defaultWrapperRenderer = ({ children }: WrapperRendererArgs) => children;
