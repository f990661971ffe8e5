export * from './ControlledInput';
export * from './FormBase';
export * from './FormWithContext';
export * from './InputsRow';
