export * from './Icon';
export { type IconFontDefinition, initWithFontConfig } from './iconFont';
