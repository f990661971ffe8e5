import { useFormContext } from 'react-hook-form';
import { FormBase, type IFormWithContextProps } from './FormBase';

/** Needs react-hook-form's `FormProvider` around it. */
export function FormWithContext(props: IFormWithContextProps) {
  const { control } = useFormContext();
  return <FormBase {...props} control={control} />;
}
