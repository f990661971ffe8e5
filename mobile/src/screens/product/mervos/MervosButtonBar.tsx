import { openStoreList } from '../../../utils/stores/openLocations';
import { ProductDetailsButtonGroup } from '../shared/ProductDetailsButtonGroup';
import { getButtonText, type ProductAvailability, shouldDisableButton } from '../shared/pageRules';
import type { ProductQuantifier } from '../shared/useProductQuantifier';

export type MervosButtonBarProps = {
  lineItemId?: number;
  quantifier: ProductQuantifier;
  total: number;
  dealTotal?: number;
  /** True if the present choices can't be ordered, for example because a topping has run out. */
  needsChange: boolean;
  /** `choose` opens the list for the missing choice. */
  missingChoice?: { text: string; choose: () => void };
  onSave: () => void;
  onUpgradePress?: () => void;
};

type Props = MervosButtonBarProps & { state: ProductAvailability };

/** If the product is sold out, the main button offers other restaurants. */
export function MervosButtonBar({ state, ...props }: Props) {
  const { lineItemId, quantifier, total, dealTotal, needsChange } = props;
  const isOrderable = state === 'orderable';
  const { isProductMaxQuantityReached, isProductQuantifierEnabled, editedQuantity } = quantifier;
  const missingChoice = isOrderable ? props.missingChoice : undefined;

  return (
    <ProductDetailsButtonGroup
      actionText={missingChoice?.text ?? getButtonText(state, lineItemId)}
      onActionPress={isOrderable ? (missingChoice?.choose ?? props.onSave) : openStoreList}
      isOnActionDisabled={shouldDisableButton(state, {
        isLimitReached: isProductMaxQuantityReached && !isProductQuantifierEnabled && editedQuantity === 0,
        needsChange: needsChange && !missingChoice,
      })}
      {...(state !== 'soldOut' && !missingChoice && { price: total, discountPrice: dealTotal })}
      quantifier={isOrderable ? quantifier : undefined}
      onUpgradePress={props.onUpgradePress}
    />
  );
}
