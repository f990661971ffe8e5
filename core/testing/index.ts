export * from './aCoreConfig';
export * from './aState';
export * from './builders';
export * from './createTestStore';
export * from './sandboxPerTest';
export * from './visitSandbox';
