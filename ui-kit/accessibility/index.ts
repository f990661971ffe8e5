export * from './accessibilityProps';
export * from './inlineLinkProps';
export * from './isReachable';
export * from './loadingProps';
export * from './noControl';
export { Subject } from './Subject';
