/*
 * Wraps a modal around a form described by data: the caller supplies the texts, the input
 * descriptors and a zod schema, and gets parsed values back. The schema is used twice, for the
 * live state of the submit button and as the form's resolver, which shows field errors and guards
 * the submission. Both must rest on the same schema, or the button could be enabled for values
 * that the submission rejects.
 */
import { FormBase, type FormInputDescriptor, Modal, Text } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { z } from 'zod';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { colors } from '../../../theme/colors/colors';
import { theme } from '../../../theme/navigationTheme';
import { FilledButton } from '../../../theme/shared/appButtons';
import { claimTextStyles } from './claimTextStyles';

type Props<Values> = {
  title: string;
  subtitle: string;
  description?: string;
  inputs: FormInputDescriptor[];
  /**
   * Takes strings, as the inputs deliver them, and may transform them: `onSubmit` receives the
   * schema's output, not the raw text.
   */
  schema: z.ZodType<Values, Record<string, string>>;
  submitButtonText: string;
  onSubmit: (values: Values) => void;
  /** Shown below the submit button. */
  children?: ReactNode;
};

/**
 * Kept outside the component so that the form gets the same object on each render.
 */
const FIELD_COLORS = { placeholder: theme.light.colors.subheader, error: colors.errorRed };

export function ModalWithForm<Values extends Record<string, string>>(props: Props<Values>) {
  const { title, subtitle, description, inputs, schema, submitButtonText, onSubmit, children } = props;
  const { goBack } = useNavigation();
  // Mode `all` validates on blur as well as on change, so errors appear before the member submits.
  const { control, handleSubmit } = useForm({ resolver: zodResolver(schema), mode: 'all' });
  // Recomputed as values change, but the modal re-renders only when the result flips. `safeParse`
  // is synchronous, so a schema with asynchronous checks would throw here. There are no default
  // values, so a schema with required fields keeps the button disabled at first.
  const isValid = useWatch({ control, compute: (values) => schema.safeParse(values).success });

  // `handleSubmit` validates again and calls `onSubmit` only if that succeeds. The arrow function
  // around it passes on the values alone, without the press event that `handleSubmit` gives as a
  // second argument.
  return (
    <Modal aria-label={title} closeTestId="modalCloseButton" onRequestClose={goBack}>
      <Text style={[claimTextStyles.subtitle, styles.subtitle]}>{subtitle}</Text>
      <Text role="heading" style={claimTextStyles.title}>
        {title}
      </Text>
      {description ? <Text style={[claimTextStyles.description, styles.description]}>{description}</Text> : null}
      <View style={styles.fields}>
        <FormBase control={control} inputs={inputs} colors={FIELD_COLORS} />
      </View>
      <FilledButton
        text={submitButtonText}
        isDisabled={!isValid}
        hasShadow={false}
        onPress={() => void handleSubmit((values) => onSubmit(values))()}
        style={styles.button}
      />
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: 8 },
  description: { marginTop: 16 },
  fields: { marginTop: 24 },
  button: { height: MEDIUM_BUTTON_HEIGHT },
});
