import type { FilledModifierItem, MenuProduct } from '@corvane/core';
import { StyleSheet } from 'react-native';
import { GroupSelectorList } from '../../../components/productPage/GroupSelectorList';
import { useBogoLabel } from '../../../hooks/product/useBogoLabel';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { font } from '../../../theme/textStyle';
import { createPriceCaloriesString } from '../../../utils/product/priceAndCalories';

type SizeRowProps = {
  productId: string;
  sizes: Partial<MenuProduct>[];
  options?: MenuProduct[];
  onPress: (productId: string) => void;
};

/** If the product has no sizes, the buttons show its other variants (`options`). */
export function SizeRow({ productId, sizes, options, onPress }: SizeRowProps) {
  const { size } = useAppSelector(select.product.byId(productId));
  const namedSizes = useAppSelector(select.menu.sizeGroupNames(sizes));
  const bogoLabel = useBogoLabel({ productId, isButtonLabel: true }).pdp;
  const hasSizes = namedSizes.length > 0;

  return (
    <GroupSelectorList
      {...CHOSEN_LOOK}
      label={hasSizes ? t('menu.productDetails.groupSelectors.size') : t('menu.productDetails.groupSelectors.options')}
      productGroup={namedSizes}
      optionProducts={options}
      selectedGroup={hasSizes ? size : productId}
      buttonLabel={bogoLabel}
      labelBackgroundColor={palette.primary.main}
      labelTextColor={palette.common.black}
      testID="productSizeContainer"
      onPress={onPress}
      style={styles.row}
    />
  );
}

type TypeRowProps = {
  label: string;
  items: FilledModifierItem[];
  chosenId?: string;
  onPress: (item: FilledModifierItem) => void;
};

/** Also used for the degrees of crispiness. */
export function WingOptionRow({ label, items, chosenId, onPress }: TypeRowProps) {
  return (
    <GroupSelectorList
      {...CHOSEN_LOOK}
      label={label}
      wingTypeGroup={items}
      selectedGroup={chosenId}
      getSubText={({ defaultPrice }) => createPriceCaloriesString(defaultPrice, undefined, { pricePrefix: '+' })}
      subTextStyle={styles.surcharge}
      testID="productTypeContainer"
      onWingTypePress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 10 },
  chosen: { borderColor: 'transparent', backgroundColor: palette.common.black },
  chosenText: { color: palette.common.white },
  surcharge: { ...font('subheader'), fontSize: 14, paddingVertical: 0, color: palette.grey[5] },
});

const CHOSEN_LOOK = { selectedButtonStyle: styles.chosen, selectedTextStyle: styles.chosenText };
