import { useFormContext } from 'react-hook-form';
import { FormBase, type IFormWithContextProps } from './FormBase';

/** The form builder for the form state of the `FormProvider` around it. Each field follows its own error. */
export function FormWithContext(props: IFormWithContextProps) {
  const { control } = useFormContext();
  return <FormBase {...props} control={control} />;
}
