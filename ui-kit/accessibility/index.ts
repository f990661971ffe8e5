export * from './Announcement';
export * from './accessibilityProps';
export * from './announce';
export * from './focusInSight';
export * from './inlineLinkProps';
export { isReachable, isUsable } from './isReachable';
export * from './loadingProps';
export * from './noControl';
export { Subject } from './Subject';
