export type * from './CoreConfig';
export * from './domain';
export * from './feedback';
export * from './store';
