/*
 * Lets the customer switch a product page to another size. The list draws a radio group with one
 * button per product in `productGroup`, and marks as selected the one whose `size` equals
 * `selectedGroup`. A press goes the other way: it reports the product's id, not its size, and a
 * product without an id reports nothing. The component keeps no state, so the selection moves only
 * when the parent passes a new `selectedGroup`.
 */
import { EProductTagValues, type MenuProduct } from '@corvane/core';
import { Image, ParagraphSmall, ParagraphStrong, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { centred, upper } from '../../../../theme/textStyle';

type Size = Partial<MenuProduct>;
type Props = { productGroup: readonly Size[]; selectedGroup?: string; onPress: (productId: string) => void };

/**
 * Four sizes give labels at font size 16, and five sizes give 14, so that more labels fit side by
 * side in the row.
 */
const MIN_SIZES_FOR_SMALL_LABELS = 5;

/** A "group" is a size here. Customers can also select a sold-out size, and the page then says so. */
export function GroupSelectorListNobix({ productGroup, selectedGroup, onPress }: Props) {
  return (
    <View style={styles.block}>
      <ParagraphSmall style={upper}>{t('menu.productDetails.sizeHeader')}</ParagraphSmall>
      <View role="radiogroup" aria-label={t('productSize.size')} testID="productSizeContainer" style={styles.row}>
        {productGroup.map((product) => (
          <GroupSelectorButtonNobix
            key={product.id}
            product={product}
            isSelected={product.size === selectedGroup}
            fullSizeButton={productGroup.length < MIN_SIZES_FOR_SMALL_LABELS}
            onPress={() => product.id && onPress(product.id)}
          />
        ))}
      </View>
    </View>
  );
}

type ButtonProps = { product: Size; isSelected: boolean; fullSizeButton: boolean; onPress: () => void };

function GroupSelectorButtonNobix({ product: { size = '', tags }, isSelected, fullSizeButton, onPress }: ButtonProps) {
  const name = useAppSelector(select.menu.sizeGroupName(size));
  // A size without an entry in the icon table gives undefined here instead of an error.
  const iconUrl = useAppSelector((state) => select.menu.productSizeIcons(state)[size]?.iconUrl);
  // Other products, and those without tags, get a text label only. The row aligns its content to
  // the bottom, so labels stay level with or without icons.
  const hasIcon = tags?.PRODUCT === EProductTagValues.DRINK;

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      testID={`${isSelected ? 'selected' : 'unselected'} - ${name.toLowerCase()}`}
      onPress={onPress}
      style={[styles.button, isSelected && styles.selected]}
    >
      {hasIcon ? <Image uri={iconUrl} resizeMode="contain" testID={`sizeIcon-${size}`} style={styles.icon} /> : null}
      <ParagraphStrong style={[centred, { fontSize: fullSizeButton ? 16 : 14 }]}>{name}</ParagraphStrong>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginTop: 20 },
  row: { flexDirection: 'row', borderWidth: 0.5, borderColor: palette.grey[4] },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 43,
    paddingVertical: 9,
    borderWidth: 0.5,
    borderColor: palette.grey[4],
  },
  selected: { backgroundColor: palette.primary.light },
  icon: { width: 50, height: 50, marginBottom: 10 },
});
