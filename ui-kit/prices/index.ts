export * from './CaloriesLegal';
export * from './StrikethroughPrice';
