import { useFormContext } from 'react-hook-form';
import { FormBase, type IFormWithContextProps } from './FormBase';

/** Renders a form's fields. Needs react-hook-form's `FormProvider` around it, which provides the fields' `control`. */
export function FormWithContext(props: IFormWithContextProps) {
  const { control } = useFormContext();
  return <FormBase {...props} control={control} />;
}
