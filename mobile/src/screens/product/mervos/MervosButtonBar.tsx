import { shouldDisableButton } from '../../../utils/product/orderability';
import { getButtonText } from '../../../utils/product/pageRules';
import { openStoreList } from '../../../utils/stores/openLocations';
import { ProductDetailsButtonGroup } from '../shared/ProductDetailsButtonGroup';
import type { PageQuantity } from '../shared/useProductQuantifier';

export type MervosButtons = {
  lineItemId?: number;
  quantity: PageQuantity;
  total: number;
  dealTotal?: number;
  hasAllModifiers: boolean;
  hasUnavailableChild?: boolean;
  onSave: () => void;
  onUpgradePress?: () => void;
};

type Props = MervosButtons & { isOrderable: boolean; isAnotherSizeOrderable: boolean };

/** The bar under a product or a combo. For one that has run out, the main button leads to the other restaurants. */
export function MervosButtonBar({ isOrderable, isAnotherSizeOrderable: isAnotherSizeAvailable, ...props }: Props) {
  const { lineItemId, quantity, total, dealTotal, hasAllModifiers, hasUnavailableChild } = props;

  return (
    <ProductDetailsButtonGroup
      actionText={getButtonText({ isAvailable: isOrderable, isAnotherSizeAvailable, lineItemId })}
      onActionPress={isOrderable ? props.onSave : openStoreList}
      isOnActionDisabled={shouldDisableButton({
        isLimitReached: quantity.isProductMaxQuantityReached && !quantity.isProductQuantifierEnabled,
        isProductAvailable: isOrderable,
        isAnotherSizeAvailable,
        arePreselectedModifiersAvailable: hasAllModifiers,
        hasUnavailableChild,
      })}
      {...((isOrderable || isAnotherSizeAvailable) && { price: total, discountPrice: dealTotal })}
      quantity={isOrderable ? quantity : undefined}
      onUpgradePress={props.onUpgradePress}
    />
  );
}
