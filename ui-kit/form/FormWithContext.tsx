import { useFormContext } from 'react-hook-form';
import { FormBase, type IFormWithContextProps } from './FormBase';

/**
 * Renders a form's fields inside react-hook-form's `FormProvider`, which provides their `control`. Each field shows its
 * own error.
 */
export function FormWithContext(props: IFormWithContextProps) {
  const { control } = useFormContext();
  return <FormBase {...props} control={control} />;
}
