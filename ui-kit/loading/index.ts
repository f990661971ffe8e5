export * from './Loader';
export * from './LoopingAnimation';
