import { ActionCodes } from '@corvane/core';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { intensityCodeOf, intensityLabelOf } from '../tiles/intensities';
import { SizeModal } from './SizeModal';

/** A sheet that asks how much of an ingredient the customer wants. */
export function IntensityModal({ route: { params } }: ScreenProps<'SELECT_INTENSITY'>) {
  const { modifierProductId, displayName, modifierItems = [] } = params.modifier;
  const products = useAppSelector(select.menu.products);
  // If the dish comes with the ingredient, show no calories for other amounts, such as "extra". For these, the menu
  // only contains the difference from the regular amount.
  const isIncluded = modifierItems.some((intensity) => intensityCodeOf(intensity) === ActionCodes.REGULAR);

  const options = modifierItems.map((intensity) => {
    const product = products[intensity.modifierProductId];
    const code = intensityCodeOf(intensity);
    return {
      key: intensity.modifierProductId,
      text: intensityLabelOf(intensity),
      price: params.prices[intensity.modifierProductId],
      calories: isIncluded && code !== ActionCodes.REGULAR ? undefined : product?.nutritionData?.calories,
      isSelected: code === params.selectedActionCode,
      testId: `SelectIntensity ${code === ActionCodes.ADD ? ActionCodes.REGULAR : code}`,
      onSelect: () => params.onModifierSelect(intensity),
    };
  });

  return (
    <SizeModal
      questionTitle={t('menu.productDetails.howMuch', { item: displayName })}
      title={displayName}
      pictureId={modifierProductId}
      testIdBase="Intensity"
      options={options}
    />
  );
}
