export * from './NutritionInfo';
export * from './SodiumWarningIcon';
export * from './SodiumWarningMessage';
