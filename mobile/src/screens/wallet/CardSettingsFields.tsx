import { Checkbox, FormBase } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { type Control, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { cardNameInput, schemaCardName } from '../../components/payments/cardFields';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { FISERV_IFRAME_ENABLED } from '../../config/features/payment';
import { useIsFirstCard } from '../../hooks/payments/walletCalls';
import { t } from '../../locales/t';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../theme/shared/privacy';
import { font } from '../../theme/textStyle';

export function useCardSettings() {
  const isFirstCard = useIsFirstCard();
  const { control, getValues, trigger } = useForm({
    resolver: zodResolver(schemaCardName),
    mode: 'onTouched',
    defaultValues: { cardName: '' },
  });
  const isValid = useWatch({ control, compute: (values) => schemaCardName.safeParse(values).success });
  const [isTicked, setIsTicked] = useState(false);
  const preferred = isFirstCard || isTicked;

  return {
    isValid,
    read: () => ({ nickname: getValues('cardName').trim(), preferred }),
    showProblems: () => void trigger(),
    fields: { control, isDefault: preferred, isLocked: isFirstCard, onToggle: () => setIsTicked(!isTicked) },
  };
}

type Props = { control: Control<{ cardName: string }>; isDefault: boolean; isLocked: boolean; onToggle: () => void };

export function CardSettingsFields({ control, isDefault, isLocked, onToggle }: Props) {
  const box = isBrandIn(FISERV_IFRAME_ENABLED)
    ? { testID: 'setDefaultCard', label: t('account.makeDefault'), size: 24, iconRatio: 0.6 }
    : {
        testID: 'makeDefaultCheckbox',
        label: t('account.makeDefault', { ns: BRAND_IDS.ZAQ }),
        variant: 'CheckboxLarge',
      };

  return (
    <>
      <FormBase
        control={control}
        inputs={[cardNameInput]}
        isOptionalLabelNeeded={isBrandIn(BRAND_IDS.ZAQ)}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <View style={styles.row}>
        <Checkbox
          {...box}
          isActive={isDefault}
          disabled={isLocked}
          onPress={onToggle}
          styles={{ label: styles.label }}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', marginBottom: 24 },
  label: { ...font('paragraph'), fontSize: 16 },
});
