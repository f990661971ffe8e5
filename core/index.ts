export type * from './CoreConfig';
export * from './domain';
export * from './feedback';
export * from './rules';
export * from './select';
export * from './store';
