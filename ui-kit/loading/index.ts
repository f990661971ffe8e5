export * from './AnimationPlayer';
export type * from './AnimationPlayerProps';
export * from './Loader';
export * from './LoopingAnimation';
