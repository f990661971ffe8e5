export * from './Checkbox';
export * from './RadioButton';
export * from './Switch';
