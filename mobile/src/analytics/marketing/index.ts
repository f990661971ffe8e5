export * from './useMoengage';
export * from './useRadar';
