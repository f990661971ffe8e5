export * from './ModifierCard';
export * from './ModifierProductCard';
export * from './OptionItem';
export { EActiveElement } from './SelectionControl';
