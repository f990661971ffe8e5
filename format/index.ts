export * from './card';
export * from './phone';
export * from './price';
export * from './stringRemoveWhiteSpace';
