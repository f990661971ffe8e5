export * from './createTypography';
export * from './OverridableTypography';
export * from './typographyStandardValues';
export * from './variants';
