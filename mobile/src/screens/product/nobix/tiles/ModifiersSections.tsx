/*
 * Renders one titled grid of tiles for each modifier group that has something to offer. The parent
 * passes the groups and a handler that holds the current selection. From that selection, the code
 * filters each group's items, picks a tile component, and works out whether a tile is chosen, in
 * which amount and at what price. The tiles get these derived values and the shared `actions`,
 * which pass presses back to the same handler.
 */
import type { AnyModifierGroup } from '@corvane/core';
import type { ToastOptions } from '@corvane/ui-kit';
import type { ComboModifyLoggers } from '../../../../config/navigation/params/product';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { displayedItemPrice } from '../../../../utils/product/choicePrices';
import { canChooseOrRemove, quantityOf } from '../../../../utils/product/groupPress';
import { isRecipe } from '../../../../utils/product/recipe';
import { useProductDetailHeaders } from '../../shared/useProductDetailHeaders';
import { IngredientTile } from './IngredientTile';
import { intensityToAdd } from './intensities';
import { ModifierTileNobix } from './ModifierTileNobix';
import { TileGrid } from './TileGrid';
import { useTileActions } from './useTileActions';

type Props = ComboModifyLoggers & {
  modifiers: readonly AnyModifierGroup[];
  modifierHandlers: SelectionHandler;
  toastOptions: ToastOptions;
};

export function ModifiersSections({ modifiers, modifierHandlers, toastOptions, ...loggers }: Props) {
  const { getModifierGroupNameFromOptimizely } = useProductDetailHeaders();
  const actions = useTileActions(modifierHandlers, toastOptions, loggers);
  const selection = modifierHandlers.modifiers;
  const products = useAppSelector(select.menu.products);

  return modifiers.map((group, index) => {
    const { productGroupId, displayName, modifierItems = [] } = group;
    const offered = modifierItems.filter((item) => canChooseOrRemove(selection, group, item, products));
    if (offered.length === 0) return null;
    // `index` also counts the groups that were skipped above, so hiding the first group doesn't
    // turn the second one into a recipe.
    const isIncluded = isRecipe(group, index);
    const Tile = isIncluded ? IngredientTile : ModifierTileNobix;

    return (
      <TileGrid
        key={productGroupId}
        title={getModifierGroupNameFromOptimizely(productGroupId, displayName)}
        titleTestID={`${displayName} - modifier_title_${index}`}
      >
        {offered.map((item) => {
          // The chosen amount is a nested item with a quantity above 0. It stays `undefined` if
          // the item has no amounts or none of them is chosen.
          const intensity = item.modifierItems?.find((each) => quantityOf(selection, group, each) > 0);
          // An add-on that isn't chosen yet shows the price of the amount that a press would add:
          // with the amounts `ADD` and `EXTRA`, that of `ADD`.
          const pricedItem = intensity ?? (isIncluded ? item : (intensityToAdd(item) ?? item));
          return (
            <Tile
              key={item.modifierProductId}
              item={item}
              group={group}
              isChosen={quantityOf(selection, group, item) > 0}
              intensity={intensity}
              price={displayedItemPrice(modifiers, selection, productGroupId, pricedItem)}
              actions={actions}
            />
          );
        })}
      </TileGrid>
    );
  });
}
