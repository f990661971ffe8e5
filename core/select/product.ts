export * from './product/lookups';
export * from './product/modifiers';
export * from './product/nutrition';
