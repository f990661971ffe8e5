export * from './ActiveBadge';
export * from './Badge';
export * from './FlagBadge';
export * from './PromotionBadge';
