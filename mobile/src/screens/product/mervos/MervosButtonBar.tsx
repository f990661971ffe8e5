import { getButtonText, shouldDisableButton } from '../../../utils/product/pageRules';
import { openStoreList } from '../../../utils/stores/openLocations';
import { ProductDetailsButtonGroup } from '../shared/ProductDetailsButtonGroup';
import type { PageQuantity } from '../shared/useProductQuantifier';

export type MervosButtons = {
  lineItemId?: number;
  quantity: PageQuantity;
  total: number;
  dealTotal?: number;
  /** Something that is chosen has run out. */
  needsChange: boolean;
  /** What has to be chosen before anything can be added. */
  missingChoice?: { text: string; choose: () => void };
  onSave: () => void;
  onUpgradePress?: () => void;
};

type Props = MervosButtons & { isOrderable: boolean; isAnotherSizeOrderable: boolean; isServed: boolean };

/** The bar under a product or a combo. For one that has run out, the main button leads to the other restaurants. */
export function MervosButtonBar({ isOrderable, isAnotherSizeOrderable, isServed, ...props }: Props) {
  const { lineItemId, quantity, total, dealTotal, needsChange } = props;
  const missingChoice = isOrderable ? props.missingChoice : undefined;
  const facts = {
    isAvailable: isOrderable,
    isAnotherSizeAvailable: isAnotherSizeOrderable,
    isValidAtOrderTime: isServed,
    lineItemId,
  };

  return (
    <ProductDetailsButtonGroup
      actionText={missingChoice?.text ?? getButtonText(facts)}
      onActionPress={isOrderable ? (missingChoice?.choose ?? props.onSave) : openStoreList}
      isOnActionDisabled={shouldDisableButton({
        ...facts,
        isLimitReached: quantity.isProductMaxQuantityReached && !quantity.isProductQuantifierEnabled,
        needsChange: needsChange && !missingChoice,
      })}
      {...((isOrderable || isAnotherSizeOrderable || !isServed) &&
        !missingChoice && { price: total, discountPrice: dealTotal })}
      quantity={isOrderable ? quantity : undefined}
      onUpgradePress={props.onUpgradePress}
    />
  );
}
