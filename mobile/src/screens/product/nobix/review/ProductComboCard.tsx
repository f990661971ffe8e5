/*
 * Shows one chosen item of a combo as a card, with its modifications on a line below. The child
 * line gives the id and the chosen modifiers, the store adds the name, image and modifier groups,
 * and a hook turns the selection into calories and two comma-separated strings. Availability
 * steers the rest: an unavailable item is faded, cannot be pressed and does not list its
 * modifications. What a press does is left to the parent.
 */
import type { ChildLine } from '@corvane/core';
import { Icon, Image, ParagraphHint, ParagraphHintStrong, ProductTitle, Touchable } from '@corvane/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BagItemCaloriesRow } from '../../../../components/bagLine/BagItemCaloriesRow';
import { BagItemSizeRow } from '../../../../components/bagLine/BagItemSizeRow';
import { useSelectedItemPriceAndCalories } from '../../../../hooks/product/priceAndCalories';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { asWritten } from '../../../../theme/textStyle';
import { checkIsAllRelatedModifiersAvailable } from '../../../../utils/bag/lineAvailability';
import { UNAVAILABLE_MARK } from '../../../../utils/product/availability';

export function ProductComboCard({ product, onPress }: { product: ChildLine; onPress: () => void }) {
  const { productId: id, modifierGroups, price } = product;
  const products = useAppSelector(select.menu.products);
  const groups = useAppSelector(select.product.filledModifiers(id));
  const { image } = useAppSelector(select.product.imageById(id));
  const summary = useSelectedItemPriceAndCalories({ id, selectedModifiers: modifierGroups, price });

  const name = products[id]?.displayName;
  const isAvailable = checkIsAllRelatedModifiersAvailable(id, products);
  // An item without modifier groups has nothing to customize, so its card is disabled and loses
  // the arrow, though it is not faded.
  const isPressable = isAvailable && groups.length > 0;
  const { modifiersString, unavailableModifiersString } = summary;
  // Splits the sold-out modifiers into bare titles, so that each can be struck through by itself.
  // For example, "Bacon" and "Onion", each followed by the mark and parted by a comma, become
  // `['Bacon', 'Onion']`. The `|| []` makes `flatMap` drop blank parts; without it, a text with no
  // titles would still give one blank entry, and the modifications line would appear for nothing.
  const soldOut = unavailableModifiersString
    .split(',')
    .flatMap((part) => part.replace(UNAVAILABLE_MARK, '').trim() || []);

  // The modifications stand outside the `Touchable`, so pressing them does not open the item. A
  // comma goes before a sold-out title when something precedes it: "No Pickles" with Bacon and
  // Onion sold out reads "No Pickles, Bacon", then the notice, then ", Onion" and the notice
  // again. With no other modifications, Bacon comes first and has no comma. The position serves as
  // the key because titles could repeat.
  return (
    <>
      <Touchable testID="productComboCardButton" disabled={!isPressable} onPress={onPress}>
        <View testID="productComboCardContainer" style={styles.card}>
          <Image
            fadesIn
            uri={image}
            resizeMode="contain"
            testID={`${name}-image`}
            style={[styles.picture, !isAvailable && styles.faded]}
          />
          <View testID={`${name}-container`} style={styles.texts}>
            <ProductTitle numberOfLines={3} testID={`${name}-name`} style={styles.name}>
              {name}
            </ProductTitle>
            <BagItemSizeRow productId={id} />
            <BagItemCaloriesRow calories={summary.totalCalories} />
            {isAvailable ? null : (
              <ParagraphHint color="primary.main">{t('menu.productDetails.temporarilyUnavailable')}</ParagraphHint>
            )}
          </View>
          {isPressable ? <Icon name="right-arrow" size={14} testID="productComboCardIcon" /> : null}
        </View>
      </Touchable>
      {isAvailable && (modifiersString || soldOut.length > 0) ? (
        <ParagraphHint testID={`${name}-modificationsContainer`} style={styles.modifications}>
          <ParagraphHintStrong testID={`${name}-modificationsTitle`}>
            {`${t('menu.productDetails.modifications')}: `}
          </ParagraphHintStrong>
          <Text testID={`${name}-modificationsString`}>{modifiersString}</Text>
          <Text testID={`${name}-unavailableModificationsString`}>
            {soldOut.map((title, position) => (
              <Fragment key={position}>
                {position > 0 || modifiersString ? ', ' : null}
                <Text style={styles.struck}>{title}</Text>{' '}
                <Text style={styles.error}>{t('bagChanges.notAvailable')}</Text>
              </Fragment>
            ))}
          </Text>
        </ParagraphHint>
      ) : null}
    </>
  );
}

/**
 * `flex: 1` on `texts` gives the text the width left between the picture and the arrow, so a long
 * name wraps, up to three lines, and does not push the arrow out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.grey[4],
  },
  picture: { width: 113, height: 85 },
  faded: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
  name: { ...asWritten, textAlign: 'left' },
  modifications: { marginTop: 8 },
  struck: { textDecorationLine: 'line-through' },
  error: { color: palette.error.main },
});
