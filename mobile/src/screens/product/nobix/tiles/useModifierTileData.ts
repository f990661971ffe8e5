import { ActionCodes, type AnyModifierGroup, type FilledModifierItem, isBaseModifier } from '@corvane/core';
import { TILE_WORDING } from '../../../../components/choiceTiles/tileParts';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { createPriceCaloriesString } from '../../../../utils/product/priceAndCalories';
import { isAllRelatedProductsAvailable } from '../../../../utils/product/selectionAvailability';
import { intensityCodeOf } from './intensities';
import type { TileActions } from './useTileActions';

/** A tile gets its own values only, so that a press renders no other tile. */
export type TileProps = {
  item: FilledModifierItem;
  group: AnyModifierGroup;
  /** The item itself is chosen, which an item with intensities never is. */
  isChosen: boolean;
  /** Its chosen intensity. */
  intensity?: FilledModifierItem;
  /** What it costs now, or would add to the dish. */
  price: number;
  actions: TileActions;
};

export function useModifierTileData(item: FilledModifierItem) {
  const { modifierProductId: id } = item;
  const groupName = useAppSelector((state) => select.menu.itemGroupById(id)(state).name);
  const { image } = useAppSelector(select.product.imageById(id));
  const isAvailable = useAppSelector((state) => isAllRelatedProductsAvailable(item, select.menu.products(state)));
  return { title: item.displayName || groupName || '', imageUri: image, isAvailable };
}

/** The price, and the calories of an item at this intensity, or as it comes. */
export function useModifierSubtitle({ item, intensity, price }: Pick<TileProps, 'item' | 'intensity' | 'price'>) {
  const product = useAppSelector(select.product.byId(intensity?.modifierProductId));
  const calories =
    (intensityCodeOf(intensity) === ActionCodes.NO ? undefined : product.nutritionData?.calories) ?? item.calories;
  const isUnchangeable = isBaseModifier(item) && item.modifierItems?.length === 0;

  return createPriceCaloriesString(price, isUnchangeable ? undefined : calories, TILE_WORDING);
}
