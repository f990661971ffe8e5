/*
 * Renders one line of the bag: a strip about its availability, the picture, name, price and
 * choices, and the controls for quantity, changes and removal. Selectors put the line into one of
 * three states that decide most of the layout: orderable, on sale but unavailable as configured,
 * or not on sale. Hooks build on each other here: the title feeds the content, and the prices, the
 * name and the favorite state feed the actions.
 */
import { type BagLine, isProductACondiment, type RootState } from '@corvane/core';
import { FlagBadge, Image, LARGEST_SCALE_OF_NAMES, LargestTextScale } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_PLACEMENT } from '../../../analytics/vocabulary/parameterValues';
import { BagItemCaloriesRow } from '../../../components/bagLine/BagItemCaloriesRow';
import { BagItemSizeRow } from '../../../components/bagLine/BagItemSizeRow';
import { AddFavoriteItem } from '../../../components/favorites/AddFavoriteItem';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE, BRANDS_WITH_PRICE_EXISTENCE_CHECK } from '../../../config/features/bag';
import { useAddProductDisabled } from '../../../hooks/bag/quantityLimits';
import { useLineTitle } from '../../../hooks/bag/useLineTitle';
import { useFavoriteHeart } from '../../../hooks/favorites/useFavoriteHeart';
import { useAreFavoritesEnabled } from '../../../hooks/favorites/useRefreshFavorites';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { comboItemsForFavorite, preparePayloadForFavourite } from '../../../utils/favorites/favoritePayload';
import { filterSelectedModifiers } from '../../../utils/product/modifierGroups';
import { canBeSold, unavailableLines } from '../bagSelectors';
import { BagItemFooterRow } from './BagItemFooterRow';
import { BagItemStepper } from './BagItemStepper';
import { BagItemUnavailableStrip, ServingHoursStrip } from './BagItemUnavailableStrip';
import { LinePrice, PromotionName } from './LinePrice';
import { LineRows } from './LineRows';
import { BagLineTitleText } from './lineStyles';
import { useLineActions } from './useLineActions';
import { useLineContent } from './useLineContent';

type Props = { line: BagLine; badge?: string };

const isNobix = isBrandIn(BRAND_IDS.Nobix);

/**
 * If the state has no limit, infinity keeps this `false`. With a limit of 10, the tenth condiment
 * already blocks another one, because 10 >= 10.
 */
const isCondimentLimitReached = (state: RootState) =>
  select.bag.condimentQuantity(state) >= (select.user.maxAllowedItems(state) ?? Number.POSITIVE_INFINITY);

export function BagItem({ line, badge }: Props) {
  const { productId, quantity, childItems } = line;
  const product = useAppSelector(select.product.byId(productId));
  const image = useAppSelector((state) => select.product.imageById(productId)(state).image);
  const name = useLineTitle(productId, line.displayName).title;
  // `prices` collects whatever `useLineContent` returns besides the rows and calories. It's spread
  // into the actions, `LinePrice` and `PromotionName`, so a new field reaches all three.
  const { rows, calories, ...prices } = useLineContent(line, name);

  const isCondiment = isProductACondiment(product);
  // This hook has to run for condiments, too, although the stepper then uses the condiment limit
  // instead.
  const isAtProductLimit = useAddProductDisabled(productId);
  // For other products, the result stays `false`, so a changed number of condiments doesn't render
  // them again through this selector.
  const isAtCondimentLimit = useAppSelector((state) => isCondiment && isCondimentLimitReached(state));
  const isOnSale = useAppSelector((state) => canBeSold(state, line));
  // An orderable line is always on sale, too. The hook must stay to the left of `&&`, or it would
  // be skipped for some renders, and React needs the same hooks each time.
  const isOrderable = useAppSelector((state) => !unavailableLines(state).has(line.lineItemId)) && isOnSale;
  // The product itself is sold, so the problem lies in the choices. The line then keeps its rows,
  // but without their prices.
  const hasSoldOutChoice = isOnSale && !isOrderable;
  // Only the brands in this list hide the price of a product without a default price. A default
  // price of 0 still counts as a price.
  const hasPrice = product.defaultPrice !== undefined || !isBrandIn(BRANDS_WITH_PRICE_EXISTENCE_CHECK);

  // This decides only whether the heart is visible. `useFavoriteHeart` below also runs for
  // condiments, because a hook can't be skipped.
  const hasHeart = useAreFavoritesEnabled() && !isCondiment;
  const groups = useAppSelector(select.product.filledModifiersWithModifiers(productId));
  const products = useAppSelector(select.menu.products);
  // Describes the line as a favorite, under the same name that the bag shows. It's built again in
  // each render, so the heart follows a change of the choices or the quantity.
  const configuration = {
    productId,
    displayName: name,
    price: line.price,
    quantity,
    // Prepare the choices like the product page, or the heart wouldn't recognize favorites saved on that page.
    modifierGroups: filterSelectedModifiers(line.modifierGroups, groups),
    childItems: comboItemsForFavorite(childItems ?? [], products),
  };
  const heart = useFavoriteHeart(preparePayloadForFavourite(configuration), ANALYTICS_PLACEMENT.BAG);
  // Must come after the heart, because the actions need to know whether the line is a favorite.
  const actions = useLineActions(line, { ...prices, name, isFavorite: heart.isAddedToFavorites });

  // An orderable line has a stepper, and the others have the footer row instead, so each line can
  // be removed. Nobix shows the footer row for orderable lines as well, because its stepper has no
  // side buttons. Without `onModify`, the footer row leaves out its link, as for a condiment or a
  // product that isn't on sale.
  return (
    <View role="group" aria-label={name}>
      {isOrderable ? (
        <ServingHoursStrip line={line} />
      ) : (
        <BagItemUnavailableStrip line={line} canBeModified={isOnSale} />
      )}

      <View testID="bagItemContainer" style={styles.body}>
        {badge ? <FlagBadge text={badge} accessibilityLabel={badge} style={styles.badge} /> : null}
        {hasHeart ? (
          <View style={styles.heart}>
            <AddFavoriteItem {...heart} />
          </View>
        ) : null}
        <Image
          fadesIn
          uri={image}
          resizeMode="contain"
          testID={`${name}-image`}
          style={[styles.picture, !!badge && styles.belowCorner, !isOrderable && styles.dimmedPicture]}
        />

        <View testID={`${name}-container`} style={[styles.texts, (hasHeart || !!badge) && styles.belowCorner]}>
          <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
            <View style={styles.titleRow}>
              <BagLineTitleText
                testID={`${name}-name`}
                style={[styles.title, !isOnSale && styles.struckTitle, hasSoldOutChoice && styles.dimmedTitle]}
              >
                {name}
              </BagLineTitleText>
              {isOrderable && hasPrice ? <LinePrice {...prices} name={name} menuPrice={product.defaultPrice} /> : null}
            </View>
          </LargestTextScale>
          {isOnSale && !isBrandIn(BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE) ? (
            <BagItemSizeRow productId={productId} />
          ) : null}
          {isNobix ? <BagItemCaloriesRow calories={calories} /> : null}
          {isOnSale ? <LineRows line={line} name={name} rows={rows} hidesPrices={hasSoldOutChoice} /> : null}
          <PromotionName {...prices} />
          {isNobix || !isOrderable ? (
            <BagItemFooterRow
              name={name}
              onModify={isOnSale && !isCondiment ? actions.modify : undefined}
              onRemove={actions.remove}
            />
          ) : null}
        </View>
      </View>

      {isOrderable ? (
        <BagItemStepper
          name={name}
          quantity={quantity}
          isAddDisabled={isCondiment ? isAtCondimentLimit : isAtProductLimit}
          onPressIncrement={actions.increment}
          onPressDecrement={actions.decrement}
          onPressRemove={actions.remove}
          onPressModify={actions.modify}
        />
      ) : null}
    </View>
  );
}

/**
 * The badge and the heart are positioned absolutely and take up no space, so `belowCorner` moves
 * the content down by 24 to make room. The picture moves only for the badge on its side, but the
 * texts move for either of the two.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', gap: 12, paddingVertical: 14, paddingLeft: 10, paddingRight: 14 },
  belowCorner: { marginTop: 24 },
  badge: { position: 'absolute', top: 10, left: 0 },
  heart: { position: 'absolute', top: 10, right: 14 },
  picture: byBrand({ [BRAND_IDS.Nobix]: { width: 113, height: 85 } }, { width: 93, height: 93 }),
  dimmedPicture: { opacity: 0.75 },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginBottom: 4 },
  title: { flex: 1, textAlign: 'left' },
  struckTitle: { textDecorationLine: 'line-through', color: palette.grey[6] },
  dimmedTitle: { opacity: 0.6 },
});
