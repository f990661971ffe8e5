export * from './Icon';
export { type IconFontDefinition, initWithFontConfig } from './iconFont';
export { type IconName, isIconName } from './iconNames';
