export * from './card';
export * from './phone';
export * from './plainText';
export * from './price';
export * from './stringRemoveWhiteSpace';
