export * from './aCoreConfig';
export * from './builders';
export * from './createTestStore';
