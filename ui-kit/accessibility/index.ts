export * from './accessibilityProps';
export * from './inlineLinkProps';
