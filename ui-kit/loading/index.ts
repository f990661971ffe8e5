export * from './AnimationPlayer';
export type * from './AnimationPlayerProps';
export * from './Loader';
export * from './LoadingOverlay';
export * from './LoopingAnimation';
export * from './PullToRefresh';
export * from './useInertSiblings';
