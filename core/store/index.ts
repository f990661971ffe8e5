export * from './actions';
export * from './initialState';
export type * from './RootState';
export * from './state';
