import { openStoreList } from '../../../utils/stores/openLocations';
import { ProductDetailsButtonGroup } from '../shared/ProductDetailsButtonGroup';
import { getButtonText, type PageState, shouldDisableButton } from '../shared/pageRules';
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

type Props = MervosButtons & { state: PageState };

/** The bar under a product or a combo. For one that has run out, the main button leads to the other restaurants. */
export function MervosButtonBar({ state, ...props }: Props) {
  const { lineItemId, quantity, total, dealTotal, needsChange } = props;
  const isOrderable = state === 'orderable';
  const missingChoice = isOrderable ? props.missingChoice : undefined;

  return (
    <ProductDetailsButtonGroup
      actionText={missingChoice?.text ?? getButtonText(state, lineItemId)}
      onActionPress={isOrderable ? (missingChoice?.choose ?? props.onSave) : openStoreList}
      isOnActionDisabled={shouldDisableButton(state, {
        isLimitReached: quantity.isProductMaxQuantityReached && !quantity.isProductQuantifierEnabled,
        needsChange: needsChange && !missingChoice,
      })}
      {...(state !== 'soldOut' && !missingChoice && { price: total, discountPrice: dealTotal })}
      quantity={isOrderable ? quantity : undefined}
      onUpgradePress={props.onUpgradePress}
    />
  );
}
