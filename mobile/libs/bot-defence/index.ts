export * from './PerimeterX';
