import { isGroupOfDrinks } from '@corvane/core';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { getDefaultSelectedProduct } from '../../../../utils/product/childSlots';
import { SizeModal } from './SizeModal';

/** For an item of a combo or of a deal, such as a drink. */
export function ProductSizeModal({ route: { params } }: ScreenProps<'SELECT_SIZE'>) {
  const { group, selectedSize, isRewardSelectMode, onSelect } = params;
  const { name: item, products = [] } = group;
  const sizeGroups = useAppSelector(select.menu.sizeGroups);

  const options = products.map((product) => {
    const sizeName = sizeGroups[product.size ?? '']?.name ?? '';
    return {
      key: product.id,
      text: sizeName,
      price: isRewardSelectMode ? undefined : product.defaultPrice,
      calories: product.nutritionData?.calories,
      isSelected: product.id === selectedSize?.id,
      testId: `SelectIntensity ${sizeName}`,
      onSelect: () => onSelect(product),
    };
  });

  return (
    <SizeModal
      questionTitle={
        isGroupOfDrinks(group)
          ? t('menu.productDetails.whatSize', { item })
          : t('menu.productDetails.howMuch', { item })
      }
      title={item}
      pictureId={getDefaultSelectedProduct(products)?.id}
      testIdBase="Size"
      options={options}
    />
  );
}
