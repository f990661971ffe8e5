export * from './BagItemComponents';
export * from './BagItemComponentsRow';
