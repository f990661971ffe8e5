import { ActionCodes } from '@corvane/core';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { intensityCodeOf, intensityLabelOf } from '../tiles/intensities';
import { SizeModal } from './SizeModal';

/** An "intensity" is the amount of an ingredient, such as "Extra". */
export function IntensityModal({ route: { params } }: ScreenProps<'SELECT_INTENSITY'>) {
  const { modifierProductId, displayName, modifierItems = [] } = params.modifier;
  const products = useAppSelector(select.menu.products);
  // True if the dish comes with this ingredient. Otherwise, the regular amount has the code `ADD`.
  const isIncluded = modifierItems.some((intensity) => intensityCodeOf(intensity) === ActionCodes.REGULAR);

  const options = modifierItems.map((intensity) => {
    const product = products[intensity.modifierProductId];
    const code = intensityCodeOf(intensity);
    return {
      key: intensity.modifierProductId,
      text: intensityLabelOf(intensity),
      price: params.prices[intensity.modifierProductId],
      // The menu only contains the difference from "regular", so hide the calories of amounts such as "extra".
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
