/*
 * Stacks the nutrition facts above the nutrition guide button, and hands its props on unchanged,
 * so what a caller may pass follows the type of `NutritionInfos`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { NutritionGuideButton } from '../../../../components/productPage/NutritionGuideButton';
import { NutritionInfos } from '../../../../components/productPage/NutritionInfos';
import { t } from '../../../../locales/t';

export function NutritionBlock(props: ComponentProps<typeof NutritionInfos>) {
  return (
    <View style={{ marginTop: 20 }}>
      <NutritionInfos {...props} />
      <NutritionGuideButton text={t('menu.productDetails.viewNutritionGuide')} />
    </View>
  );
}
