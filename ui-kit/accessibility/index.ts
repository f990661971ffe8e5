export * from './accessibilityProps';
export * from './inlineLinkProps';
export * from './noControl';
