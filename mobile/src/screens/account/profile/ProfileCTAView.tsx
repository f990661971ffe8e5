import { isEmptyRecord } from '@corvane/core';
import { GradientWrapper, PrimaryButton } from '@corvane/ui-kit';
import { type Control, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { blocksSaving, type ProfileValues } from '../forms/profileRules';
import { getProfileChanges } from './profileChanges';

type Props = { control: Control<ProfileValues>; stored: ProfileValues; onPressSave: () => void };

const Bar = isBrandIn(BRAND_IDS.Nobix) ? GradientWrapper : View;

export function ProfileCTAView({ control, stored, onPressSave }: Props) {
  // react-hook-form changes its `errors` object in place, so memoised code would miss the changes.
  'use no memo';
  const isUnchanged = useWatch({
    control,
    compute: (typed: ProfileValues) => isEmptyRecord(getProfileChanges(typed, stored)),
  });
  const { errors, isSubmitting } = useFormState({ control });
  const isSaveDisabled = isUnchanged || isSubmitting || Object.values(errors).some(blocksSaving);

  return (
    <Bar style={styles.bar}>
      <PrimaryButton text={t('profile.save')} testID="ProfileSave" isDisabled={isSaveDisabled} onPress={onPressSave} />
    </Bar>
  );
}

const styles = StyleSheet.create({
  // At Nobix, the theme positions `Bar` absolutely, but here it belongs below the form.
  bar: { position: 'relative', paddingVertical: 24 },
});
