/*
 * Provides two small parts of a tile: a heart button pinned to the top right corner, and a line
 * that names the size or option. Both look up what they need from the ids they get, so the tile
 * passes no texts for the size.
 */
import type { NewBagLine } from '@corvane/core';
import { ParagraphHint } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_PLACEMENT } from '../../analytics/vocabulary/parameterValues';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { NONE_STRING } from '../../config/constants/menu';
import { useFavoriteHeart } from '../../hooks/favorites/useFavoriteHeart';
import { useProductSize } from '../../hooks/product/productSizes';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { AddFavoriteItem } from '../favorites/AddFavoriteItem';
import { tileTextStyle } from './tileStyles';

export function TileHeart({ line, name }: { line: NewBagLine; name: string }) {
  const heart = useFavoriteHeart({ ...line, displayName: name }, ANALYTICS_PLACEMENT.PLP);
  return (
    <View style={styles.heart}>
      <AddFavoriteItem {...heart} />
    </View>
  );
}

/** For example, "Large" or "Grilled". The product's name doesn't always say this. */
export function TileSize({ productId }: { productId: string }) {
  const { displayName, optionProducts } = useAppSelector(select.product.byId(productId));
  const size = useProductSize(productId, true);

  // The size is lowercased before the comparison, so `NONE_STRING` itself has to be in lower case.
  const sizeName = size.toLowerCase() === NONE_STRING ? '' : size;
  const optionName = optionProducts?.includes(productId) ? displayName : '';
  // An option name alone is enough only at `ZAQ`. With no size and the option "Grilled", `ZAQ`
  // shows "Grilled" and other brands show nothing. With the size "Large" and the option "Grilled",
  // each brand shows "Grilled", because the option name wins below.
  if (!sizeName && !(optionName && isBrandIn(BRAND_IDS.ZAQ))) return null;

  return (
    <ParagraphHint testID="productSizeLabel" style={tileTextStyle}>
      {optionName || sizeName}
    </ParagraphHint>
  );
}

const styles = StyleSheet.create({ heart: { position: 'absolute', top: 8, right: 8, zIndex: 1 } });
