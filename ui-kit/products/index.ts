export * from './ProductCard';
export * from './ProductItem';
