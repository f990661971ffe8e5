export * from './accessibilityProps';
