import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { NutritionGuideButton } from '../../../../components/productPage/NutritionGuideButton';
import { NutritionInfos } from '../../../../components/productPage/NutritionInfos';
import { t } from '../../../../locales/t';

/** The nutrition facts of a product or of a combo's items, with a link to the nutrition guide. */
export function NutritionBlock(props: ComponentProps<typeof NutritionInfos>) {
  return (
    <View style={{ marginTop: 20 }}>
      <NutritionInfos {...props} />
      <NutritionGuideButton text={t('menu.productDetails.viewNutritionGuide')} />
    </View>
  );
}
