/*
 * Shows one group of sizes as a single selectable tile and reports each choice through
 * `setSelectedProduct`. The parent owns the choice: the tile finds the chosen size by comparing
 * `selectedProduct` with the sizes that the current menu can supply. A press clears the choice,
 * takes the usual size or opens the size screen, and all three end in the same callback. An effect
 * also clears a choice whose size has become unavailable.
 */
import type { ChildLine, FilledSlotEntry } from '@corvane/core';
import { ModifierCard, useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import type { ItemWithSizes } from '../../config/navigation/params/product';
import { EModalScreens } from '../../config/navigation/routes';
import { useSelectedItemPriceAndCalories } from '../../hooks/product/priceAndCalories';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { canBeMade } from '../../utils/product/availability';
import { getDefaultSelectedProduct } from '../../utils/product/childSlots';
import { createPriceCaloriesString } from '../../utils/product/priceAndCalories';
import { joinParts } from '../../utils/texts/joinParts';
import { ModifierButton, TILE_WORDING, tileStyles, UnavailableNote, unavailableTileStyles } from './tileParts';

export type TileChoice = {
  /** `null` clears the choice. */
  product: FilledSlotEntry | null;
  showToastOnSelect: boolean;
  productLabel?: string;
  /** True if the customer has replaced the chosen size by another one. */
  isAnotherSize?: boolean;
};

type Props = {
  group: ItemWithSizes;
  selectedProduct?: Pick<ChildLine, 'productId' | 'modifierGroups'> | null;
  setSelectedProduct: (choice: TileChoice) => void;
  /** True while the customer chooses an item for a deal. Hides the prices. */
  isRewardSelectMode?: boolean;
};

const NO_CHOICE: TileChoice = { product: null, showToastOnSelect: false };

/** A tile for an item of a combo or a deal. `group` contains the item's sizes, and the customer selects one of them. */
export const ProductInGroupTile = memo(function ProductInGroupTile(props: Props) {
  const { group, selectedProduct, setSelectedProduct, isRewardSelectMode } = props;
  const navigation = useNavigation();
  const menu = useAppSelector(select.menu.products);
  const all = group.products ?? [];
  const sizes = all.filter(({ id }) => canBeMade(id, menu));
  // If no size can be made, the default comes from the full list, so that the disabled tile still
  // has a name, a picture and a price.
  const defaultSize = getDefaultSelectedProduct(sizes.length > 0 ? sizes : all);
  // If the usual size has run out, let the customer choose another size, because its price may differ.
  const usualSize = defaultSize === getDefaultSelectedProduct(all) ? defaultSize : undefined;
  // Stays undefined if the chosen product belongs to another group or can't be made now. The tile
  // then looks unselected.
  const selectedSize = sizes.find(({ id }) => id === selectedProduct?.productId);

  const { image } = useAppSelector(select.product.imageById(defaultSize?.id));
  const sizeName = useAppSelector(select.menu.sizeGroupName(selectedSize?.size));
  // The hook runs even without a chosen size, to keep the order of hooks stable. Modifiers are
  // passed only with a size from this group, because `selectedProduct` can be a product of another
  // tile.
  const summary = useSelectedItemPriceAndCalories({
    id: selectedSize?.id,
    selectedModifiers: selectedSize && selectedProduct?.modifierGroups,
    price: selectedSize?.defaultPrice,
  });

  // `||` also skips empty names, so an empty group name falls through to the names of the default
  // size.
  const name = group.name || defaultSize?.parentName || defaultSize?.displayName;
  const isDisabled = sizes.length === 0;
  // A chosen size shows its total with modifiers, an unchosen tile the usual size's default price.
  // If the usual size has run out, there is no price until the customer chooses a size.
  const price = selectedSize ? summary.totalPrice : usualSize?.defaultPrice;
  const calories = selectedSize ? summary.totalCalories : usualSize?.nutritionData?.calories;

  const choose = useEventCallback(setSelectedProduct);
  // True only if the chosen id is still in the group but no longer in `sizes`. With sizes 1 and 2,
  // of which only 2 can be made, a chosen 1 gives true. A chosen 9 from another group gives false,
  // so this tile doesn't clear another tile's choice.
  const hasLostChoice = !selectedSize && all.some(({ id }) => id === selectedProduct?.productId);
  // Drop the choice if a newly loaded menu doesn't offer the chosen size.
  useEffect(() => {
    if (hasLostChoice) choose(NO_CHOICE);
  }, [hasLostChoice, choose]);

  const chooseSize = () =>
    navigation.navigate(EModalScreens.SELECT_SIZE, {
      group: { ...group, name, products: sizes },
      selectedSize,
      isRewardSelectMode,
      // The first choice asks for a toast. Replacing a chosen size sets `isAnotherSize` instead,
      // so the parent can tell the two cases apart.
      onSelect: (product) =>
        choose({ product, showToastOnSelect: !selectedSize, productLabel: name, isAnotherSize: !!selectedSize }),
    });

  // The chosen size is checked first, so pressing a selected tile clears it even if the usual size
  // has run out. Changing the size goes through the footer button instead.
  function press() {
    if (selectedSize) return choose(NO_CHOICE);
    if (!usualSize) return chooseSize();
    choose({ product: usualSize, showToastOnSelect: true, productLabel: name });
  }

  // Counts all sizes, not just those that can be made, so the button stays when the chosen size is
  // the last one available.
  const sizeButton =
    selectedSize && all.length > 1 ? (
      <ModifierButton
        type="expand_more"
        text={sizeName}
        aria-label={joinParts([name, sizeName], ', ')}
        testID={`ModifierButton - ${group.id}`}
        onPress={chooseSize}
      />
    ) : null;

  return (
    <ModifierCard
      title={name}
      subtitle={createPriceCaloriesString(isRewardSelectMode ? undefined : price, calories, TILE_WORDING)}
      imageUri={image}
      isSelected={!!selectedSize}
      showCheckbox={!!selectedSize}
      disabled={isDisabled}
      onPress={press}
      footer={isDisabled ? <UnavailableNote testID={`${name} - unavailable`} /> : sizeButton}
      styles={isDisabled ? unavailableTileStyles : tileStyles}
    />
  );
});
