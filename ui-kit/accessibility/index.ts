export * from './Announcement';
export * from './accessibilityProps';
export * from './announce';
export { CardNameContext } from './CardNameContext';
export * from './getInlineLinkProps';
export { isReachable, isReachableAndEnabled } from './isReachable';
export * from './loadingProps';
export * from './scrollToFocused';
export * from './skippedByKeyboard';
