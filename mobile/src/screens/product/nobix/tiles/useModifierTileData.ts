import { ActionCodes, type AnyModifierGroup, type FilledModifierItem, isBaseModifier } from '@corvane/core';
import { TILE_WORDING } from '../../../../components/choiceTiles/tileParts';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { createPriceCaloriesString } from '../../../../utils/product/priceAndCalories';
import { intensityCodeOf } from './intensities';
import type { TileActions } from './useTileActions';

/** Don't add the whole selection here, because each press would then rerender all tiles. */
export type ModifierTileProps = {
  item: FilledModifierItem;
  group: AnyModifierGroup;
  isChosen: boolean;
  /** The menu item for the chosen amount, such as "Extra Bacon". */
  intensity?: FilledModifierItem;
  /** Show this price instead of `item.price`, because the group may include some items for free. */
  price: number;
  actions: TileActions;
};

export function useModifierTileData(item: FilledModifierItem) {
  const { modifierProductId: id } = item;
  const groupName = useAppSelector((state) => select.menu.itemGroupById(id)(state).name);
  const { image } = useAppSelector(select.product.imageById(id));
  return { title: item.displayName || groupName || '', imageUri: image };
}

/** For example, returns "+$0.50 • 70 cal". */
export function useModifierSubtitle({
  item,
  intensity,
  price,
}: Pick<ModifierTileProps, 'item' | 'intensity' | 'price'>) {
  const product = useAppSelector(select.product.byId(intensity?.modifierProductId));
  const calories =
    (intensityCodeOf(intensity) === ActionCodes.NO ? undefined : product.nutritionData?.calories) ?? item.calories;
  const isUnchangeable = isBaseModifier(item) && item.modifierItems?.length === 0;

  return createPriceCaloriesString(price, isUnchangeable ? undefined : calories, TILE_WORDING);
}
