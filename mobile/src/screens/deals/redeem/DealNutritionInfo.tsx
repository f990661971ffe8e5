import { NutritionInfos } from '../../../components/productPage/NutritionInfos';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { openLink } from '../../../utils/navigation/openLink';

type Props = { productIds: string[]; isMultistepDeal: boolean };

export function DealNutritionInfo({ productIds, isMultistepDeal }: Props) {
  const { title, link } = useAppSelector(select.appIngredientsPdf.appIngredientsPdf);
  const ingredients = link ? (
    <UnderlinedButton
      role="link"
      text={title}
      onPress={() => void openLink(link)}
      style={{ alignSelf: 'flex-start' }}
    />
  ) : null;

  return isMultistepDeal ? (
    <>
      <NutritionInfos childProductsIDs={productIds} />
      {ingredients}
    </>
  ) : (
    <>
      {ingredients}
      <NutritionInfos productId={productIds.at(-1)} />
    </>
  );
}
