export * from './ActivationCodeCard';
export * from './ProgressBar';
export * from './RewardTile';
export * from './TeamItem';
