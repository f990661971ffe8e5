export * from './FlagBadge';
export * from './PromotionBadge';
