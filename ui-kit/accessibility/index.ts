export * from './Announcement';
export * from './accessibilityProps';
export * from './announce';
export * from './focusInSight';
export * from './inlineLinkProps';
export * from './isReachable';
export * from './loadingProps';
export * from './noControl';
export { Subject } from './Subject';
