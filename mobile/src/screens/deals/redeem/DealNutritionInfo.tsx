import { NutritionGuideButton } from '../../../components/productPage/NutritionGuideButton';
import { NutritionInfos } from '../../../components/productPage/NutritionInfos';

type Props = { productIds: string[]; isMultistepDeal: boolean };

export function DealNutritionInfo({ productIds, isMultistepDeal }: Props) {
  return isMultistepDeal ? (
    <>
      <NutritionInfos childProductsIDs={productIds} />
      <NutritionGuideButton />
    </>
  ) : (
    <>
      <NutritionGuideButton />
      <NutritionInfos productId={productIds.at(-1)} />
    </>
  );
}
