import { type ButtonComponent, type ButtonProps, OverridableButton } from './OverridableButton';
import type { ButtonVariant } from './useTransformedButtonProps';

export function createButton(variant: ButtonVariant): ButtonComponent {
  const Button = (props: ButtonProps) => <OverridableButton {...props} variant={variant} />;
  Button.displayName = `${variant}Button`;
  return Button;
}
