export * from './Announcement';
export * from './accessibilityProps';
export * from './announce';
export * from './getInlineLinkProps';
export { isReachable, isUsable } from './isReachable';
export * from './loadingProps';
export { Subject } from './Subject';
export * from './scrollToFocused';
export * from './skippedByKeyboard';
