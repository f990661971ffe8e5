export * from './api';
export type * from './CoreConfig';
export * from './domain';
export * from './feedback';
export * from './hooks';
export * from './initCore';
export * from './rules';
export * from './select';
export * from './store';
