/*
 * Shows an added extra as a card with its picture, price and components, and with links to modify
 * or remove it. The card keeps no copy of the extra: changes go through `handler`, and the parent
 * then passes the new version down. `useExtraDetails` prepares the texts and the `modify` action,
 * and calls back with the new modifiers and possibly another size. Another size is a different
 * product, so it replaces the extra instead of updating it.
 */
import {
  type AnyModifierGroup,
  type MenuProduct,
  type SelectedModifier,
  type SelectedModifierGroup,
  useModifierProducts,
} from '@corvane/core';
import { BagItemComponents, DividedRow, Image, ParagraphHint, Subheader2, useEventCallback } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { handleAddExtraAnalytics } from '../../../../analytics/events/modifications';
import { logExtrasRemoveModifier } from '../../../../analytics/events/products';
import { useExtraDetails } from '../../../../hooks/product/useExtraDetails';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { capitalized } from '../../../../theme/textStyle';
import { filterModifiers } from '../../../../utils/product/changeSelection';
import { isSoldAsSeparateLine } from '../../../../utils/product/groupKinds';
import { createPriceCaloriesString } from '../../../../utils/product/priceAndCalories';
import { joinParts } from '../../../../utils/texts/joinParts';
import { cardPictureStyle, cardStyle } from '../../shared/cardStyles';

type Props = { extra: SelectedModifier; group: AnyModifierGroup; handler: SelectionHandler };

/** For an extra that the customer has already added, such as a drink. */
export function AddExtrasCard({ extra, group, handler }: Props) {
  const { productId: id, quantity } = extra;
  const { productGroupId: modifierGroupId } = group;
  const { displayName: name } = useAppSelector(select.product.byId(id));
  const { image } = useAppSelector(select.product.imageById(id));
  const { modifierItems } = useModifierProducts(group, handler.modifiers);
  const item = modifierItems?.find(({ modifierProductId }) => modifierProductId === id);
  // `item` is undefined if the group doesn't list this product, and then there is no price to pass
  // either. A group that is sold as a separate line doesn't pass the item's price at all.
  const { summary, hasOwnSections, rows, modify } = useExtraDetails({
    id,
    displayName: name,
    ownChoices: extra.modifierGroups,
    item,
    price: isSoldAsSeparateLine(group) ? undefined : item?.defaultPrice,
    onModifiersChange: useEventCallback((modifierGroups: SelectedModifierGroup[], size?: Partial<MenuProduct>) => {
      // No size, or the size the extra already has, means that only its own modifiers changed, so
      // the extra keeps its place under the same id.
      if (!size?.id || size.id === id) return handler.setModifiersOfModifier(modifierGroupId, id, modifierGroups);
      const replacement = { newProductId: size.id, price: size.defaultPrice ?? 0, sizeGroupId: size.size };
      // The quantity carries over: two of product 'a' become two of product 'b', with the
      // modifiers just chosen. A new size without a price counts as 0.
      handler.replace({ ...replacement, modifierGroupId, oldProductId: id, quantity, modifierGroups });
    }),
  });
  // Unknown calories must stay undefined, because multiplying undefined would give NaN. Known ones
  // are for one piece, so 150 with a quantity of 2 shows 300.
  const calories = summary.totalCalories === undefined ? undefined : summary.totalCalories * quantity;
  const priceLine = createPriceCaloriesString(summary.totalPrice * quantity, calories, { pricePrefix: '+ ' });

  // Only remove the product from this group, because the dish may contain it in another group, too.
  function remove() {
    // A modifier goes only if both its group and its product match. When 'a' is removed from group
    // 1, 'b' in group 1 stays because of its product, and 'a' in group 2 because of its group.
    const stays = ({ productId }: SelectedModifier, groupId: string) => groupId !== modifierGroupId || productId !== id;
    handler.onModifiersChange(filterModifiers(handler.modifiers, stays));
    // `name` and `quantity` come from the current render, so they still describe the extra after
    // the handler has been told to drop it.
    logExtrasRemoveModifier(name, quantity);
    handleAddExtraAnalytics(group.displayName, name, false);
  }

  // The visible text is the same on each card, so the label adds the product name to let screen
  // reader users tell the links apart.
  const link = (text: string, onPress: () => void) => (
    <UnderlinedButton text={text} aria-label={joinParts([text, name], ' ')} onPress={onPress} />
  );

  return (
    <View style={[cardStyle, styles.card]}>
      <Image fadesIn uri={image} sourceWidth={200} testID={`${name}-extrasCardProductImage`} style={cardPictureStyle} />
      <View style={styles.texts}>
        <Subheader2 testID={`${name}-extrasCardProductName`} style={styles.name}>
          {name}
        </Subheader2>
        {priceLine ? (
          <ParagraphHint color="grey.6" testID={`${name}-extrasCardProductPriceAndCalories`} style={styles.price}>
            {priceLine}
          </ParagraphHint>
        ) : null}
        <BagItemComponents removePrice isCombo shortenIngredientsList {...rows} />
        <DividedRow>
          {hasOwnSections ? link(t('menu.productDetails.modifyModifier'), modify) : null}
          {link(t('menu.productDetails.removeModifier'), remove)}
        </DividedRow>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so long names wrap inside the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingTop: 12 },
  texts: { flex: 1 },
  name: { ...capitalized, lineHeight: 22 },
  price: { lineHeight: 18 },
});
