/*
 * Makes a button component for one theme variant. Props win over `defaults`, and neither can
 * change the variant, which comes last.
 */
import { type ButtonComponent, type ButtonProps, OverridableButton } from './OverridableButton';
import type { ButtonVariant } from './useTransformedButtonProps';

export function createButton(variant: ButtonVariant, defaults?: ButtonProps): ButtonComponent {
  const Button = (props: ButtonProps) => <OverridableButton {...defaults} {...props} variant={variant} />;
  Button.displayName = `${variant}Button`;
  return Button;
}
