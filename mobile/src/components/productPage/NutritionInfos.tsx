import { NutritionInfo, type NutritionInfoProps } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

type PanelProps = NutritionInfoProps & { productId?: string };

function useNutrition(productId?: string) {
  const { name, nutritionData } = useAppSelector(select.product.nutritionDataById(productId));
  return { name, allergensInfo: nutritionData?.allergicInformation, nutritionalFacts: nutritionData?.nutritionalFacts };
}

/** A nutrition panel that is titled with its product's name. */
function NutritionInfoWrapper({ productId, ...panel }: PanelProps) {
  return <NutritionInfo {...panel} {...useNutrition(productId)} />;
}

/** The nutrition block of a product, or of a combo with one panel inside for each of its items. */
export function NutritionInfos({
  productId,
  childProductsIDs = [],
  ...panel
}: PanelProps & { childProductsIDs?: string[] }) {
  const { allergensInfo, nutritionalFacts } = useNutrition(productId);
  const itemIds = [...new Set(childProductsIDs)];

  return (
    <NutritionInfo
      {...panel}
      allergensInfo={allergensInfo}
      nutritionalFacts={nutritionalFacts}
      // A combo has no facts of its own, which is not worth saying above those of its items.
      {...(itemIds.length > 0 && { shouldShowEmptyNutritionFactsStr: false })}
    >
      {itemIds.length > 0
        ? itemIds.map((id) => <NutritionInfoWrapper key={id} productId={id} shouldUseFancyDesign />)
        : null}
    </NutritionInfo>
  );
}
