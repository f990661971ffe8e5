import { OverridableTypography, type TypographyComponent, type TypographyProps } from './OverridableTypography';
import type { TypographyVariant } from './typographyStandardValues';

export function createTypography(variant: TypographyVariant): TypographyComponent {
  const Typography = (props: TypographyProps) => <OverridableTypography {...props} variant={variant} />;
  Typography.displayName = variant;
  return Typography;
}
