import { useFormContext } from 'react-hook-form';
import { FormBase, type IFormWithContextProps } from './FormBase';

/** Renders the fields for the `FormProvider` around it. Each field shows its own error. */
export function FormWithContext(props: IFormWithContextProps) {
  const { control } = useFormContext();
  return <FormBase {...props} control={control} />;
}
